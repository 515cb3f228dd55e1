import { flag, integer, list, maybe, query, record, text } from '../../../api/operation'

export const inquiryVOSKProductList = query(
  'inquiryVOSKProductList',
  {},
  maybe(
    record({
      tiles: maybe(
        list(
          record({
            flowType: maybe(text),
            productType: maybe(text),
            name: maybe(text),
            description: maybe(text),
            creditLimit: maybe(text),
            enabled: maybe(flag),
            sortSequence: maybe(integer),
            photo: maybe(record({ mimeType: maybe(text), data: maybe(text) })),
            nextPageCode: maybe(integer),
            isReferral: maybe(text),
            borrowerType: maybe(text),
            applicationId: maybe(text),
            leadsAppId: maybe(text),
          }),
        ),
      ),
      remark: maybe(text),
    }),
  ),
)
