import { list, maybe, query, record, text } from '../../../api/operation'
import { content, feature, texts } from '../../parts/schemas'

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

/** The code with which the customer pays for the appraisal. */
export const inquiryQrAppraisal = query(
  'inquiryQrAppraisal',
  { leadsAppId: text },
  record(texts('qrCode', 'qrAmount', 'newAppointedDate')),
)
