import * as v from 'valibot'
import {
  always,
  flag,
  list,
  maybe,
  mutation,
  numeric,
  once,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'
import { labelList } from '../parts/labels'
import { configuration, enclosed, texts } from '../parts/schemas'

// Who borrows too

/** What the form for a person calls its fields. */
export const inquiryLabel = query(
  'inquiryLabel',
  { group: always('CO_BORROWER'), productType: text },
  record({ labelList }),
)

export const postCoborrower = once(
  mutation('postCoborrower', {
    productType: text,
    applicationId: text,
    coborrowerId: text,
    title: text,
    firstName: text,
    lastName: text,
    birthdate: text,
    mobileNo: text,
    cid: text,
    relationship: text,
    /** "Y" for somebody in the place of one who declined. */
    changeFlag: text,
  }),
  ({ applicationId, cid }) => [applicationId, cid],
  // Whoever opens the page anew adds the same person under another number.
  (person) => ({ ...person, coborrowerId: '' }),
)

export const inquiryPDFContent = query(
  'inquiryPDFContent',
  { productType: text, contentType: text },
  enclosed,
)

// The invitation

/** Asked by one of the two numbers. */
export const inquiryCoBorrowerAcceptance = query(
  'inquiryCoBorrowerAcceptance',
  { applicationId: textOrNull, leadsAppId: textOrNull },
  record({
    labelList,
    voskCommonConfiguration: maybe(list(configuration)),
    ...texts('applicationId', 'productType', 'mainBorrowerFullName', 'relationshipName'),
    loanTypeName: maybe(text),
    // What is no number costs its row, not the invitation.
    collateralPrice: v.fallback(maybe(numeric), undefined),
    collateralOwnershipList: maybe(list(record(texts('title', 'firstName', 'lastName')))),
  }),
)

export const postCoBorrowerAcceptance = once(
  mutation(
    'postCoBorrowerAcceptance',
    { applicationId: text, productType: text, acceptanceStatus: text },
    maybe(record({ dueDate: maybe(text) })),
  ),
  ({ applicationId }) => applicationId,
)

/** What the bank says about an answer. */
export const inquiryCommonConfiguration = query(
  'inquiryCommonConfiguration',
  { groupName: text, keyName: text, productType: text },
  maybe(list(configuration)),
)

export const inquiryNoneWkrCoborrower = query(
  'inquiryNoneWkrCoborrower',
  // The words are the same for every product.
  { productType: always('') },
  configuration,
)

// After a decline

export const inquiryChangeCoborrowerFromRejected = query(
  'inquiryChangeCoborrowerFromRejected',
  { leadsAppId: text },
  record({
    changedCoborrowerFlag: maybe(flag),
    ...texts('coborrowerPendingFlag', 'productType'),
  }),
)

export const postContinueFromCoBorrowerRejected = once(
  mutation(
    'postContinueFromCoBorrowerRejected',
    { leadsAppId: text },
    maybe(record({ ...texts('applicationId', 'loanStatus'), coBorrowerIsNTB: maybe(flag) })),
  ),
)
