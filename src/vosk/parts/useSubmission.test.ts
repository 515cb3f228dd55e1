/*
 * Checks which time SubmissionHolder settles on when the customer comes back to an application,
 * and when it gives way to the status page. Each test first pushes a nameless page, so an empty
 * page name means that the holder stayed.
 */
import { expect, test } from 'vitest'
import { testVosk } from '../testVosk'
import { SubmissionHolder } from './useSubmission'

// Seven days after 28 December 2026 is 4 January 2027, which the Thai calendar writes as 2570. In
// the second row the co-borrower's later time wins over the registration, because the holder is
// told invited.
test.each([
  [{ data: { registrationDateTime: '2026-12-28T23:30:00' } }, '28 ธ.ค. 2569', '4 ม.ค. 2570'],
  [
    {
      data: {
        registrationDateTime: '2026-12-01T10:00:00',
        coborrowerDatetime: '2026-12-28T23:30:00',
      },
    },
    '28 ธ.ค. 2569',
    '4 ม.ค. 2570',
  ],
  [{ data: {} }, '', ''],
  ['offline', '', ''],
] as const)('after %o an application of another day is from “%s”', async (answer, day, end) => {
  const { journey, page } = testVosk({ inquiryLoanStatusTrackingDetail: [answer] })
  void journey.navigator.push(() => null, {})
  const holder = new SubmissionHolder(journey, { later: true, invited: true })
  await holder.start()
  expect([holder.write('d MMM yyyy'), holder.write('d MMM yyyy', 7)]).toEqual([day, end])
  expect(page().name).toBe(day ? '' : 'VoskLoanStatusTrackingPage')
})

test('a page that leads on stays also when the bank doesn’t know since when', async () => {
  const { journey, page } = testVosk({ inquiryLoanStatusTrackingDetail: [{ data: {} }] })
  void journey.navigator.push(() => null, {})
  const holder = new SubmissionHolder(journey, { later: true, leadsOn: true })
  await holder.start()
  // The time is the present one here, so only its being there is compared.
  expect([page().name, Boolean(holder.time.value)]).toEqual(['', true])
})
