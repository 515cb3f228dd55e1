/*
 * Describes the query for a product's introduction, which is asked by product type and whose photo
 * may be missing.
 */
import { maybe, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

export const inquiryVOSKProductIntroduction = query(
  'inquiryVOSKProductIntroduction',
  { productType: text },
  record({
    ...texts('keyVersion', 'privacyShortMsg', 'name', 'description', 'introductionDetail'),
    ...texts('qualification'),
    photo: maybe(record(texts('mimeType', 'data'))),
  }),
)
