import {
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'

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
