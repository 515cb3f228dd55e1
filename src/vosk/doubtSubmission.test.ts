/*
 * Walks the question through two failed tries to get the status and then a last press, which
 * either goes home or reaches the tracking page.
 */
import { expect, test } from 'vitest'
import { doubtSubmission } from './doubtSubmission'
import { dialogKeys } from './parts/dialogKeys'
import { testVosk } from './testVosk'

const closed = { code: 5, head: 'Closed' }

test.each([
  ['secondary', 'VoskLandingPage'],
  ['primary', 'VoskLoanStatusTrackingPage'],
] as const)(
  'the question stays until the status can be had: then %s leads to %s',
  async (button, next) => {
    // One answer per try: offline and closed bring the question back, 9300 counts as a status.
    // Going home leaves the third unused.
    const { journey, press, page, sent } = testVosk({
      inquiryLoanStatusTracking: ['offline', closed, { code: 9300 }],
    })
    const asked = doubtSubmission(journey, dialogKeys('A'))
    for (const answer of ['primary', 'primary', button] as const) {
      expect(page().name).toBeUndefined()
      await press(answer)
      await expect.poll(() => journey.overlay.busy).toBe(false)
    }
    await asked
    expect(page().name).toBe(next)
    expect(sent('close')).toEqual([])
  },
)
