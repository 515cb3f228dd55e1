import * as v from 'valibot'
import {
  always,
  flag,
  integer,
  list,
  maybe,
  mutation,
  number,
  query,
  record,
  text,
  textOrNull,
} from '../../../../api/operation'
import { address, incomeSources } from '../../customer/profile'
import { sections } from '../../sections'

const descriptions = maybe(list(record({ sortSequence: maybe(text), description: maybe(text) })))
const place = maybe(v.omit(address, ['stateLocal', 'countryCode']))

export const getApplicationReview = query(
  'getApplicationReview',
  { custInfoDraftId: text, productType: always(''), productGroup: text },
  record({
    custInfoDraftId: text,
    headerName: maybe(text),
    buttonName: maybe(text),
    isPreApproveRequired: flag,
    eNcbBottomSheetDetails: descriptions,
    eNcbDetails: descriptions,
    tncDetails: descriptions,
    attentionDetails: descriptions,
    productGroupDetails: maybe(
      list(
        record({
          sortSequence: maybe(text),
          productName: maybe(text),
          productDescriptions: descriptions,
        }),
      ),
    ),
    productDetail: record({
      productGroup: maybe(text),
      productType: maybe(text),
      productShortName: maybe(text),
      productName: maybe(text),
      minCreditLimit: maybe(number),
      maxCreditLimit: maybe(number),
      interestRateMonth: maybe(number),
      interestRateYear: maybe(number),
    }),
    component: sections,
    customerDetail: record({
      titleTh: text,
      firstNameTh: text,
      middleNameTh: maybe(text),
      lastNameTh: text,
      mobileNumber: text,
      email: text,
      workPhoneNumber: maybe(text),
      occupationSubTypeReq: maybe(text),
      occupationSubtypeCode: maybe(text),
      occupationSubtypeCodeDescription: maybe(text),
      occupationSubtypeDetailReq: maybe(text),
      workAddress: place,
      contactAddress: place,
      registeredAddress: place,
      occupation: maybe(
        record({
          occupationCode: maybe(text),
          occupationCodeDescription: maybe(text),
          occupationDescription: maybe(text),
          occupationIsicCode: maybe(text),
          occupationIsicCodeDescription: maybe(text),
        }),
      ),
      companyName: maybe(text),
      countrySourceOfIncome: maybe(text),
      countryDescriptionSourceOfIncome: maybe(text),
      incomeInfo: record({ incomeFlag: maybe(integer), sourceOfIncome: maybe(incomeSources) }),
    }),
  }),
)

/** What the customer has agreed to before. */
export const getTermNCond = query(
  'getTermNCond',
  { custInfoDraftId: text, productType: always(''), productGroup: text, applicationDraftId: text },
  maybe(
    record({
      applicationDraftId: text,
      modelConsent: maybe(record({ isDisplayed: flag, content: maybe(text), flag: maybe(flag) })),
      tnc: maybe(record({ pdfPath: text, flag: maybe(flag) })),
    }),
  ),
)

export const updateApplicationInfoDraft = mutation(
  'updateApplicationInfoDraft',
  {
    applicationDraftId: text,
    applicationInfoDraft: record({
      status: textOrNull,
      repaymentDate: textOrNull,
      repaymentMethod: textOrNull,
      repaymentAccount: textOrNull,
      ncbAcceptFlag: textOrNull,
      ncbReferenceId: textOrNull,
      ncbAcceptedDatetime: textOrNull,
      tncPdfPath: textOrNull,
      tncFlag: text,
      modelConsentFlag: text,
      modelConsentVersion: textOrNull,
      modelConsentScopeKey: textOrNull,
      modelConsentScopeDisplayName: textOrNull,
      modelConsentScopeDisplayVisible: textOrNull,
      salesheetPdfPath: textOrNull,
      submittedDatetime: textOrNull,
    }),
  },
  maybe(record({ applicationDraftId: maybe(text) })),
)
