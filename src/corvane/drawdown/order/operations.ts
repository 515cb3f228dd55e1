import * as v from 'valibot'
import { always, integer, lenient, number, once, query, record, text } from '../../../api/operation'

/** The one request that moves money. */
export const drawdownConfirmation = once(
  query(
    'drawdownConfirmation',
    {
      drawdownConfirm: record({
        prodPackageId: text,
        ccyCode: always('THB'),
        coinsValue: number,
        loanAmtTotal: number,
        payeeAcctInd: always('E'),
        payeeAcct: text,
        payeeAcctName: text,
        totalPeriods: v.nullish(integer, null),
      }),
    },
    lenient({
      DrawdownConfirmDetail: lenient({
        loanInformation: lenient({ drawdownTrxnSeq: text }),
      }),
    }),
  ),
  // Each order is one of its own, which the customer is asked about before.
  ({ drawdownConfirm }) => JSON.stringify(drawdownConfirm),
)
