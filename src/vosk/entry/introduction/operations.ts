import { maybe, query, record, text } from '../../../api/operation'

export const inquiryVOSKProductIntroduction = query(
  'inquiryVOSKProductIntroduction',
  { productType: text },
  record({
    keyVersion: maybe(text),
    privacyShortMsg: maybe(text),
    name: maybe(text),
    description: maybe(text),
    introductionDetail: maybe(text),
    qualification: maybe(text),
    photo: maybe(record({ mimeType: maybe(text), data: maybe(text) })),
  }),
)
