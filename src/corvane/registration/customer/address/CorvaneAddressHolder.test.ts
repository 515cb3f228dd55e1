/*
 * Checks how the address holder saves an address and how it leads from a province to a postcode. A
 * helper opens the holder on a test journey with prepared replies; the searches then pick names
 * from the lists just as a customer would. Province names come through the shared test lists, the
 * places in a province through the prepared replies.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { searchFor } from '../../../../ui/form/testSearch'
import { testCorvane } from '../../../testCorvane'
import { listed, testLists } from '../testLists'
import { type AddressInput, CorvaneAddressHolder } from './CorvaneAddressHolder'

/**
 * The first argument is the one reply to saving, the second overrides parts of the input, and the
 * third is the row of replies for the places of a province.
 */
function open(saved = {}, input = {}, master: Answers[string] = []) {
  const host = testCorvane({ updateCustomerProfileDraft: [saved], getAddressMaster: master })
  const done = vi.fn()
  const kind = 'contactAddress' as const
  const given: AddressInput = { custInfoDraftId: 'D1', kind, done, ...input }
  // The page of the address, below its lists.
  void host.journey.navigator.push(() => null, {})
  const holder = new CorvaneAddressHolder(host.journey, given)
  return { ...host, holder, done }
}

/**
 * The leading space in the house number is deliberate: the tests expect 9/1 without it, both at
 * the bank and in what done receives.
 */
const home = {
  numberLocal: ' 9/1',
  mooLocal: '4',
  subdistrictLocal: 'สุเทพ',
  districtLocal: 'เมือง',
  provinceLocal: 'เชียงใหม่',
  zipCode: '50200',
}

test('a complete address goes to the bank and back to the page that asked', async () => {
  const { holder, documents, done } = open({}, { kind: 'workAddress', address: home })
  await holder.save()
  const [document] = documents()
  // Parts that weren't filled in are sent as empty texts, and the sections of the draft that this
  // page doesn't touch as empty records.
  expect(document).toContain('workAddress: { numberLocal: "9/1", villageLocal: "", floorLocal: ""')
  expect(document).toContain('contactAddress: {  }, occupation: {  }, incomeInfo: { sourceOfIncome')
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({ ...home, numberLocal: '9/1', countryCode: 'TH' }),
  )
})

test('an address that is wrong isn’t sent, and one that the bank refuses stays', async () => {
  const { holder, journey, documents, done } = open({ code: 1001, head: 'No' }, { address: home })
  const { fields } = holder.form
  fields.mooLocal.value = ''
  await holder.save()
  // No document went out, and the field counted one refusal.
  expect([documents(), fields.mooLocal.refusals]).toEqual([[], 1])
  fields.mooLocal.value = '5'
  void holder.save()
  // The bank's own heading, No, isn't what appears, because the holder passes nothing of the reply
  // on to the popup.
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  expect(done).not.toHaveBeenCalled()
})

const chiangMai = { provinceCode: 'ชม', provinceNameTh: 'เชียงใหม่', provinceNameEn: 'Chiang Mai' }
const lists = { province: { getProvinceList: listed({ provinceList: [chiangMai] }) } }

/**
 * Built to be ambiguous: one sub-district name lies in two districts, and another has two
 * postcodes.
 */
const places = [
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

test.each([
  [['เมือง', 'สุเทพ'], '50200'],
  [['แม่ริม', 'สุเทพ'], '50180'],
  [['เมือง', 'ช้างเผือก', '50301'], '50301'],
])('from the province through %s to the postcode %s', async (names, zipCode) => {
  // Just one reply with places is prepared, as one request has to serve all the steps after the
  // province.
  const { holder, journey, operations } = open({}, {}, [{ data: { address: places } }])
  testLists(journey, lists)
  const chosen = holder.chooseArea()
  // Where a sub-district has a single postcode, the names end with the sub-district and the
  // postcode is still filled in. With two, 50301 has to be picked.
  await searchFor(journey.navigator, 'เชียงใหม่', ...names)
  await chosen
  const [districtLocal, subdistrictLocal] = names
  const area = { provinceLocal: 'เชียงใหม่', districtLocal, subdistrictLocal, zipCode }
  expect(holder.form.values.area).toEqual(area)
  // A second entry here would mean that a later step had gone back to the bank.
  expect(operations()).toEqual(['getAddressMaster'])
})

test('who can’t have the places of a province, or doesn’t wait for them, may choose another one', async () => {
  const { holder, journey, press } = open({}, {}, [{ code: 1999 }, { data: { address: places } }])
  testLists(journey, lists)
  const chosen = holder.chooseArea()
  await searchFor(journey.navigator, 'เชียงใหม่')
  // Closes the message about the failed load, after which the list of provinces can be used again.
  await press()
  await searchFor(journey.navigator, 'เชียงใหม่')
  // Retried until there is a wait to stop; the search must survive that as well.
  await vi.waitUntil(() => journey.overlay.stop())
  await searchFor(journey.navigator, 'เชียงใหม่', 'เมือง', 'สุเทพ')
  await chosen
  expect(holder.form.values.area?.zipCode).toBe('50200')
})
