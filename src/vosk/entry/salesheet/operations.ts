import { maybe, query, record, text } from '../../../api/operation'

export const inquiryVOSKSalesheet = query(
  'inquiryVOSKSalesheet',
  { productType: text },
  maybe(
    record({
      contents: maybe(
        record({
          type: maybe(text),
          version: maybe(text),
          productType: maybe(text),
          file: maybe(record({ mimeType: maybe(text), data: maybe(text) })),
        }),
      ),
    }),
  ),
)
