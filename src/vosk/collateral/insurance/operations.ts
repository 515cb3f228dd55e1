import { maybe, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

/** What the credit life insurance covers, in words and as a document. */
export const inquiryVOSKCollateralLifeInsuranceDetail = query(
  'inquiryVOSKCollateralLifeInsuranceDetail',
  { productType: text },
  record({
    ...texts('name', 'description', 'remark'),
    photo: maybe(record(texts('mimeType', 'data'))),
    contents: maybe(record({ file: maybe(record(texts('data'))) })),
  }),
)
