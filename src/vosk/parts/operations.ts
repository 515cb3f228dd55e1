import * as v from 'valibot'
import { flag, list, maybe, mutation, query, record, text } from '../../api/operation'
import { enclosed } from './schemas'

/** Opens an application, though it's written as a question. */
export const inquiryMortgageEligibility = query(
  'inquiryMortgageEligibility',
  { productType: text },
  record({ ncbTransactionId: maybe(text), applicationId: maybe(text) }),
)

/** How people are addressed. */
export const inquiryTitles = query(
  'inquiryTitles',
  {},
  maybe(record({ titleList: maybe(list(record({ shortPrefix: text }))) })),
)

/** What the bank has printed about a product. */
export const inquiryVOSKSalesheet = query('inquiryVOSKSalesheet', { productType: text }, enclosed)

/** The customer gives up the application. */
export const postPreautoAdviceLoanAcceptanceCancel = mutation(
  'postPreautoAdviceLoanAcceptanceCancel',
  { leadsAppId: text },
)

export const deleteCoborrower = mutation('deleteCoborrower', {
  applicationId: text,
  coborrowerId: text,
  /** Whether all of them go. */
  deleteAllFlag: v.nullish(flag, null),
})
