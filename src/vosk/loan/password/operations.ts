import { mutation, once, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

/** Has a password sent to the customer's phone. */
export const inquiryOtpGenerate = query(
  'inquiryOtpGenerate',
  { applicationId: text },
  record({
    ...texts('applicationId', 'duration', 'tokenUUID', 'reference', 'mobileNo', 'otpKey'),
    ...texts('returnOTPToClient', 'deliverySearchKey', 'issueDateTime', 'issueTimeMilis'),
    ...texts('expireDateTime', 'expiredTimeMilis'),
  }),
)

/** Submits the application, if the password is right. */
export const postOtpValidate = once(
  mutation(
    'postOtpValidate',
    { applicationId: text, ncbAcceptedFlag: text, otp: text, tokenUUID: text, otpKey: text },
    record(texts('submitResult', 'borrowerType')),
  ),
  ({ applicationId }) => applicationId,
  ({ ncbAcceptedFlag }) => ncbAcceptedFlag,
)
