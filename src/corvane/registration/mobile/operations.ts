import { flag, list, mutation, query, record, text } from '../../../api/operation'

export const mobileNumbers = list(record({ mobileNumber: text, isCvnMobileNumber: flag }))

/** The numbers that may get a password. */
export const getMobileNumberList = query(
  'getMobileNumberList',
  { prodPackageId: text },
  record({ mobileNumberList: mobileNumbers, isMatchedCvnSingleMobile: flag }),
)

export const updateCustomerMobileNumber = mutation('updateCustomerMobileNumber', {
  prodPackageId: text,
  mobileNumber: text,
})
