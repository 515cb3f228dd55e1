/*
 * Declares the query that loads the offers for a smaller loan and the mutation that stores the
 * chosen amount.
 */
import * as v from 'valibot'
import { maybe, mutation, query, record, text } from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { texts } from '../../parts/schemas'

/**
 * Amounts and the duration come as text, so the holder converts them before comparing. `offers`
 * may be missing as a whole.
 */
export const inquiryPreautoDecreaseAmount = query(
  'inquiryPreautoDecreaseAmount',
  { leadsAppId: text, productType: text },
  record({
    labelList,
    ...texts('applicationId', 'leadsAppId', 'previousLoanAmount', 'duration'),
    offers: maybe(
      record({
        ...texts('minimumCreditLimit', 'maximumCreditLimit', 'defaultCreditLimit'),
        sliderInterval: maybe(v.union([v.number(), text])),
      }),
    ),
  }),
)

export const postPreautoDecreaseAmount = mutation('postPreautoDecreaseAmount', {
  leadsAppId: text,
  productType: text,
  loanAmount: text,
})
