import * as v from 'valibot'
import { flag, integer, list, maybe, number, query, record, text } from '../../../api/operation'
import { drawdown } from '../../parts/drawdown'
import { tilesOr } from '../../parts/tilesOr'

const request = { loanSummary: record({ prodPackageId: text, tilesVersion: tilesOr('54') }) }
const toggle = record({ enableRepayment: flag })

export const getLoanSummary = query(
  'getLoanSummaryData',
  request,
  record({
    imagePath: text,
    maxDPD: maybe(text),
    // No page shows it, so none fails by it.
    packAccNo: v.fallback(maybe(text), undefined),
    creditLine: maybe(
      record({
        limitAmt: maybe(number),
        availableBalance: maybe(number),
        usedBalance: maybe(number),
        limitStatus: maybe(text),
        /** What the customer can still draw. */
        limitBalance: maybe(number),
        limitStatusDesc: maybe(text),
        isDisabledAccount: flag,
        frozenStatusDesc: maybe(text),
      }),
    ),
    billInfo: maybe(
      record({
        overdueAmt: maybe(number),
        overdueDay: maybe(integer),
        dueDate: maybe(text),
        isOverdue: maybe(flag),
        outstandingTotal: maybe(number),
        billNo: maybe(text),
      }),
    ),
    drawdowns: maybe(list(drawdown)),
    autoDebit: maybe(
      record({
        isAutoDebit: maybe(flag),
        debitAccount: maybe(text),
        debitAccountName: maybe(text),
        description: maybe(text),
      }),
    ),
    content: maybe(list(record({ sectionCode: text, labelCode: text, label: text }))),
    toggle,
  }),
)

/** The customer's bills, out of the same answer. */
export const getLoanSummaryBills = query(
  'getLoanSummaryData',
  request,
  record({
    imagePath: text,
    bills: maybe(
      list(
        record({
          billNo: maybe(text),
          billTotalAmt: maybe(number),
          billDate: maybe(text),
        }),
      ),
    ),
    toggle,
  }),
)
