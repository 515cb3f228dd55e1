import { flag, list, maybe, query, record, text, textOrNull } from '../../../../api/operation'

export const getApplicationSummary = query(
  'getApplicationSummary',
  {
    applicationDraftId: text,
    custInfoDraftId: text,
    productType: textOrNull,
    productGroup: text,
  },
  record({
    ncbAcceptFlag: flag,
    customerName: text,
    customerLastName: text,
    title: maybe(text),
    mobileNumber: maybe(text),
    referenceIdNumber: maybe(text),
    dateOfBirth: maybe(text),
    ncbReferenceId: maybe(text),
    acceptedDatetime: maybe(text),
    appliedChannel: maybe(text),
    productName: text,
    productNcbName: text,
    productNameLists: list(text),
    productNcbNameLists: list(text),
    isPreApproveRequired: flag,
  }),
)
