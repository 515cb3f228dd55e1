/*
 * Drives VoskAddressHolder on a test journey with prepared answers, without drawing its page. Some
 * tests start from a given address, confirm it and look at what `done` receives; the others walk
 * through the lists of provinces, districts, subdistricts and postal codes as a customer would.
 * The replies of one operation are used in the order of its array, so that array has to follow the
 * order in which the lists open.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../journey/testJourney'
import { searchFor } from '../../ui/form/testSearch'
import { testVosk } from '../testVosk'
import type { VoskAddress } from './VoskAddress'
import { VoskAddressHolder } from './VoskAddressHolder'

function open(address?: VoskAddress, answers?: Answers) {
  const done = vi.fn()
  const host = testVosk(answers)
  // The page of the address, below its lists.
  void host.journey.navigator.push(() => null, {})
  const holder = new VoskAddressHolder(host.journey, { title: 'ที่อยู่', address, done })
  return { ...host, holder, done }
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

test('a confirmed address has its lines, and nothing that can’t be seen here', () => {
  const { holder, done } = open(home)
  holder.confirm()
  const [address] = done.mock.calls[0] ?? []
  // The empty floor leaves neither its word nor a gap in the first line. With no moo and no road,
  // the second line is the soi alone.
  expect(address.addressFormatted).toEqual(['99/1', 'ซอย 5', 'ช้างเผือก เมือง', 'เชียงใหม่ 50300'])
  expect(address).not.toHaveProperty('addressTrok')
})

// Each row changes `home` and names the faulty fields in the order in which the form holds them.
// Without the soi nothing leads to the house, so all three fields that could lead there are at
// fault, not just the one that was emptied.
test.each<[string, VoskAddress, string[]]>([
  ['without moo, soi and road', { addressSoi: '' }, ['addressMoo', 'addressSoi', 'addressThanon']],
  ['with a sign that isn’t allowed', { addressThanon: 'สุข!' }, ['addressThanon']],
  ['with a room on no floor', { unitNumber: '12' }, ['floorNumber', 'addressVillage']],
  [
    'with a floor in a house with such a sign',
    { unitNumber: '12', floorNumber: '3', addressVillage: 'ตึก+' },
    ['addressVillage'],
  ],
  ['without a postal code', { addressZipCode: '' }, ['area']],
])('an address %s says so from the start, and isn’t taken', (_what, change, wrong) => {
  const { holder, done } = open({ ...home, ...change })
  const { fields, right } = holder.form
  const faults = Object.entries(fields).filter(([, field]) => field.error)
  expect([faults.map(([name]) => name), right]).toEqual([wrong, false])
  holder.confirm()
  expect(done).not.toHaveBeenCalled()
})

test.each([
  [
    'flat',
    {
      addressVillage: 'อาคารชุดบ้านสวนริมน้ำเจ้าพระยา ทาวเวอร์ เอ',
      unitNumber: '12/345-346',
      floorNumber: '3',
    },
  ],
  ['village', { addressVillage: 'หมู่บ้าน “สุขใจ”' }],
])('whoever corrects the road to their %s keeps all else as the bank has it', (_what, house) => {
  // Its "ำ" is two signs.
  const kept = { ...house, addressNumber: '199/123-125', addressSubdistrict: 'ต\u0E4D\u0E32หนักไทร' }
  const { holder, done } = open({ ...home, ...kept })
  holder.form.fields.addressThanon.value = 'สุขุมวิท'
  holder.confirm()
  // Strings are compared sign by sign here: if U+0E4D and U+0E32 were joined into the single
  // U+0E33 on the way, this would fail although both look the same.
  expect(done.mock.calls[0]?.[0]).toMatchObject({ ...kept, addressThanon: 'สุขุมวิท' })
})

const provinces = [
  { provinceCode: 'ชม', provinceName: 'เชียงใหม่' },
  { provinceCode: 'กท', provinceName: 'กรุงเทพมหานคร' },
]
const inquiryProvince = [{ data: { province: provinces } }]
const found = (...address: object[]) => ({ data: { address } })
/**
 * An entry without a name and a repeated one: `findNames` turns this reply into "เมือง",
 * undefined, "เมือง", and the search has to cope with that.
 */
const districts = found({ district: 'เมือง' }, {}, { district: 'เมือง' })
const subdistricts = found({ subdistrict: 'ช้างเผือก' })

// Two entries with the same code count as one choice, so the customer picks nothing. Two different
// codes open a fourth list, where 50300 is picked.
test.each([
  ['the only one', [{ postalCode: '50300' }, { postalCode: '50300' }], []],
  ['the customer’s', [{ postalCode: '50200' }, { postalCode: '50300' }], ['50300']],
])(
  'an area is asked for list by list, and of the postal codes %s is taken',
  async (_which, codes, choice) => {
    const inquiryAddress = [districts, subdistricts, found(...codes)]
    const { holder, journey, page, documents } = open(undefined, {
      inquiryProvince,
      inquiryAddress,
    })
    const chosen = holder.chooseArea()
    // Waits until a list is on top and yields that page itself, since `&&` gives its right side.
    const first = await vi.waitUntil(() => 'options' in page() && page())
    // The bank's reply has the capital second; here it comes first.
    expect(first).toMatchObject({ options: [{ value: 'กรุงเทพมหานคร' }, { value: 'เชียงใหม่' }] })
    await searchFor(journey.navigator, 'เชียงใหม่', 'เมือง')
    // The third request is the one for subdistricts, after those for provinces and districts. It
    // carries the two names chosen so far and leaves the other two empty.
    await vi.waitUntil(() => documents().length === 3)
    expect(documents()[2]).toContain(
      'district: "เมือง", postalCode: "", province: "เชียงใหม่", subDistrict: ""',
    )
    await expect.poll(page).toMatchObject({ title: 'แขวง/ตำบลใน เมือง' })
    await searchFor(journey.navigator, 'ช้างเผือก', ...choice)
    await chosen
    expect(holder.form.values.area).toEqual({
      addressProvince: 'เชียงใหม่',
      addressDistrict: 'เมือง',
      addressSubdistrict: 'ช้างเผือก',
      addressZipCode: '50300',
    })
  },
)

test('a list that the bank refuses leaves the customer on the one before it, in the bank’s words', async () => {
  const inquiryAddress = [{ code: 1999, head: 'ปิดปรับปรุง' }, districts]
  const { holder, journey, press } = open(undefined, { inquiryProvince, inquiryAddress })
  // Not awaited, because the test ends before a whole area is chosen.
  void holder.chooseArea()
  await searchFor(journey.navigator, 'เชียงใหม่')
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ปิดปรับปรุง')
  await press()
  // The province is chosen once more from its list, and the second prepared answer now brings the
  // districts.
  await searchFor(journey.navigator, 'เชียงใหม่', 'เมือง')
})
