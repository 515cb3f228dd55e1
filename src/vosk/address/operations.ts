import { list, maybe, query, record, text } from '../../api/operation'

export const inquiryProvince = query(
  'inquiryProvince',
  {},
  record({ province: list(record({ provinceCode: maybe(text), provinceName: maybe(text) })) }),
)

/** The places that lie in the named ones. An empty name is any. */
export const inquiryAddress = query(
  'inquiryAddress',
  { district: text, postalCode: text, province: text, subDistrict: text },
  record({
    address: list(
      record({
        subdistrict: maybe(text),
        district: maybe(text),
        province: maybe(text),
        postalCode: maybe(text),
      }),
    ),
  }),
)
