import { integer, list, maybe, query, record, text } from '../../../api/operation'

export const inquiryFeatureList = query(
  'inquiryFeatureList',
  {},
  record({
    firstname: maybe(text),
    profilePhotoPath: maybe(text),
    liveChatToggleFlag: maybe(text),
    features: maybe(
      list(
        record({
          header: maybe(text),
          description: maybe(text),
          remark: maybe(text),
          productType: maybe(text),
          channel: maybe(text),
          groupProductKey: maybe(text),
          sortSequence: maybe(text),
          photo: maybe(
            record({
              id: maybe(text),
              type: maybe(text),
              mimeType: maybe(text),
              filename: maybe(text),
              data: maybe(text),
            }),
          ),
        }),
      ),
    ),
    keyVersion: maybe(text),
    privacyShortMsg: maybe(text),
    voskCurrentMinVersion: maybe(integer),
  }),
)
