import {
  always,
  flag,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'
import { bank, requestedBank } from '../../statement/bank'

const availableBank = record({
  ...bank.entries,
  additionalRemarkIconPath: maybe(text),
  additionalRemarkText: maybe(text),
})

/** The banks that can supply statements. */
export const getTessavoASList = query(
  'getTessavoASList',
  {
    productId: textOrNull,
    wkrBankToggle: always('N'),
    industryValue: always('001'),
    serviceType: always('SERVICE_ID_6_MONTHS'),
  },
  record({
    availableAs: maybe(list(availableBank)),
    notAvailableAs: maybe(list(bank)),
    maxNoOfAS: integer,
  }),
)

export const submitASSelectedList = mutation(
  'submitASSelectedList',
  {
    tessavoRequest: record({
      requestId: text,
      noOfRequestedAs: integer,
      requestDetail: list(requestedBank),
      qmtTncAcceptFlag: flag,
    }),
  },
  maybe(record({ requestId: text })),
)
