import type * as v from 'valibot'
import { maybe, number, record, text } from '../../../api/operation'

const optional = maybe(text)

/** An address in the bank's own parts. */
export const address = record({
  numberLocal: optional,
  villageLocal: optional,
  floorLocal: optional,
  unitLocal: optional,
  mooLocal: optional,
  trokLocal: optional,
  alleyLocal: optional,
  roadLocal: optional,
  subdistrictLocal: optional,
  districtLocal: optional,
  provinceLocal: optional,
  stateLocal: optional,
  zipCode: optional,
  countryCode: optional,
})

export type Address = Partial<v.InferOutput<typeof address>>

/** What the customer earns in a month, in baht. */
export const incomeSources = record({
  salary: maybe(number),
  business: maybe(number),
  freelance: maybe(number),
})

export type IncomeSources = Partial<v.InferOutput<typeof incomeSources>>

/** What the customer does for a living, with what the bank makes of it. */
export const occupation = record({
  occupationCode: optional,
  occupationCodeDescription: optional,
  occupationIsicCode: optional,
  occupationIsicCodeDescription: optional,
  occupationSubTypeReq: optional,
  occupationSubtypeCode: optional,
  occupationSubtypeCodeDescription: optional,
  occupationSubtypeDetailReq: optional,
  occupationDescription: optional,
  companyName: optional,
  countrySourceOfIncome: optional,
  countryDescriptionSourceOfIncome: optional,
  occupationRDTCode: optional,
  occupationRDTDescription: optional,
  employmentStatusFlag: optional,
  employmentCharacteristicFlag: optional,
  employmentDefaultCode: optional,
  employmentStatusCode: optional,
  employmentStatusDescription: optional,
  employmentCharacteristicReq: optional,
  employmentCharacteristicCode: optional,
  employmentCharacteristicDescription: optional,
})
