/*
 * Declares the mutation that validates a customer's entry: four nullable ids go out, a request id
 * and the NDID details come back.
 */
import { mutation, record, text, textOrNull } from '../../api/operation'
import { ndidInfo } from '../../statement/identity/identity'

export const validateTessavoPublicidp = {
  ...mutation(
    'validateTessavoPublicidp',
    {
      productId: textOrNull,
      requestId: textOrNull,
      entryFromChannelId: textOrNull,
      entryFromProductId: textOrNull,
    },
    record({ requestId: text, commonNdidInfo: ndidInfo }),
  ),
  keeps: false,
}
