/*
 * Checks two rules of VoskJourney by what leaves it: events keep the customer type settled at the
 * start, and a request whose application numbers are all empty isn't sent.
 */
import { expect, test } from 'vitest'
import { inquiryPersonalInformation } from './applicant/person/operations'
import { inquiryVOSKProductList } from './parts/operations'
import { testVosk } from './testVosk'
import { inquiryCoBorrowerAcceptance } from './together/operations'

test.each([
  ['NON_REFERRAL_MORTGAGE', 'NON_REFERRAL'],
  ['', 'REFERRAL'],
])(
  'for the events, who came with the flow "%s" stays %s, whatever a page says or the application becomes',
  (flowType, customer_type) => {
    const { journey, sent } = testVosk({}, { flowType })
    journey.turnIntoReferral()
    // The journey's own customer_type wins over the page's, while the other parameters pass
    // through.
    journey.analytics.track('event', '', { customer_type: 'of the page', other: 'kept' })
    expect(sent('firebaseEvent')).toMatchObject([{ params: { customer_type, other: 'kept' } }])
  },
)

test('the bank is asked nothing about an application without a number', async () => {
  const { journey, operations } = testVosk()
  const { api } = journey
  const person = { appId: '', productType: 'VLEQ', isReferral: '' }
  expect(await api.call(inquiryPersonalInformation, person)).toMatchObject({ failed: 'request' })
  await api.call(inquiryCoBorrowerAcceptance, { leadsAppId: '' })
  expect(operations()).toEqual([])
  // One filled number is enough, so "L1" makes up for the empty applicationId. The product list
  // names no number at all and passes too, which makes two operations.
  await api.call(inquiryCoBorrowerAcceptance, { applicationId: '', leadsAppId: 'L1' })
  await api.call(inquiryVOSKProductList, {})
  expect(operations()).toHaveLength(2)
})
