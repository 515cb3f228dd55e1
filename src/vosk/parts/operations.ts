import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  once,
  query,
  record,
  text,
} from '../../api/operation'
import { content, enclosed, feature, texts } from './schemas'

/** What the bank offers this customer, and how far they have come with it. */
export const inquiryVOSKProductList = query(
  'inquiryVOSKProductList',
  {},
  maybe(
    record({
      tiles: maybe(
        list(
          record({
            ...texts('flowType', 'productType', 'name', 'description', 'creditLimit'),
            enabled: maybe(flag),
            sortSequence: maybe(integer),
            photo: maybe(record(texts('mimeType', 'data'))),
            nextPageCode: maybe(integer),
            ...texts('isReferral', 'borrowerType', 'applicationId', 'leadsAppId'),
          }),
        ),
      ),
      remark: maybe(text),
    }),
  ),
)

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
  }),
)

/** The same with the picture behind it, which is large. */
export const inquiryPicturedStatusTracking = query(
  'inquiryLoanStatusTracking',
  { fromPage: text },
  record({ ...inquiryLoanStatusTracking.data.entries, backgroundImage: maybe(list(feature)) }),
)

/** What the bank has decided for now about one of them. */
export const inquiryLoanStatusTrackingDetail = query(
  'inquiryLoanStatusTrackingDetail',
  { leadsAppId: text, applicationId: text },
  record({
    contents: maybe(list(content)),
    ...texts('applicationId', 'leadsAppId', 'loanStatus', 'loanSubStatus', 'lastUpdateDateTime'),
    ...texts('coborrowerDatetime', 'registrationDateTime', 'preAutoDateTime'),
    ...texts('preAutoAdviceDateTime', 'preAutoApproveDateTime', 'followupDateTime'),
    ...texts('loanApprovalDateTime', 'coborrowerPendingFlag', 'borrowerType', 'userSubmitDoc'),
    ...texts('productType'),
  }),
)

/** The customer gives up the application. */
export const postPreautoAdviceLoanAcceptanceCancel = once(
  mutation('postPreautoAdviceLoanAcceptanceCancel', { leadsAppId: text }),
  ({ leadsAppId }) => leadsAppId,
)
