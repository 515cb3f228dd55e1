/*
 * Makes the lines of a submitted loan, section by section. Headings and the band are put in
 * directly and not through `below`, so they're in the list even when a section has no lines. Each
 * detail goes through `write`, which takes its text from `textOf` and its look from `lookOf`, and
 * then replaces the line for remarks, interest and groups without a premium.
 */
import { thaiDate } from '../../../text/thaiDate'
import { amountText } from '../amountText'
import { readLines } from '../readRecords'
import type { Detail } from './details'
import { housesOf } from './housesOf'
import { interestOf } from './interestOf'
import {
  counted,
  type Details,
  fireInsurance,
  headingOf,
  type Line,
  lifeInsurance,
  linesOf,
  lookOf,
  namesOf,
} from './lines'

const page = 'loanInfoDetail'

/** The loan of an application that is on its way. */
export function submittedLoan(details: Details): Line[] {
  const heading = (section: string, name: string) =>
    headingOf(details, section, `${page}.${name}SectionHeader`)
  // Insurance is read twice with two lists of keys, so that fire comes before the band and life
  // after it, whatever `sortSequence` says.
  return [
    heading('LOAN_INFO', 'loanInfo'),
    ...linesOf(details, 'LOAN_INFO', write),
    heading('BORROWER_INFO', 'borrower'),
    ...linesOf(details, 'BORROWER_INFO', write),
    heading('COLLATERAL_INFO', 'collateral'),
    ...linesOf(details, 'COLLATERAL_INFO', write),
    ...housesOf(details),
    heading('INSURANCE', 'insurance'),
    ...linesOf(details, 'INSURANCE', write, fireInsurance),
    { as: 'band' },
    ...linesOf(details, 'INSURANCE', write, lifeInsurance),
  ]
}

/**
 * Anchored at both ends, so LIFE_INSURANCE is written as an amount and LIFE_INSURANCE_NAME is not.
 * APPROVE_AMOUNT isn't among them and is shown as the bank wrote it.
 */
const amounts =
  /^(HOUSE_LOAN|MULTI_LOAN|(FIRE|LIFE)_INSURANCE|SURPLUS|ESTIMATED_PRICE|APPRAISAL_PRICE|DOWN_PAYMENT|FIRE_NATURE_TOPUP)$/
const numbers = /^(DURATION|FIRE_SUM_INSURED|(FIRE|LIFE)_TERMS_.+|LIFE_MAXIMUM_COVERAGE)$/

function write(detail: Detail): Line {
  const { section, key = '', label, value } = detail
  // The page keys of the loan's own section are spelled differently from those of the rest:
  // "leftText-DURATION", but "leftTextKey-TYPE".
  const half = section === 'LOAN_INFO' ? 'Text' : 'TextKey'
  const line: Line = {
    label,
    value: textOf(detail),
    look: key === 'DURATION' ? 'strong' : lookOf(detail),
    keys: { label: `left${half}-${key}`, value: `right${half}-${key}` },
  }
  switch (key) {
    case 'REMARK':
      return {
        as: 'remark',
        label,
        value,
        keys: { label: 'topText-REMARK', value: 'bottomText-REMARK' },
      }
    case 'UNDER_CONSTRUCTION_REMARK':
      return { as: 'remark', value, keys: { value: `${page}.underConstruction` } }
    case 'ANNUAL_INTEREST':
      // `amountText` is applied to the amount of each period, so "10800" becomes "10,800.00" in
      // the table.
      return interestOf(
        { ...line, keys: { ...line.keys, line: `${page}.loanInfoDetailPageKey` } },
        page,
        amountText,
      )
  }
  // What heads a group is there without a premium, too.
  return section === 'INSURANCE' && line.look === 'strong' && !value
    ? { ...line, as: 'title' }
    : line
}

function textOf({ key = '', value, remark }: Detail) {
  if (amounts.test(key)) return amountText(value)
  // An empty value is returned as it is; otherwise the remark would stand alone and the line would
  // be kept for it.
  if (numbers.test(key)) return value && counted(value, remark)
  switch (key) {
    case 'SIGNING_DATE':
    case 'OWNERSHIP_SPOUSE_BIRTHDATE':
      // "2024-01-05" reads "05 ม.ค. 2567", with the year of the Thai calendar. When `thaiDate`
      // gives nothing, the bank's own text is shown.
      return thaiDate(value ?? '', 'dd MMM yyyy') ?? value
    case 'LOCATION':
      // The address goes on one line here, while the other pages keep its line breaks.
      return readLines(value).replaceAll('\n', ' ')
    case 'OWNERSHIP':
      return namesOf(value)
    default:
      return value
  }
}
