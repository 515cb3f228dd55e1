/*
 * Declares the requests about an offer: reading it, answering it, and fetching the text that
 * confirms the answer.
 */
import { integer, list, maybe, mutation, once, query, record, text } from '../../../api/operation'
import { configuration, texts } from '../../parts/schemas'

/**
 * Fields may be missing, so readers of a line must cope with a lone key or label.
 */
const info = record({
  sortSequence: maybe(integer),
  ...texts('section', 'key', 'label', 'labelPlaceholder', 'remark', 'value'),
})

/** The loan that the bank has approved. */
export const inquiryLoanAcceptance = query(
  'inquiryLoanAcceptance',
  { leadsAppId: text },
  record({
    loanAcceptInfo: maybe(list(info)),
    loanAcceptContent: maybe(list(record(texts('contentName', 'contentVersion', 'contentDetail')))),
    ...texts('loanApprovalDateTime', 'leadsAppId', 'loanSubStatus', 'loanAcceptanceStatus'),
    ...texts('productType', 'borrowerType', 'sequenceCoborrower'),
  }),
)

/**
 * The key is the application alone, not the answer. An acceptance and a decline for L1 therefore
 * count as the same act, and the second can't slip past the first.
 */
export const postLoanAcceptance = once(
  mutation('postLoanAcceptance', {
    leadsAppId: text,
    productType: text,
    acceptanceStatus: text,
  }),
  ({ leadsAppId }) => leadsAppId,
)

export const inquiryLoanAcceptanceSubmitted = query(
  'inquiryLoanAcceptanceSubmitted',
  { productType: text, acceptanceStatus: text },
  record({ acceptDate: maybe(text), ...configuration.entries }),
)
