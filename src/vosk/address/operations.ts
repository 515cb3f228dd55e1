import { list, maybe, query, record, text } from '../../api/operation'
import { texts } from '../parts/schemas'

export const inquiryProvince = query(
  'inquiryProvince',
  {},
  record({ province: list(record(texts('provinceCode', 'provinceName'))) }),
)

/** The places that lie in the named ones, if there are any. An empty name is any. */
export const inquiryAddress = query(
  'inquiryAddress',
  { district: text, postalCode: text, province: text, subDistrict: text },
  maybe(
    record({
      address: maybe(list(record(texts('subdistrict', 'district', 'province', 'postalCode')))),
    }),
  ),
)
