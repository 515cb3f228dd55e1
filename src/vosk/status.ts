import { statusBlock } from '../api/status'

/** How the home loan's service tells of success. */
export const voskStatus = statusBlock('header', 'description')
