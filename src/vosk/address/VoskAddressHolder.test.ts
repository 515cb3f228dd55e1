import { expect, test, vi } from 'vitest'
import type { Answers } from '../../journey/testJourney'
import { testVosk } from '../testVosk'
import type { VoskAddress } from './VoskAddress'
import { VoskAddressHolder } from './VoskAddressHolder'

const provinces = {
  province: [
    { provinceCode: 'ชม', provinceName: 'เชียงใหม่' },
    { provinceCode: 'กท', provinceName: 'กรุงเทพมหานคร' },
  ],
}
const places = (...address: object[]) => ({ data: { address } })

function open(answers: Answers = {}, address?: VoskAddress) {
  const host = testVosk({ inquiryProvince: [{ data: provinces }], ...answers })
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskAddressHolder(host.journey, { title: 'ที่อยู่', address, done })
  /** Presses an entry of the list that is shown, as soon as there is one. */
  const press = async (name: string) => {
    await expect.poll(() => names()).toContain(name)
    const list = host.page() as unknown as {
      next(name: string): Promise<object | undefined>
      done(area: object): void
    }
    return list.next(name).then((area) => area && list.done(area))
  }
  const names = () =>
    ((host.page() as { options?: { label: string }[] }).options ?? []).map(({ label }) => label)
  return { ...host, holder, done, press, names }
}

const home = {
  addressNumber: '99/1',
  floorNumber: '',
  addressSoi: '5',
  addressTrok: 'ข้าวสาร',
  addressDistrict: 'เมือง',
  addressSubdistrict: 'ช้างเผือก',
  addressProvince: 'เชียงใหม่',
  addressZipCode: '50300',
}

test('the search leads to the postal code, and takes the only one by itself', async () => {
  const { holder, press, names, documents } = open({
    inquiryAddress: [
      places({ district: 'เมือง' }, { district: 'แม่ริม' }, { district: 'เมือง' }),
      places({ subdistrict: 'ช้างเผือก' }),
      places({ postalCode: '50300' }, { postalCode: '50300' }),
    ],
  })
  const chosen = holder.chooseArea()
  await expect.poll(names).toEqual(['กรุงเทพมหานคร', 'เชียงใหม่'])
  void press('เชียงใหม่')
  await expect.poll(names).toEqual(['เมือง', 'แม่ริม'])
  void press('เมือง')
  void press('ช้างเผือก')
  await chosen
  expect(holder.form.fields.area.value).toEqual({
    addressProvince: 'เชียงใหม่',
    addressDistrict: 'เมือง',
    addressSubdistrict: 'ช้างเผือก',
    addressZipCode: '50300',
  })
  expect(documents().at(-1)).toContain(
    'district: "เมือง", postalCode: "", province: "เชียงใหม่", subDistrict: "ช้างเผือก"',
  )
})

test('a step that fails leads back to the one before it', async () => {
  const { holder, press, names, journey } = open({
    inquiryAddress: [places({ district: 'เมือง' }), { code: 1999, head: 'ไม่พบข้อมูล' }],
  })
  void holder.chooseArea()
  void press('เชียงใหม่')
  const failed = press('เมือง')
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่พบข้อมูล')
  journey.overlay.popup.value?.answer('primary')
  await failed
  expect(names()).toEqual(['เมือง'])
})

test('a confirmed address has its lines, and nothing that can’t be seen here', () => {
  const { holder, done } = open({}, home)
  holder.confirm()
  const [address] = done.mock.calls[0] ?? []
  expect(address.addressFormatted).toEqual(['99/1', 'ซอย 5', 'ช้างเผือก เมือง', 'เชียงใหม่ 50300'])
  expect(address).not.toHaveProperty('addressTrok')
})

test.each<[string, VoskAddress, string[]]>([
  ['without moo, soi and road', { addressSoi: '' }, ['addressMoo', 'addressSoi', 'addressThanon']],
  ['with a sign that isn’t allowed', { addressThanon: 'สุข!' }, ['addressThanon']],
  ['with a room on no floor', { unitNumber: '12' }, ['floorNumber', 'addressVillage']],
  ['without a postal code', { addressZipCode: '' }, ['area']],
])('an address %s isn’t taken', (_what, change, wrong) => {
  const { holder, done } = open({}, { ...home, ...change })
  holder.confirm()
  const { fields } = holder.form
  const faults = Object.entries(fields).filter(([, field]) => field.error)
  expect([faults.map(([name]) => name), done.mock.calls]).toEqual([wrong, []])
})

test('parts that are too long are cut', () => {
  const { holder } = open({}, { ...home, addressNumber: '123456789012', addressMoo: '12345' })
  expect(holder.form.values).toMatchObject({ addressNumber: '123456789', addressMoo: '123' })
})
