import { expect, test } from 'vitest'
import { testVosk } from './testVosk'

test.each([
  ['NON_REFERRAL_MORTGAGE', 'NON_REFERRAL'],
  ['', 'REFERRAL'],
])(
  'for the events, who came with the flow "%s" stays %s, whatever a page says or the application becomes',
  (flowType, customer_type) => {
    const { journey, sent } = testVosk({}, { flowType })
    journey.turnIntoReferral()
    journey.analytics.track('event', '', { customer_type: 'of the page', other: 'kept' })
    expect(sent('firebaseEvent')).toMatchObject([{ params: { customer_type, other: 'kept' } }])
  },
)
