import { mutation, text } from '../../../api/operation'

export const postAccount = mutation('postAccount', {
  productType: text,
  applicationId: text,
  accountNo: text,
})
