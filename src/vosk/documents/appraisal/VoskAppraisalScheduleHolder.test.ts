import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskAppraisalScheduleHolder } from './VoskAppraisalScheduleHolder'

async function open(leadsAppId?: string) {
  const host = testVosk({ inquiryAppraisalSchedule: [{ data: {} }], postAppraisalSchedule: [{}] })
  const holder = new VoskAppraisalScheduleHolder(host.journey, { leadsAppId, done: vi.fn() })
  await holder.start()
  const { day, name, phone } = holder.form.fields
  day.value = '2027-01-04'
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
    `leadsAppId: "${booked}", productType: "NEW_HOME", appraisalDate: "2027-01-04"`,
  )
  expect(page()).toMatchObject({
    name: 'VoskAppraisalScheduleSubmittedPage',
    dueDate: '03 ม.ค. 2570',
  })
})

test.each([
  ['name', 'สมชาย ๕'],
  ['name', '  '],
  ['phone', '1234567890'],
] as const)('nothing is booked with the %s "%s"', async (field, value) => {
  const host = await open()
  host[field].value = value
  await host.holder.book()
  expect(host.operations()).toEqual(['inquiryAppraisalSchedule'])
})
