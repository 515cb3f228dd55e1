import { flag, integer, maybe, query, record, text, textOrNull } from '../../../api/operation'

export const inquiryDeeplinkValidate = query(
  'inquiryDeeplinkValidate',
  { productType: textOrNull, leadsAppId: textOrNull, deeplinkURL: text },
  maybe(
    record({
      tiles: maybe(
        record({
          productType: maybe(text),
          flowType: maybe(text),
          enabled: maybe(flag),
          isReferral: maybe(text),
          borrowerType: maybe(text),
          applicationId: maybe(text),
        }),
      ),
      voskCurrentMinVersion: maybe(integer),
    }),
  ),
)
