/*
 * Declares the mutation by which the bank validates a request before NDID.
 */
import { maybe, mutation, record, text, textOrNull } from '../../../../api/operation'
import { ndidInfo } from '../../../../statement/identity/identity'

/**
 * An argument that isn't given travels as null. `keeps` stands after the spread, so it wins over a
 * value from `mutation`.
 */
export const validateTessavoPublicidp = {
  ...mutation(
    'validateTessavoPublicidp',
    { productId: textOrNull, requestId: textOrNull, flow: textOrNull },
    record({ requestId: text, commonNdidInfo: maybe(ndidInfo) }),
  ),
  keeps: false,
}
