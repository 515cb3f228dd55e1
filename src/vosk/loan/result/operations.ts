/*
 * Declares what the result pages ask of the bank: each query has its name, the arguments it takes
 * and the shape its answer must have. The pages pick their wording from `contents` by group and
 * key.
 */
import { list, maybe, query, record, text } from '../../../api/operation'
import { configuration, content, feature, texts } from '../../parts/schemas'

export const inquiryLoanApplySubmit = query(
  'inquiryLoanApplySubmit',
  { applicationId: text, coborrowerFlag: text, submitAdviceFlag: text },
  record({
    ...texts('applicationId', 'ncbRefId', 'submitFlag', 'submitDateTime', 'productType'),
    contents: maybe(list(content)),
  }),
)

export const inquiryLoanApplySubmitCoborrower = query(
  'inquiryLoanApplySubmitCoborrower',
  { applicationId: text },
  record({
    ...texts('applicationId', 'productType', 'ncbFlagCoborrower', 'consentActionDatetime'),
    contents: maybe(list(content)),
  }),
)

export const inquiryLoanSubmitInformation = query(
  'inquiryLoanSubmitInformation',
  { applicationId: text },
  record({
    ...texts('title', 'thaiFirstName', 'thaiLastName', 'productType', 'productNameTh'),
    features: maybe(list(feature)),
  }),
)

/**
 * It takes no arguments, and its answer is a single content rather than a list to search.
 */
export const inquiryLoanApplyReject = query('inquiryLoanApplyReject', {}, content)

/**
 * The common configuration's fields with one more. The period is optional text, which the waiting
 * page turns into a number.
 */
export const inquiryWaitCoborrower = query(
  'inquiryWaitCoborrower',
  { productType: text },
  record({ ...configuration.entries, coBorrowerPeriod: maybe(text) }),
)
