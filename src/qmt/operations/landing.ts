/*
 * Declares two queries and two mutations for the landing steps, giving for each a name, its input
 * fields and the shape of its reply. One pair deals with the private identity provider, the other
 * with the public ones. In both pairs the query brings what introduces the step, and the
 * mutation's reply brings the requestId to go on with. Nothing is sent from here: the declarations
 * are data for whoever makes the call.
 */
import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'

/**
 * Any of these fields may be absent, so a reader has to guard each one. sortSequence is text:
 * compared as text, '10' would come before '2', so sorting needs its number.
 */
const introductionSheet = record({
  sortSequence: maybe(text),
  subHeader: maybe(text),
  sheetCode: maybe(text),
  sheetLabel: maybe(text),
  subDescriptions: maybe(
    list(
      record({
        sortSequence: maybe(text),
        description: maybe(text),
        subDescription: maybe(text),
        subImagePath: maybe(text),
      }),
    ),
  ),
})

/** Where the customer's request stands, and the introduction for a new one. */
export const getTessavoLanding = query(
  'getTessavoLanding',
  {
    requestId: textOrNull,
    productId: textOrNull,
    entryFromChannelId: textOrNull,
    entryFromProductId: textOrNull,
  },
  record({
    requestId: maybe(text),
    lastRequestId: maybe(text),
    entryPointDeeplink: text,
    requestStatus: maybe(text),
    productId: text,
    routingFlow: text,
    enrollmentFlag: text,
    introductionType: maybe(text),
    introImage: maybe(text),
    introHeader: maybe(text),
    introDescription: maybe(list(introductionSheet)),
    requestStatementPeriod: maybe(integer),
    requestStatementFrom: maybe(text),
    requestStatementTo: maybe(text),
  }),
)

/**
 * Of the reply's fields requestId must be there, while status and ndidStatus may be absent; a
 * reader has to decide what their absence means.
 */
export const validateTessavoPrivateIdp = mutation(
  'validateTessavoPrivateIdp',
  {
    requestId: textOrNull,
    productId: textOrNull,
    entryFromChannelId: textOrNull,
    entryFromProductId: textOrNull,
  },
  record({ requestId: text, status: maybe(text), ndidStatus: maybe(text) }),
)

/**
 * One shape for all three public ways. It nests the other way round from introductionSheet: a
 * description stands above its list of subDescriptions.
 */
const idpIntroduction = record({
  introductionType: text,
  introImage: maybe(text),
  introHeader: maybe(text),
  introDescription: maybe(
    list(
      record({
        sortSequence: maybe(text),
        description: maybe(text),
        subDescriptions: maybe(
          list(record({ sortSequence: maybe(text), subDescription: maybe(text) })),
        ),
      }),
    ),
  ),
})

/** The public ways to prove who one is. */
export const getTessavoLandingPublicidp = query(
  'getTessavoLandingPublicidp',
  { productId: textOrNull, requestId: textOrNull },
  record({
    productId: text,
    requestId: maybe(text),
    isDowntime: flag,
    publicDowntimeStart: text,
    publicDowntimeEnd: text,
    publicidp: maybe(idpIntroduction),
    publicidpNdid: maybe(idpIntroduction),
    publicidpBranch: maybe(idpIntroduction),
  }),
)

/**
 * The fields of commonNdidInfo stand in the order in which the public landing's test expects the
 * host to receive them, ahead of transactionId. All of them are required, so a reply that lacks
 * one doesn't match.
 */
export const validateTessavoPublicidp = mutation(
  'validateTessavoPublicidp',
  {
    productId: textOrNull,
    requestId: textOrNull,
    entryFromChannelId: textOrNull,
    entryFromProductId: textOrNull,
  },
  record({
    requestId: text,
    commonNdidInfo: record({
      consentSubType: text,
      channel: text,
      product: text,
      userType: text,
      serviceIdList: list(text),
      termAndConToggle: flag,
      cidToggle: flag,
      verifyFlag: list(text),
      minIal: text,
      minAal: text,
      clearStackToggle: flag,
      callbackDeeplink: text,
      nationalIdScreenRule: text,
      cvnChannelDeeplink: text,
      appId: text,
      ekycMethod: text,
    }),
  }),
)
