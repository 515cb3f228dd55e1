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
} from '../../../../api/operation'
import { bank, requestedBank } from '../../../../statement/bank'

/** The banks that can supply statements. */
export const getTessavoASList = query(
  'getTessavoASList',
  {
    productId: text,
    wkrBankToggle: always('N'),
    industryValue: always('001'),
    serviceType: always('SERVICE_ID_6_MONTHS'),
  },
  record({
    availableAs: maybe(list(bank)),
    notAvailableAs: maybe(list(bank)),
    maxNoOfAS: integer,
  }),
)

export const updateTessavoRequest = mutation(
  'updateTessavoRequest',
  {
    tessavoRequest: record({
      requestId: text,
      noOfRequestedAs: integer,
      qmtTncAcceptFlag: flag,
      requestDetail: list(requestedBank),
    }),
  },
  maybe(record({ requestId: text })),
)
