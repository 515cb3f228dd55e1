import { flag, integer, mutation, query, record, text, textOrNull } from '../../api/operation'

const request = { requestId: text }

export const initiateTessavoRequest = query(
  'initiateTessavoRequest',
  { ...request, specificReferenceId: textOrNull },
  record({ referenceId: text, isNdidExist: flag, identityWording: text }),
)

export const ndidStatusChecking = query(
  'ndidStatusChecking',
  request,
  record({ isNdidExist: flag }),
)

export const submitTessavoRequest = mutation(
  'submitTessavoRequest',
  request,
  record({ refreshRateInSec: integer, refreshMaxLimit: integer }),
)

export const cancelTessavoRequest = mutation('cancelTessavoRequest', request)

/** Reports that the customer has proved who they are. */
export const tessavoSubmitResponse = mutation('tessavoSubmitResponse', request)
