import { flag, list, maybe, number, query, record, text, textOrNull } from '../../../api/operation'

/** One bill; without a number the latest one. */
export const getLoanBillData = query(
  'getLoanBillData',
  { LoanBill: record({ billNo: text, prodPackageId: text, billQueryMethod: textOrNull }) },
  record({
    billDetail: record({
      billNo: maybe(text),
      billDate: maybe(text),
      dueDate: maybe(text),
      billTotalAmt: maybe(number),
      billAmt: maybe(number),
      totalOverdueAmt: maybe(number),
      oughtOverdueAmt: maybe(number),
      oughtFee: maybe(number),
      oughtPenaltyInst: maybe(number),
      lastPeriodPaidAmount: maybe(number),
      settlInd: maybe(flag),
      oughtPeriodAmt: maybe(number),
      historyTotalBillAmt: maybe(number),
      /** What is due of each draw-down. One that coins paid in part has a line for each part. */
      llist01: maybe(
        list(
          record({
            mainInstallmentNo: maybe(text),
            loanCreationDate: maybe(text),
            drawdownAmt: maybe(number),
            monthInstRate: maybe(number),
            totPeriods: number,
            outstandingPeriodAmt: number,
            oughtTotal: number,
            oughtPrcp: maybe(number),
            oughtInst: number,
            coinLoanIndicator: flag,
            oughtPeriodAmt: number,
            numberOfInstallment: number,
            billerName: maybe(text),
            trxnFlag: maybe(text),
          }),
        ),
      ),
    }),
    content: maybe(list(record({ sectionCode: text, labelCode: text, label: text }))),
    toggle: maybe(record({ enableRepayment: flag })),
  }),
)
