import * as v from 'valibot'
import { integer, list, maybe, query, record, text, textOrNull } from '../../../api/operation'
import { texts } from '../schemas'

/** One that can't be read costs its row and not the page. */
const odd = <S extends v.GenericSchema>(schema: S) => v.fallback(maybe(schema), undefined)

/** What a loan is, line by line. */
const detail = record({
  sortSequence: odd(v.union([v.number(), text])),
  ...texts('section', 'key', 'label', 'labelPlaceholder', 'remark'),
  value: odd(text),
})

export const loanDetails = maybe(list(detail))

export type Detail = v.InferOutput<typeof detail>

/** What a loan of an amount and a duration costs. */
export const inquiryLoanCalculation = query(
  'inquiryLoanCalculation',
  {
    applicationId: text,
    productType: text,
    duration: integer,
    loanAmount: v.number(),
    isReferral: textOrNull,
    /** "Y" for an amount that the bank has advised to lower. */
    decreaseAmountFlag: textOrNull,
    adviceAmount: textOrNull,
  },
  record({ details: loanDetails, collateralUnitType: maybe(text) }),
)

/** An amount as the bank reads it: 2500000 as "2500000.0". */
export function decimalText(amount: number) {
  return Number.isInteger(amount) ? `${amount}.0` : String(amount)
}
