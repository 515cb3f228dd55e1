/*
 * Declares the query that checks a deeplink. The link must be given, while the product type and
 * leads id may be null; the reply and its tiles may be absent.
 */
import { flag, integer, maybe, query, record, text, textOrNull } from '../../../api/operation'
import { texts } from '../../parts/schemas'

export const inquiryDeeplinkValidate = query(
  'inquiryDeeplinkValidate',
  { productType: textOrNull, leadsAppId: textOrNull, deeplinkURL: text },
  maybe(
    record({
      tiles: maybe(
        record({
          ...texts('productType', 'flowType'),
          enabled: maybe(flag),
          ...texts('isReferral', 'borrowerType', 'applicationId'),
        }),
      ),
      voskCurrentMinVersion: maybe(integer),
    }),
  ),
)
