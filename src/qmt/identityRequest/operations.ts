import { flag, integer, mutation, once, query, record, text, textOrNull } from '../../api/operation'

const request = { requestId: text }
const named = ({ requestId }: { requestId: string }) => requestId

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

export const submitTessavoRequest = once(
  mutation(
    'submitTessavoRequest',
    request,
    record({ refreshRateInSec: integer, refreshMaxLimit: integer }),
  ),
  named,
)

export const cancelTessavoRequest = once(mutation('cancelTessavoRequest', request), named)

/** Reports that the customer has proved who they are. */
export const tessavoSubmitResponse = once(mutation('tessavoSubmitResponse', request), named)
