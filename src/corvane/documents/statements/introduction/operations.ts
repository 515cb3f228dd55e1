import { maybe, mutation, query, record, text, textOrNull } from '../../../../api/operation'
import { introduction } from '../../../../statement/introduction/introduction'

/** Where the customer's request stands, and the introduction for a new one. */
export const getTessavoLanding = query(
  'getTessavoLanding',
  { requestId: text, productId: text },
  introduction,
)

export const validateTessavoPrivateIdp = {
  ...mutation(
    'validateTessavoPrivateIdp',
    { requestId: textOrNull, productId: text, flow: textOrNull },
    record({ requestId: text, status: maybe(text) }),
  ),
  keeps: false,
}
