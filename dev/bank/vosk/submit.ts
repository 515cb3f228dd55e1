import type { Addressee } from '../story'
import { usualData } from './fromFiles'
import { inquiryOtpGenerate } from './operations'

/** The bank sends a password to the customer's phone, and takes the application for no other. */
export function confirmByPassword(borrowerType = 'M') {
  const password = '246813'
  return {
    inquiryOtpGenerate: (call: number, _args: object, customer: Addressee) => {
      customer.message(`รหัส OTP ${password} (อ้างอิง KBXQ${call})`)
      return { data: { ...usualData(inquiryOtpGenerate), reference: `KBXQ${call}` } }
    },
    postOtpValidate: (_call: number, { otp }: { otp: string }) =>
      otp === password
        ? { data: { submitResult: 'SUBMIT_COMPLETE', borrowerType } }
        : { code: 1032 },
  }
}
