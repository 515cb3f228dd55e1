import { nullish } from 'valibot'
import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  once,
  query,
  record,
  text,
  textOrNull,
} from '../../../api/operation'

export const sendMobileOtp = mutation(
  'sendMobileOtp',
  { custInfoDraftId: textOrNull, mobileNo: textOrNull, otpTemplate: textOrNull, productType: text },
  record({ otpKey: text, tokenUUID: text, reference: text, mobileNo: text }),
)

/** What a password confirms. */
export const confirmationInfo = record({
  flow: text,
  applicationDraftId: textOrNull,
  custInfoDraftId: textOrNull,
  productType: textOrNull,
  ncbAcceptFlag: nullish(flag, null),
  deviceId: text,
  creditLimitAccount: textOrNull,
  repaymentDate: nullish(integer, null),
  repaymentMethod: textOrNull,
  repaymentAccount: textOrNull,
  returnType: textOrNull,
  productId: textOrNull,
  contractAcceptFlag: nullish(flag, null),
  email: textOrNull,
})

const entries = maybe(list(record({ key: maybe(text), value: maybe(text) })))

export const getOtpValidation = once(
  query(
    'getOtpValidation',
    {
      otpValidation: record({
        data: record({ otpKey: text, otpTokenUUID: text, otpValue: text }),
        confirmationInfo,
      }),
    },
    record({
      status: maybe(text),
      applicationId: maybe(text),
      pollingInterval: maybe(text),
      preApplicationId: maybe(text),
      pollingTimes: maybe(text),
      ncbJpeg: maybe(text),
      ncbJpegInfo: maybe(record({ template: entries, data: entries })),
    }),
  ),
  // Another password, or another answer to the same, confirms nothing new.
  ({ otpValidation: { confirmationInfo: info } }) =>
    [info.flow, info.applicationDraftId, info.productId, info.creditLimitAccount].join(' '),
  ({ otpValidation }) => otpValidation.confirmationInfo,
)
