import { flag, integer, list, maybe, number, query, record, text } from '../../../../api/operation'
import { section } from '../../sections'
import { offerLines } from '../offerLines'

/** The offer that the customer has taken, and the contract for it. */
export const getLoanReviewSubmission = query(
  'getLoanReviewSubmission',
  { preApplicationId: text },
  record({
    preApplicationId: text,
    productGroup: text,
    custInfoDraftId: text,
    applicationDraftId: text,
    offerExpiredDateTime: text,
    offerLists: list(
      record({
        productType: text,
        isSelected: flag,
        offerAmount: number,
        minTenor: maybe(integer),
        maxTenor: integer,
        interestRateMonth: number,
        interestRateYear: number,
        productDetails: record({ creditLimitLabel: text, details: offerLines }),
      }),
    ),
    offers: list(record({ productName: text, productImagePath: text })),
    purposeOfLoanCode: maybe(text),
    purposeOfLoanDesc: maybe(text),
    typeOfBusinessCode: maybe(text),
    typeOfBusinessDesc: maybe(text),
    component: maybe(list(record({ ...section.entries, sectionSubRemark: maybe(text) }))),
    contractDetails: maybe(list(record({ sortSequence: maybe(text), description: maybe(text) }))),
    headerName: maybe(text),
    buttonName: maybe(text),
  }),
)

/** Signs the contract, or has it confirmed with a password. */
export const regisApplicationValidationV2 = query(
  'regisApplicationValidationV2',
  { applicationDraftId: text, custInfoDraftId: text },
  maybe(
    record({
      applicationId: maybe(text),
      pollingInterval: maybe(text),
      pollingTimes: maybe(text),
    }),
  ),
)
