import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../../journey/testJourney'
import { testCorvane } from '../../../../testCorvane'
import { listed, testLists } from '../../testLists'
import type { Area } from '../addressForm'
import { CorvaneAddressSearchHolder } from './CorvaneAddressSearchHolder'

const chiangMai = { provinceCode: 'ชม', provinceNameTh: 'เชียงใหม่', provinceNameEn: 'Chiang Mai' }
const province = { getProvinceList: listed({ provinceList: [chiangMai] }) }

const address = [
  ['เมือง', 'สุเทพ', '50200'],
  ['เมือง', 'ช้างเผือก', '50300'],
  ['เมือง', 'ช้างเผือก', '50301'],
  ['แม่ริม', 'สุเทพ', '50180'],
].map(([district, subdistrict, postalCode]) => ({
  districtNameTh: district,
  districtNameEn: '',
  subdistrictNameTh: subdistrict,
  subdistrictNameEn: '',
  postalCode,
}))

function open(area: Area, answer: Answers[string][number] = { data: { address } }) {
  const host = testCorvane({ getAddressMaster: [answer] })
  testLists(host.journey, { province })
  const done = vi.fn()
  return { ...host, holder: new CorvaneAddressSearchHolder(host.journey, { area, done }), done }
}

test.each([
  [['เมือง', 'สุเทพ'], '50200'],
  [['แม่ริม', 'สุเทพ'], '50180'],
  [['เมือง', 'ช้างเผือก', '50301'], '50301'],
])('from the province through %s to the postcode %s', async (names, zipCode) => {
  const { journey, page, operations, ...first } = open({})
  let { holder } = first
  let area: Area | undefined
  for (const name of ['เชียงใหม่', ...names]) {
    await holder.start()
    expect(holder.names.value.filter((other) => other === name)).toHaveLength(1)
    void holder.choose(name).then((chosen) => {
      area = chosen
    })
    await Promise.resolve()
    if (!area) holder = new CorvaneAddressSearchHolder(journey, page() as never)
  }
  const [districtLocal, subdistrictLocal] = names
  expect(area).toEqual({ provinceLocal: 'เชียงใหม่', districtLocal, subdistrictLocal, zipCode })
  expect(operations()).toEqual(['getAddressMaster'])
})

test('a search is left at any time, and a list that can’t be had leads back to the one before', async () => {
  const { holder, journey, press, done } = open({ provinceLocal: 'เชียงใหม่' }, { code: 1999 })
  const started = holder.start()
  expect([journey.overlay.busy, journey.overlay.holds]).toEqual([true, false])
  await press()
  await started
  expect(done).toHaveBeenCalledWith()
})
