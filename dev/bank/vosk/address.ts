import type { Answers } from '../story'
import { usualData } from './fromFiles'
import { inquiryAddress } from './operations'

/** The places that lie in the named ones. */
export const findPlaces: Answers<{ inquiryAddress: typeof inquiryAddress }> = {
  inquiryAddress: (_call, { province, district, subDistrict }) => ({
    data: {
      address: usualData(inquiryAddress).address.filter(
        (place: { province: string; district: string; subdistrict: string }) =>
          ['', place.province].includes(province) &&
          ['', place.district].includes(district) &&
          ['', place.subdistrict].includes(subDistrict),
      ),
    },
  }),
}
