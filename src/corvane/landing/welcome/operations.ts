import { mutation, text } from '../../../api/operation'

/** Tells the bank that the customer has been welcomed. */
export const patchProfile = mutation('patchProfile', { prodPackageId: text })
