import { list, query, record, text } from '../../../../api/operation'

export const getProvinceList = query(
  'getProvinceList',
  {},
  record({
    provinceList: list(record({ provinceCode: text, provinceNameTh: text, provinceNameEn: text })),
  }),
)

/** The districts, subdistricts and postcodes of a province. */
export const getAddressMaster = query(
  'getAddressMaster',
  { province: text },
  record({
    address: list(
      record({
        districtNameTh: text,
        districtNameEn: text,
        subdistrictNameTh: text,
        subdistrictNameEn: text,
        postalCode: text,
      }),
    ),
  }),
)
