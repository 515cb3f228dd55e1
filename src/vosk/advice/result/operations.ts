import { list, maybe, query, record, text } from '../../../api/operation'
import { content, texts } from '../../parts/schemas'

/** What the bank has decided for now. */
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
