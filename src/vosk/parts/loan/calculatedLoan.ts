/*
 * Turns a calculation into one flat list of lines, for the chosen loan and for the smaller one.
 * Both first call `reader`, which fixes the details, the prefix of the page keys and the unit, and
 * then ask the function it returns for one section after another. A section without lines comes
 * back as an empty list, heading included, so the results can simply be spread in the order of the
 * page.
 */
import { entryOf } from '../../../text/entryOf'
import { readLines } from '../readRecords'
import type { Detail } from './details'
import { housesOf } from './housesOf'
import { interestOf } from './interestOf'
import {
  below,
  counted,
  type Details,
  fireInsurance,
  headingOf,
  type Line,
  lifeInsurance,
  linesOf,
  lookOf,
  namesOf,
  othersInsured,
} from './lines'

interface Calculation {
  details?: Details
  /** How the size of a home is counted. */
  collateralUnitType?: string
}

/** What is told of the home. Of a new one there's more to tell. */
const home =
  'TYPE DEVELOPER PROJECT_NAME TITLE_DEED AREA_SIZE LOCATION ESTIMATED_PRICE OWNERSHIP OWNERSHIP_NAME OWNERSHIP_CID OWNERSHIP_SPOUSE_NAME OWNERSHIP_SPOUSE_BIRTHDATE'
/**
 * The keys stand in one string with a single space between them, because `linesOf` splits it
 * there. Their order here has no effect, as lines are sorted by `sortSequence`.
 */
const homes = {
  VLEQ: home,
  NEW_HOME: `${home} PARCEL HOUSE_PLAN DOWN_PAYMENT APPRAISAL_PRICE SALES_NAME SALES_MOBILE_NO SIGNING_DATE OWNERSHIP_HOUSE_NO`,
}

/** The loan that is being chosen. A co-borrower doesn't read of the other borrowers, nor of the home. */
export function chosenLoan(calculation: Calculation, together = false) {
  const { details, collateralUnitType: unit = '' } = calculation
  // The unit follows the label directly: "Name" and "(sq m)" give "Name(sq m)". The smaller loan
  // puts a space before it.
  const section = reader(details, 'LoanInfoPageKey', unit)
  // Keys are compared whole, so what isn't listed isn't shown: SURPLUS_LIMIT is a line of this
  // page and SURPLUS is not.
  const loan = `APPROVE_AMOUNT HOUSE_LOAN MULTI_LOAN FIRE_INSURANCE LIFE_INSURANCE LIFE_INSURANCE_NAME ${othersInsured} DURATION ANNUAL_INTEREST REMARK SURPLUS_LIMIT`
  const borrowers = 'MAIN_BORROWER CO_BORROWER'
  return [
    ...section('LOAN_INFO', loan, 'loanInfo', 'loanInformation'),
    ...(together ? [] : section('BORROWER_INFO', borrowers, 'borrrowerInfo', 'borrowerInfo')),
    ...(together ? [] : section('COLLATERAL_INFO', homes.NEW_HOME, 'collateralInfo')),
    ...housesOf(details, together),
    ...section('INSURANCE', `${fireInsurance} ${lifeInsurance}`, 'insurance'),
  ]
}

/** The smaller loan that the bank has advised. */
export function smallerLoan(calculation: Calculation, productType: string) {
  const { details, collateralUnitType: unit = '' } = calculation
  const section = reader(details, 'VOSKPreautoDecreaseAmountDetailPageKey', ` ${unit}`)
  const loan =
    'APPROVE_AMOUNT HOUSE_LOAN FIRE_INSURANCE LIFE_INSURANCE DURATION SURPLUS ANNUAL_INTEREST REMARK'
  // `lifeInsurance` isn't used here because it also holds the names of the insured and the
  // co-borrowers' lines.
  const insurance = `${fireInsurance} LIFE_INSURANCE LIFE_TERMS_INSURANCE LIFE_MAXIMUM_COVERAGE`
  return [
    ...section('LOAN_INFO', loan, 'loanInfo'),
    ...section('COLLATERAL_INFO', entryOf(homes, productType) ?? '', 'collateralInfo'),
    ...(productType === 'NEW_HOME' ? housesOf(details) : []),
    ...section('INSURANCE', insurance, 'insurance'),
  ]
}

/** Reads the calculation section by section, for one page with keys of its own. */
function reader(details: Details, page: string, unit: string) {
  // `heading` differs from `name` only where the page key of the heading has another stem than
  // those of the rows: "loanInformation" above rows of "loanInfo".
  return (section: string, shown: string, name: string, heading = name) => {
    const write = (detail: Detail): Line => {
      const { key = '', label, value, remark } = detail
      const keys = {
        line: `${page}.${name}_${key}`,
        label: `${page}.${name}Title_${key}`,
        value: `${page}.${name}Description_${key}`,
      }
      // The plain row, which most cases below copy and change in one place.
      const line: Line = { label, value, look: lookOf(detail), keys }
      switch (key) {
        case 'REMARK':
          return { as: 'remark', label, value, keys: { value: keys.line } }
        case 'UNDER_CONSTRUCTION_REMARK':
          return { as: 'remark', value, keys: { value: keys.line } }
        case 'ANNUAL_INTEREST':
          // A list of periods becomes a table; a few words such as "MRR" leave the line as it is.
          return interestOf(line, page)
        case 'AREA_SIZE':
          return { ...line, label: `${label ?? ''}${unit}` }
        case 'LOCATION':
          return { ...line, value: readLines(value) }
        case 'OWNERSHIP':
          return { ...line, value: namesOf(value) }
      }
      // The check for an empty value is needed because Number('') is 0 and so finite. Without it
      // an empty duration would read as the bare unit, "years", and `linesOf` would keep the line.
      const counts = /^DURATION$|_TERMS_/.test(key) && value && Number.isFinite(Number(value))
      return counts ? { ...line, value: counted(value, remark) } : line
    }
    return below(
      headingOf(details, section, `${page}.${heading}SectionTitle`),
      linesOf(details, section, write, shown),
    )
  }
}
