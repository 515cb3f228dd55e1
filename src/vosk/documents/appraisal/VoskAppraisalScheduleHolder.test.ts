import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { earlierChoice } from '../../../journey/earlierChoice'
import type { Answers } from '../../../journey/testJourney'
import { VoskAppraisalSchedulePage, VoskUploadDocumentPage } from '../../doors'
import { testVosk } from '../../testVosk'
import { VoskAppraisalScheduleHolder } from './VoskAppraisalScheduleHolder'

const friday = Date.parse('2027-01-01T09:00:00+07:00')
beforeEach(() => void vi.useFakeTimers({ now: friday, toFake: ['Date'] }))
afterAll(() => void vi.useRealTimers())

async function open(leadsAppId?: string, answers: Answers = {}) {
  const host = testVosk({ inquiryAppraisalSchedule: [{ data: {} }], ...answers })
  const holder = new VoskAppraisalScheduleHolder(host.journey, { leadsAppId, done: vi.fn() })
  await holder.start()
  const { day, name, phone } = holder.form.fields
  day.value = '2027-01-05'
  name.value = 'สมชาย ใจดี'
  phone.value = '0812345678'
  return { ...host, holder, name, phone }
}

test.each([
  ['L9', 'L9'],
  [undefined, 'L1'],
])('an appointment for the application %s is booked for %s', async (given, booked) => {
  const { holder, documents, page } = await open(given)
  await holder.book()
  expect(documents().at(-1)).toContain(
    `leadsAppId: "${booked}", productType: "NEW_HOME", appraisalDate: "2027-01-05", contactName: "สมชาย ใจดี", contactPhoneNumber: "0812345678"`,
  )
  expect(page()).toMatchObject({
    name: 'VoskAppraisalScheduleSubmittedPage',
    dueDate: '04 ม.ค. 2570',
  })
})

test('who has booked a day can’t go back and take away a paper of the home', async () => {
  const { holder, journey } = await open()
  const { screens } = journey.navigator
  const before = screens.value.length
  void journey.navigator.push(VoskUploadDocumentPage, { groupCode: 'DOCUMENT_APPRAISAL' })
  void journey.navigator.push(VoskAppraisalSchedulePage, {})
  await holder.book()
  expect(screens.value).toHaveLength(before + 1)
})

const known = (isScheduleFlag: string) => ({ data: { documentInfo: { isScheduleFlag } } })

test.each<[string, Answers[string][number], string, string?]>([
  ['there is one', known('1'), '', 'VoskAppraisalScheduleSubmittedPage'],
  ['there is none', known('0'), 'ไม่สามารถดำเนินการต่อได้'],
  ['nothing', 'offline', 'ยังไม่ทราบผลการทำรายการ', 'VoskLoanStatusTrackingPage'],
])(
  'when the reply to an appointment is lost, the bank tells %s',
  async (_case, list, words, next) => {
    const { holder, press, journey, page } = await open(undefined, {
      postAppraisalSchedule: ['timeout'],
      inquiryUploadDocumentList: [list],
    })
    void holder.book()
    if (words) {
      await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
      await press()
    }
    await expect.poll(() => page().name).toBe(next)
  },
)

test('another day isn’t confirmed when the bank may have booked the first one', async () => {
  const { holder, press, journey, operations } = await open(undefined, {
    postAppraisalSchedule: ['timeout'],
    inquiryUploadDocumentList: [known('0'), known('1')],
  })
  const booked = holder.book()
  await press()
  await booked
  holder.form.fields.day.value = '2027-01-06'
  void holder.book()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe(earlierChoice.title)
  expect(operations().filter((name) => name === 'postAppraisalSchedule')).toHaveLength(1)
})

test.each([
  ['passed', friday + 4 * 86_400_000, []],
  ['turned out to be a holiday', friday, [{ holidayDate: '2027-01-05' }]],
])('a day that has %s since it was chosen is chosen anew', async (_case, now, holidaysList) => {
  const { holder, press, operations } = await open(undefined, {
    inquiryDateHolidaysList: [{ data: { holidaysList } }],
  })
  vi.setSystemTime(now)
  const booked = holder.book()
  await press()
  await booked
  expect(holder.form.fields.day.error).toBeTruthy()
  expect(operations()).not.toContain('postAppraisalSchedule')
})

test.each([
  ['name', 'สมชาย ๕'],
  ['name', '  '],
  ['phone', '1234567890'],
  // A mobile number lacks its last digit.
  ['phone', '081234567'],
] as const)('nothing is booked with the %s "%s"', async (field, value) => {
  const host = await open()
  host[field].value = value
  await host.holder.book()
  expect(host.operations()).toEqual(['inquiryAppraisalSchedule'])
})

test('a day can be chosen though the bank knows of no holidays', async () => {
  const { holder, page } = await open()
  void holder.chooseDay()
  await expect.poll(() => page().name).toBe('DatePicker')
})

test('who goes back before they book finds what they have typed', async () => {
  const { journey } = await open()
  const again = new VoskAppraisalScheduleHolder(journey, { done: vi.fn() })
  expect(again.form.values).toMatchObject({ day: '2027-01-05', phone: '0812345678' })
})
