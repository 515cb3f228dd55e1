import type * as v from 'valibot'
import { maybe, number, record, text, textOrNull } from '../api/operation'

/** A bank that can supply statements, as the statement services tell of it. */
export const bank = record({
  nodeId: text,
  availableServiceId: text,
  companyCode: text,
  asAbbrevName: text,
  asAbbrevNameTh: text,
  asAbbrevNameEn: text,
  asName: text,
  asNameTh: text,
  asNameEn: text,
  asLogoPath: maybe(text),
  minFee: maybe(number),
  maxFee: maybe(number),
  urlInfo: maybe(text),
  downtimeFrom: maybe(text),
  downtimeTo: maybe(text),
})

/** A bank that is asked for its statements. */
export const requestedBank = record({
  nodeId: text,
  serviceId: text,
  companyCode: text,
  asAbbrevNameTh: text,
  asAbbrevNameEn: text,
  asNameTh: text,
  asNameEn: text,
  asLogoPath: textOrNull,
  status: text,
})

export type Bank = v.InferOutput<typeof bank> & {
  additionalRemarkIconPath?: string
  additionalRemarkText?: string
}

export interface BankList {
  availableAs?: Bank[]
  notAvailableAs?: Bank[]
  /** How many may be chosen. */
  maxNoOfAS: number
}
