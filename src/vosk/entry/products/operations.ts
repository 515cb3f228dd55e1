/*
 * Declares the query for the products on offer, which needs no input. The reply, its tiles and a
 * product's sortSequence may be absent, so readers must cope with a missing list and unnumbered
 * products.
 */
import { flag, integer, list, maybe, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

export const inquiryVOSKProductList = query(
  'inquiryVOSKProductList',
  {},
  maybe(
    record({
      tiles: maybe(
        list(
          record({
            ...texts('flowType', 'productType', 'name', 'description', 'creditLimit'),
            enabled: maybe(flag),
            sortSequence: maybe(integer),
            photo: maybe(record(texts('mimeType', 'data'))),
            nextPageCode: maybe(integer),
            ...texts('isReferral', 'borrowerType', 'applicationId', 'leadsAppId'),
          }),
        ),
      ),
      remark: maybe(text),
    }),
  ),
)
