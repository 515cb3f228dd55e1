/*
 * Describes the query behind the landing: it takes no input, and the whole reply, its tiles or the
 * version may be missing.
 */
import { integer, list, maybe, query, record } from '../../../api/operation'
import { feature, texts } from '../../parts/schemas'

export const inquiryFeatureList = query(
  'inquiryFeatureList',
  {},
  maybe(
    record({
      ...texts('firstname', 'profilePhotoPath', 'liveChatToggleFlag'),
      features: maybe(list(feature)),
      ...texts('keyVersion', 'privacyShortMsg'),
      voskCurrentMinVersion: maybe(integer),
    }),
  ),
)
