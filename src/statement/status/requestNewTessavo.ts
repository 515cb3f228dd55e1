import { mutation, text } from '../../api/operation'

/** Opens a new request in the place of one that came to nothing. */
export const requestNewTessavo = mutation('requestNewTessavo', { requestId: text })
