import type { DataOf } from '../../api/operation'
import { numberOf, readAmount } from '../parts/readAmount'
import type { inquiryMortgageProjectAppraisalMasters } from './operations'

/** What the bank has made of a plot, or of one kind of house on it. */
export type Appraisal = NonNullable<
  NonNullable<DataOf<typeof inquiryMortgageProjectAppraisalMasters.data>>['masterDataList']
>[number]

/** The kind of home that is measured in square metres; the others are by their land, in square wah. */
export const flat = '10'

/** On which the bank reckons with a flat when nobody has told its floor. */
export const usualFloor = '17'

export function areaOf(appraisal: Appraisal | undefined, constructionCode: string | undefined) {
  const { areaTotalingSqMeter, areaTotalingSqWah } = appraisal ?? {}
  return readAmount(constructionCode === flat ? areaTotalingSqMeter : areaTotalingSqWah)
}

/** The price that the bank counts with: the appraised one, or what follows from it for another area. */
export function priceFor(
  appraisal: Appraisal,
  constructionCode: string | undefined,
  areaText: string | undefined,
) {
  const { appraisalPrice, salePricepermeter } = appraisal
  const appraised = Number(areaOf(appraisal, constructionCode))
  const area = Number(areaText)
  const price = numberOf(appraisalPrice)
  if (area === appraised) return appraisalPrice
  const changed =
    constructionCode === flat
      ? appraised && (price / appraised) * area
      : price + (area - appraised) * numberOf(salePricepermeter)
  return changed > 0 ? String(Math.round(changed)) : appraisalPrice
}
