import * as v from 'valibot'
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
  textOrNull,
} from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { knownDetails, loanDetails } from '../../parts/loan/details'
import { enclosed, texts } from '../../parts/schemas'

const consent = record({
  ...texts('consentType', 'consentVersion'),
  content: maybe(record(texts('title', 'body', 'metaData'))),
  scopes: maybe(
    list(
      record({
        key: maybe(text),
        display: maybe(record({ name: maybe(text), visible: maybe(flag) })),
      }),
    ),
  ),
})

/** What the bank words for the customer to agree to. Nobody signs terms that they can't read. */
const wordings = v.pipe(
  list(record(texts('contentName', 'contentVersion', 'contentDetail', 'contentValue'))),
  v.check((all) =>
    ['short_loan_tc', 'full_loan_tc'].every(
      (name) => all.find(({ contentName }) => contentName === name)?.contentDetail,
    ),
  ),
)

/** What the customer may borrow, and what they have to agree to. */
export const inquiryLoanInformation = query(
  'inquiryLoanInformation',
  { productType: text, applicationId: text, isReferral: text, consentType: list(text) },
  record({
    labelList,
    offers: maybe(
      record({
        ...texts('minimumCreditLimit', 'maximumCreditLimit', 'defaultCreditLimit'),
        sliderInterval: maybe(integer),
        minimumDuration: maybe(integer),
        maximumDuration: maybe(integer),
        ltvLoanAmount: maybe(text),
      }),
    ),
    ...texts('applicationId', 'needMoreLineType', 'needMoreLineFlag'),
    consent: wordings,
    csent: maybe(record({ consentInfo: maybe(list(consent)) })),
  }),
)

/** What the customer chose and agreed to. */
export const postLoanInformation = once(
  mutation(
    'postLoanInformation',
    {
      applicationId: text,
      productType: text,
      loanAmount: textOrNull,
      duration: textOrNull,
      isReferral: text,
      needMoreLine: textOrNull,
      acceptedEDocFlag: flag,
      tcAccept: text,
      consent: list(record({ key: text, value: text })),
    },
    maybe(record({ coborrowerType: maybe(text) })),
  ),
  ({ applicationId }) => applicationId,
)

/** The loan as a co-borrower sees it. */
export const inquiryLoanInformationCoborrower = query(
  'inquiryLoanInformationCoborrower',
  { productType: text, applicationId: text },
  record({ details: loanDetails, liveChatToggleFlag: maybe(text) }),
)

/** The loan of an application that is on its way. */
export const inquiryLoanInformationDetail = query(
  'inquiryLoanInformationDetail',
  { productType: text, leadsAppId: text },
  record({ details: knownDetails, ...texts('collateralUnitType', 'liveChatToggleFlag') }),
)

export const inquiryLoanEdocument = query('inquiryLoanEdocument', { productType: text }, enclosed)
