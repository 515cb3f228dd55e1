import { list, maybe, mutation, once, query, record, text } from '../../api/operation'
import { content, enclosed, feature, texts } from './schemas'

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

const step = record(
  texts('bodySequence', 'title', 'description', 'activeFlag', 'indexNumber', 'iconKey'),
)

const followed = record({
  ...texts('sortSequence', 'header', 'subHeader', 'loanStatus', 'loanSubStatus', 'leadsAppId'),
  ...texts('nextStepFlag', 'productType', 'applicationId', 'userSubmitDoc'),
  body: maybe(list(step)),
})

/** How far the customer's applications are. */
export const inquiryLoanStatusTracking = query(
  'inquiryLoanStatusTracking',
  { fromPage: text },
  record({
    item: maybe(list(followed)),
    contents: maybe(list(content)),
    liveChatToggleFlag: maybe(text),
    backgroundImage: maybe(list(feature)),
  }),
)

/** The customer gives up the application. */
export const postPreautoAdviceLoanAcceptanceCancel = once(
  mutation('postPreautoAdviceLoanAcceptanceCancel', { leadsAppId: text }),
)
