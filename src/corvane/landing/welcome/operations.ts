import { query, text } from '../../../api/operation'

/** Tells the bank that the customer has been welcomed. */
export const patchProfile = query('patchProfile', { prodPackageId: text })
