/*
 * Answers the searches for provinces and places out of one list that is built when the module
 * loads. Known places are grouped under the provinces of the shared list, and a province without
 * any gets a made-up capital. Nothing here changes between calls, so all customers can share the
 * answers.
 */
import { provinces } from '../lists'
import type { Answers } from '../story'
import { usualData } from './fromFiles'
import type * as operations from './operations'
import { inquiryAddress } from './operations'

type Place = Record<'province' | 'district' | 'subdistrict' | 'postalCode', string>

const known: Place[] = usualData(inquiryAddress).address
/** Every province has at least its capital. */
const places = provinces.flatMap(({ provinceNameTh: province }) => {
  const within = known.filter((place) => place.province === province)
  const capital = { district: `เมือง${province}`, subdistrict: 'ในเมือง', postalCode: '90000' }
  // The capital is made up only for a province without known places; the others keep just what the
  // file has.
  return within.length ? within : [{ province, ...capital }]
})

/** The provinces, and the places that lie in the named ones. */
export const findPlaces: Answers<typeof operations> = {
  inquiryProvince: () => ({
    data: {
      province: provinces.map(({ provinceCode, provinceNameTh: provinceName }) => {
        return { provinceCode, provinceName }
      }),
    },
  }),
  // An empty string leaves its level open, so three empty strings bring the whole list, and a
  // province alone brings all its places.
  inquiryAddress: (_call, { province, district, subDistrict }) => ({
    data: {
      address: places.filter(
        (place) =>
          ['', place.province].includes(province) &&
          ['', place.district].includes(district) &&
          ['', place.subdistrict].includes(subDistrict),
      ),
    },
  }),
}
