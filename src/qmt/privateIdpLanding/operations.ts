/*
 * Declares the two calls of the private landing: one fetches the shared introduction fields plus
 * the last request and the way back, the other validates the customer.
 */
import { maybe, mutation, query, record, text, textOrNull } from '../../api/operation'
import { introduction } from '../../statement/introduction/introduction'

/** Where the customer's request stands, and the introduction for a new one. */
export const getTessavoLanding = query(
  'getTessavoLanding',
  {
    requestId: textOrNull,
    productId: textOrNull,
    entryFromChannelId: textOrNull,
    entryFromProductId: textOrNull,
  },
  record({ ...introduction.entries, lastRequestId: maybe(text), entryPointDeeplink: text }),
)

/**
 * keeps comes after the spread so that false wins over whatever the mutation itself sets. A
 * success without requestId doesn't fit the reply and is treated as a failure.
 */
export const validateTessavoPrivateIdp = {
  ...mutation(
    'validateTessavoPrivateIdp',
    {
      requestId: textOrNull,
      productId: textOrNull,
      entryFromChannelId: textOrNull,
      entryFromProductId: textOrNull,
    },
    record({ requestId: text, status: maybe(text), ndidStatus: maybe(text) }),
  ),
  keeps: false,
}
