/*
 * Runs the holder against a scripted bank, from loading the applicant to sending the form. The
 * tests look at the documents that went out, the page that is open, the popup and the fields that
 * count as wrong. Together they fix which answers are sent, what stops the customer, and how long
 * typed answers survive.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskPersonalInformationHolder } from './VoskPersonalInformationHolder'

/**
 * Complete as it stands. The tests blank one part, the soi or the house number, to get an address
 * that counts as lacking something.
 */
const home = {
  addressNumber: '99/1',
  addressSoi: '5',
  addressDistrict: 'จตุจักร',
  addressSubdistrict: 'ลาดยาว',
  addressProvince: 'กรุงเทพมหานคร',
  addressZipCode: '10900',
  addressFormatted: ['99/1', 'ซอย 5', 'ลาดยาว จตุจักร', 'กรุงเทพมหานคร 10900'],
}

/**
 * Every question that can be answered; name, birth date and email are missing because they are
 * only displayed. The text spans two lines, so it is split at any white space.
 */
const codes =
  `REG_ADDR MAILING_ADDR MOBILE EDUCATION MARITAL_STATUS SPOUSE_TITLE SPOUSE_FIRSTNAME SPOUSE_LASTNAME SPOUSE_DOB
  SPOUSE_NATIONALITY SPOUSE_CID SPOUSE_PID SPOUSE_LOCAL_ADDR`.split(/\s+/)

/**
 * Not married, yet with a full spouse, so that a test can tell whether those details leak into the
 * request.
 */
const single = {
  labelList: codes.map((labelCode) => ({ labelCode })),
  mobile: { selectedMobile: '081-234-5678', secureMobile: ['081-234-5678'] },
  registrationAddress: home,
  mailingAddress: home,
  education: { code: '04', description: 'ปริญญาตรี' },
  maritalStatus: { code: 'S', description: 'โสด' },
  spouseInfo: {
    title: 'นาย',
    firstName: 'สมชาย',
    lastName: 'ใจดี',
    birthdate: '1990-02-03T00:00:00+07:00',
    nationality: { code: 'TH', description: 'ไทย' },
    referenceNo: '1101700230708',
    homeAddressFlag: '0',
    homeAddress: home,
  },
}
/**
 * Differs from single in the marital status alone, which is enough to bring the spouse into play.
 */
const married = { ...single, maritalStatus: { code: 'M', description: 'สมรส' } }

/**
 * Starts a holder on a loaded applicant and hands back everything the tests look at. A test's own
 * answers are spread last, so they can add to or replace the inquiry's.
 */
async function open(data: object, answers: Answers = {}) {
  const host = testVosk({ inquiryPersonalInformation: [{ data }], ...answers })
  // Puts a page beneath the one under test. It isn't awaited, since nobody ever finishes that
  // page.
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskPersonalInformationHolder(host.journey, { done })
  await holder.start()
  const applicant = holder.applicant.value
  if (!applicant) throw new Error('Nothing was loaded.')
  const { fields } = applicant.form
  // Names the fields that count as wrong at the moment of the call, so it has to be called after a
  // change, not before.
  const wrong = () => Object.entries(fields).flatMap(([name, { wrong }]) => (wrong ? name : []))
  return { ...host, holder, applicant, fields, wrong }
}

// Both codes have to count as married. They come without a description, which mustn't matter for
// what is sent.
test.each(['M', '1R'])('a spouse is sent as the screen shows them (status %s)', async (code) => {
  const { holder, applicant, documents, page } = await open({ ...married, maritalStatus: { code } })
  // Not awaited, because on success next ends by opening a page that nobody closes here; the poll
  // below waits for that page instead. The mobile number 081-234-5678 has to arrive without its
  // hyphens.
  void holder.next(applicant)
  await expect.poll(() => page().name).toBe('VoskOccupationInfoPage')
  const document = documents().at(-1)
  expect(document).toContain('mobileNo: "0812345678"')
  expect(document).toContain(
    'spouseTitle: "นาย", spouseFirstname: "สมชาย", spouseLastname: "ใจดี", spouseBirthdate: "1990-02-03", ' +
      'spouseNationality: "TH", spouseReferenceNo: "1101700230708", spouseSameContact: "0", ' +
      'spouseAddress: { floorNumber: "", unitNumber: "", addressNumber: "99/1"',
  )
})

// Two reasons for a null address: no spouse at all, where even the flag is empty, and a spouse at
// the same address, where the flag is 1 and the other details are still sent.
test.each([
  ['of whoever isn’t married', single, ['', '', '', '', '', '', '']],
  [
    'who lives with the applicant',
    { ...married, spouseInfo: { ...married.spouseInfo, homeAddressFlag: '1' } },
    ['นาย', 'สมชาย', 'ใจดี', '1990-02-03', 'TH', '1101700230708', '1'],
  ],
])('a spouse %s has no address', async (_who, data, sent) => {
  const { holder, applicant, documents } = await open(data)
  void holder.next(applicant)
  // The first document is the inquiry made by start, the second the form.
  await expect.poll(() => documents().length).toBe(2)
  const [title, first, last, day, country, id, same] = sent
  expect(documents().at(-1)).toContain(
    `spouseTitle: "${title}", spouseFirstname: "${first}", spouseLastname: "${last}", spouseBirthdate: "${day}", ` +
      `spouseNationality: "${country}", spouseReferenceNo: "${id}", spouseSameContact: "${same}", spouseAddress: null`,
  )
})

// With no labels nothing is asked, so the missing soi and the empty title don't block the way as
// they would if asked. The known answers, such as education 04, are still sent.
test('a question that the bank leaves out holds nobody up, and what it knows stays', async () => {
  const { holder, applicant, documents, page } = await open({
    ...married,
    labelList: [],
    mailingAddress: { ...home, addressSoi: '' },
    spouseInfo: { ...married.spouseInfo, title: '' },
  })
  void holder.next(applicant)
  await expect.poll(() => page().name).toBe('VoskOccupationInfoPage')
  expect(documents().at(-1)).toMatch(
    /addressNumber: "99\/1".*educationCode: "04", .*spouseTitle: "", spouseFirstname: "สมชาย"/,
  )
})

// The soi is blank and the mailing address is asked for this time, so the form is incomplete.
test('what is missing is told before the bank is asked', async () => {
  const { holder, applicant, journey, fields, documents, press } = await open({
    ...single,
    mailingAddress: { ...home, addressSoi: '' },
  })
  // Kept rather than awaited at once: next waits for the popup, and the popup waits for the press.
  // Awaiting it here would hang the test.
  const next = holder.next(applicant)
  await expect.poll(() => journey.overlay.popup.value?.title).toMatch('ใส่ข้อมูลให้ครบ')
  await press()
  await next
  expect([fields.mailingAddress.error, fields.mailingAddress.refusals]).toEqual([
    'กรุณาใส่ข้อมูลนี้ก่อนดำเนินการต่อ',
    1,
  ])
  // Only the inquiry went out; the incomplete form never reached the bank.
  expect(documents()).toHaveLength(1)
})

// The bank refuses the first attempt and accepts the second.
test('a refusal keeps what was filled in, and the customer may try again', async () => {
  const { holder, applicant, journey, fields, page, press } = await open(single, {
    postPersonalInformation: [{ code: 1999, head: 'ลองใหม่' }, {}],
  })
  // Differs from the 04 that the bank sent, so the check after the refusal shows that the
  // customer's choice stayed and the form wasn't filled anew.
  fields.education.value = { code: '05', label: 'ปริญญาโท' }
  const next = holder.next(applicant)
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ลองใหม่')
  await press()
  await next
  expect(fields.education.value.code).toBe('05')
  void holder.next(applicant)
  await expect.poll(() => page().name).toBe('VoskOccupationInfoPage')
})

// No connection, a refusal, and a reply without data all have to end alike.
test.each(['offline', { code: 1999 }, {}])(
  'a person whom %o doesn’t tell ends the page',
  async (answer) => {
    const { journey, press } = testVosk({ inquiryPersonalInformation: [answer as object] })
    const done = vi.fn()
    const started = new VoskPersonalInformationHolder(journey, { done }).start()
    await expect.poll(() => journey.overlay.popup.value).toBeDefined()
    // The page may close only after the customer has dismissed the message, and then just once.
    expect(done).not.toHaveBeenCalled()
    await press()
    await started
    expect(done).toHaveBeenCalledTimes(1)
  },
)

// A second holder on the same journey takes up the form that the first one left, through resume in
// load.
test('who turns back and comes again finds what they told, and nothing of it in another application', async () => {
  const { journey, fields } = await open(married)
  fields.spouseFirstname.value = 'สมศักดิ์'
  const comeAgain = async () => {
    const holder = new VoskPersonalInformationHolder(journey, { done: vi.fn() })
    await holder.start()
    return holder.applicant.value?.form.values.spouseFirstname
  }
  // The inquiry's reply has no borrowerType here. load adds it only when present, so the C set by
  // hand must survive the next start.
  journey.add({ borrowerType: 'C' })
  expect(await comeAgain()).toBe('สมศักดิ์')
  // The bank doesn't say each time who only joins.
  expect(journey.isCoBorrower).toBe(true)
  // A new application drops the kept form, and the bank's own first name is back.
  journey.begin({ applicationId: 'A2' })
  expect(await comeAgain()).toBe('สมชาย')
})

/**
 * Worked out from the clock so that it stays a day old; the first ten characters of the ISO form
 * are the date.
 */
const yesterday = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10)

// Each row spoils one detail of a valid spouse, and exactly that field must be wrong. The good
// number 1101700230708 satisfies the Thai check digit: the weighted sum is 146, which leaves 3
// when divided by 11, and 11 less 3 is 8. Ending in 1 it fails, and the row before it has only
// twelve digits.
test.each([
  ['a name with a digit', { firstName: 'สมชาย2' }, 'spouseFirstname'],
  ['a spouse born yesterday', { birthdate: yesterday }, 'spouseBirthdate'],
  ['an identity number too short', { referenceNo: '110170023070' }, 'spouseReferenceNo'],
  [
    'an identity number with a wrong last digit',
    { referenceNo: '1101700230701' },
    'spouseReferenceNo',
  ],
  [
    'an address that lacks its house',
    { homeAddress: { ...home, addressNumber: '' } },
    'spouseAddress',
  ],
])('%s is wrong', async (_what, change, name) => {
  const { wrong } = await open({ ...married, spouseInfo: { ...married.spouseInfo, ...change } })
  expect(wrong()).toEqual([name])
})

// TK 1 would fail as a citizen's number in both length and letters, so this shows that those rules
// depend on the nationality.
test('a foreign spouse has a number of any length', async () => {
  const nationality = { code: 'JP', description: 'ญี่ปุ่น' }
  const { wrong } = await open({
    ...married,
    spouseInfo: { ...married.spouseInfo, nationality, referenceNo: 'TK 1' },
  })
  expect(wrong()).toEqual([])
})
