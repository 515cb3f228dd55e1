import type * as v from 'valibot'
import {
  always,
  flag,
  integer,
  list,
  maybe,
  number,
  record,
  text,
  textOrNull,
} from '../api/operation'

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

/** What the statement services want to know to tell the banks. */
export const bankListArguments = {
  productId: textOrNull,
  wkrBankToggle: always('N'),
  industryValue: always('001'),
  serviceType: always('SERVICE_ID_6_MONTHS'),
}

export const bankList = record({
  availableAs: maybe(list(bank)),
  notAvailableAs: maybe(list(bank)),
  maxNoOfAS: integer,
})

/** Names the banks that are asked for their statements. */
export const choiceArguments = {
  tessavoRequest: record({
    requestId: text,
    noOfRequestedAs: integer,
    requestDetail: list(
      record({
        nodeId: text,
        serviceId: text,
        companyCode: text,
        asAbbrevNameTh: text,
        asAbbrevNameEn: text,
        asNameTh: text,
        asNameEn: text,
        asLogoPath: textOrNull,
        status: text,
      }),
    ),
    qmtTncAcceptFlag: flag,
  }),
}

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
