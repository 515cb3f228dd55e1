import { mutation, once, text } from '../../api/operation'

/** Opens a new request in the place of one that came to nothing. */
export const requestNewTessavo = once(
  mutation('requestNewTessavo', { requestId: text }),
  ({ requestId }) => requestId,
)
