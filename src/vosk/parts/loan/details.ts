import * as v from 'valibot'
import { integer, list, maybe, query, record, text, textOrNull } from '../../../api/operation'
import { numberOf } from '../readAmount'
import { texts } from '../schemas'

/** A value of any kind as a text, with lists and records as JSON. */
const anything = v.pipe(
  v.unknown(),
  v.transform((value) => (typeof value === 'string' ? value : JSON.stringify(value ?? undefined))),
)

/** What a loan is, line by line. */
const detail = record({
  // One that can't be read costs its place and not the page.
  sortSequence: v.fallback(maybe(v.union([v.number(), text])), undefined),
  ...texts('section', 'key', 'label', 'labelPlaceholder', 'remark'),
  value: v.optional(anything),
})

/** Whether the bank says how much a loan comes to. Nobody signs one without its sum. */
export const tellsLoan = (details: readonly Detail[] = []) =>
  details.some(({ section, key, value }) => {
    return section === 'LOAN_INFO' && key === 'APPROVE_AMOUNT' && value
  })

/** Those of a loan that the customer signs. */
export const loanDetails = v.pipe(
  list(detail),
  v.check((details) => tellsLoan(details)),
)

/** Those of a loan that is there to be read. */
export const knownDetails = v.pipe(list(detail), v.nonEmpty())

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

interface Offers {
  minimumCreditLimit?: string | undefined
  maximumCreditLimit?: string | undefined
  sliderInterval?: string | number | undefined
}

/** Between which amounts the customer chooses, and in what steps, for a slider. */
export function limitsOf(offers: Offers | undefined) {
  const min = numberOf(offers?.minimumCreditLimit)
  const step = numberOf(String(offers?.sliderInterval))
  return { min, max: numberOf(offers?.maximumCreditLimit) || min, step: step > 0 ? step : 1 }
}

/** An amount as the bank reads it: 2500000 as "2500000.0". */
export function decimalText(amount: number) {
  return Number.isInteger(amount) ? `${amount}.0` : String(amount)
}
