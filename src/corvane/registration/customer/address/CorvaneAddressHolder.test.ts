import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../../testCorvane'
import { listed, testLists } from '../testLists'
import { type AddressInput, CorvaneAddressHolder } from './CorvaneAddressHolder'

const provinces = {
  province: {
    getProvinceList: listed({
      provinceList: [
        { provinceCode: 'ชม', provinceNameTh: 'เชียงใหม่', provinceNameEn: 'Chiang Mai' },
      ],
    }),
  },
}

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

interface ListPage {
  next(name: string): Promise<object | undefined>
  done(area: object): void
}

function open(lists: Parameters<typeof testLists>[1], saved = {}, input = {}) {
  const host = testCorvane({
    getAddressMaster: [{ data: { address } }],
    updateCustomerProfileDraft: [saved],
  })
  testLists(host.journey, lists)
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const kind = 'contactAddress' as const
  const given: AddressInput = { custInfoDraftId: 'D1', kind, done, ...input }
  const holder = new CorvaneAddressHolder(host.journey, given)
  /** Picks an entry of the list that is shown, as soon as there is one. */
  const pick = async (name: string) => {
    await expect.poll(() => JSON.stringify(host.page())).toContain(`"${name}"`)
    const list = host.page() as unknown as ListPage
    void list.next(name).then((area) => area && list.done(area))
  }
  return { ...host, holder, done, pick }
}

test.each([
  [['เมือง', 'สุเทพ'], '50200'],
  [['แม่ริม', 'สุเทพ'], '50180'],
  [['เมือง', 'ช้างเผือก', '50301'], '50301'],
])('from the province through %s to the postcode %s', async (names, zipCode) => {
  const { holder, pick } = open(provinces)
  const chosen = holder.chooseArea()
  for (const name of ['เชียงใหม่', ...names]) await pick(name)
  await chosen
  const [districtLocal, subdistrictLocal] = names
  expect(holder.form.fields.area.value).toEqual({
    provinceLocal: 'เชียงใหม่',
    districtLocal,
    subdistrictLocal,
    zipCode,
  })
})

test('provinces that don’t come are told, and asked for again', async () => {
  const { holder, journey, page, press } = open({})
  for (const _time of [1, 2]) {
    const chosen = holder.chooseArea()
    await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
    await press()
    await chosen
  }
  expect(page()).not.toHaveProperty('options')
})

const home = {
  numberLocal: ' 9/1',
  mooLocal: '4',
  subdistrictLocal: 'สุเทพ',
  districtLocal: 'เมือง',
  provinceLocal: 'เชียงใหม่',
  zipCode: '50200',
}

test('a complete address goes to the bank and back to the page that asked', async () => {
  const { holder, documents, done } = open({}, {}, { kind: 'workAddress', address: home })
  await holder.save()
  const [document] = documents()
  expect(document).toContain('workAddress: { numberLocal: "9/1", villageLocal: "", floorLocal: ""')
  expect(document).toContain('contactAddress: {  }, occupation: {  }, incomeInfo: { sourceOfIncome')
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({ ...home, numberLocal: '9/1', countryCode: 'TH' }),
  )
})

test('an address that is wrong isn’t sent, and one that the bank refuses stays', async () => {
  const { holder, journey, documents, done } = open(
    {},
    { code: 1001, head: 'No' },
    { address: home },
  )
  const { fields } = holder.form
  fields.mooLocal.value = ''
  await holder.save()
  expect([documents(), fields.mooLocal.refusals]).toEqual([[], 1])
  fields.mooLocal.value = '5'
  void holder.save()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  expect(done).not.toHaveBeenCalled()
})
