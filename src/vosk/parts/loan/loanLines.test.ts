/*
 * Holds the four pages that tell of a loan against each other. `read` gives a page a single detail
 * and returns the lines it makes, without headings and bands. The large table then compares the
 * last of these lines, page by page, and the later tests look at labels, groups of lines and page
 * keys.
 */
import { expect, test } from 'vitest'
import { chosenLoan, smallerLoan } from './calculatedLoan'
import type { Detail } from './details'
import type { Line } from './lines'
import { offeredLoan } from './offeredLoan'
import { submittedLoan } from './submittedLoan'

/**
 * The pages take different arguments, so two of them are wrapped below to fit this one shape.
 */
type Page = (details: Detail[]) => Line[]

const collateralUnitType = '(sq m)'
const chosen: Page = (details) => chosenLoan({ details, collateralUnitType })
const smaller: Page = (details) => smallerLoan({ details, collateralUnitType }, 'NEW_HOME')
/**
 * The expected values in the table and in the test of the unit stand in this order.
 */
const pages = [chosen, smaller, submittedLoan, offeredLoan]

/** What a page makes of one thing that the bank says. */
function read(page: Page, section: string, key: string, value?: string) {
  // Every detail has the remark "years", so a text that ends in it shows that the page puts the
  // remark behind the value.
  const detail = { section, key, label: 'Name', value, remark: 'years' } as Detail
  // The submitted loan has its headings and band even when no detail is shown, so they would hide
  // that a detail was left out.
  return page([detail]).filter(({ as }) => as !== 'heading' && as !== 'band')
}

const day = '2024-01-05'
const place = '["7 Road", "City"]'
/**
 * The second person has only a first name, which must come out as "C" without spaces around it.
 */
const people = '[{ "title": "Mr", "firstName": "A", "lastName": "B" }, { "firstName": "C" }]'
/**
 * An object counts as a list of periods as well, since `periodsOf` looks for either opening
 * bracket. The records are found inside `list`.
 */
const periods = '{ "list": [{ "installmentType": "Year 1", "installmentAmount": "10800" }] }'

// The loan that is chosen, the smaller one, the one on its way, and the one that is offered.
test.each<[string, string, string, unknown, unknown, unknown, unknown]>([
  ['LOAN_INFO', 'APPROVE_AMOUNT', '2,600.00', '2,600.00', '2,600.00', '2,600.00', '2,600.00'],
  ['LOAN_INFO', 'HOUSE_LOAN', '2500', '2500', '2500', '2,500.00', '2,500.00'],
  ['LOAN_INFO', 'MULTI_LOAN', '2500', '2500', undefined, '2,500.00', '2,500.00'],
  ['LOAN_INFO', 'SURPLUS', '2500', undefined, '2500', '2,500.00', '2,500.00'],
  ['LOAN_INFO', 'LAST_INSTALLMENT', '2500', undefined, undefined, '2500', '2,500.00'],
  ['LOAN_INFO', 'LIFE_INSURANCE', '', undefined, undefined, undefined, undefined],
  ['LOAN_INFO', 'DURATION', '30', '30 years', '30 years', '30 years', '30 years'],
  ['LOAN_INFO', 'ANNUAL_INTEREST', 'MRR', 'MRR', 'MRR', 'MRR', 'MRR'],
  ['LOAN_INFO', 'ANNUAL_INTEREST', periods, ['10800'], ['10800'], ['10,800.00'], ['10800']],
  ['LOAN_INFO', 'ANNUAL_INTEREST', '[]', [], [], [], undefined],
  ['BORROWER_INFO', 'MAIN_BORROWER', 'A B', 'A B', undefined, 'A B', undefined],
  ['COLLATERAL_INFO', 'TITLE_DEED', '1045', '1045', '1045', '1045', '1045'],
  ['COLLATERAL_INFO', 'DOWN_PAYMENT', '900', '900', '900', '900.00', '900.00'],
  [
    'COLLATERAL_INFO',
    'LOCATION',
    place,
    '7 Road\nCity',
    '7 Road\nCity',
    '7 Road City',
    '7 Road\nCity',
  ],
  ['COLLATERAL_INFO', 'OWNERSHIP', people, 'Mr A B\nC', 'Mr A B\nC', 'Mr A B\nC', people],
  ['COLLATERAL_INFO', 'SIGNING_DATE', day, day, day, '05 ม.ค. 2567', day],
  ['COLLATERAL_INFO', 'RISK_CLASS', 'A', undefined, undefined, 'A', 'A'],
  ['INSURANCE', 'FIRE_INSURANCE', '4200', '4200', '4200', '4,200.00', '4,200.00'],
  ['INSURANCE', 'FIRE_TERMS_INSURANCE', '3', '3 years', '3 years', '3 years', '3'],
  ['INSURANCE', 'LIFE_INSURANCE', '', undefined, undefined, '', undefined],
  ['INSURANCE', 'LIFE_INSURANCE_NAME_COBORROW_3', 'C', 'C', undefined, 'C', undefined],
])('%s %s %j is read as %j, %j, %j, %j', (section, key, value, ...texts) => {
  // A table is compared by its amounts and any other line by its value. For the value "[]" three
  // pages keep a table without rows, which gives an empty list, while the offer drops the line,
  // which gives undefined.
  const textOf = ({ value, table }: Line) =>
    table ? table.rows.map(({ installmentAmount }) => installmentAmount) : value
  // The last line is undefined when the page has left the detail out.
  const lines = pages.map((page) => read(page, section, key, value).at(-1))
  // An empty life insurance premium is an empty string on the submitted loan, where the line stays
  // as a title, and undefined on the others, where there's no line.
  expect(lines.map((line) => line && textOf(line))).toEqual(texts)
})

test('the size of a home has its unit where the bank gives one', () => {
  const labels = pages.map((page) => read(page, 'COLLATERAL_INFO', 'AREA_SIZE', '55')[0]?.label)
  // The first two pages are given the unit, and the smaller loan sets a space before it. The other
  // two take no unit and leave the label alone.
  expect(labels).toEqual(['Name(sq m)', 'Name (sq m)', 'Name', 'Name'])
})

test('each borrower’s homes are counted, and a co-borrower reads one number', () => {
  // B has an empty count and so must not get a row.
  const houses = '[{ "name": "A", "numberOfHouse": "2" }, { "name": "B", "numberOfHouse": "" }]'
  const together: Page = (details) => chosenLoan({ details }, true)
  const rows = [
    read(chosen, 'HOUSE_INSTALLMENT', 'HOUSE_NO', houses),
    read(together, 'HOUSE_INSTALLMENT', 'HOUSE_NO', '3'),
  ]
  // The first pair is the title above the borrowers, which has a label and no value. A
  // co-borrower's page has no such title, and the row takes the label of the detail.
  expect(rows.map((lines) => lines.map(({ label, value }) => [label, value]))).toEqual([
    [
      ['Name', undefined],
      ['A', '2 years'],
    ],
    [['Name', '3 years']],
  ])
})

test('each person whose life is insured is on the offer', () => {
  // Neither person has a term and A has no coverage, so A comes to one line and B to two.
  const persons = '[{ "fullName": "A" }, { "fullName": "B", "maximumCoverage": "3000" }]'
  const lines = read(offeredLoan, 'INSURANCE', 'LIFE_INSURANCE_INFO', persons)
  expect(lines.map(({ value }) => value)).toEqual([undefined, 'A', 'B', '3,000.00'])
  // B stands third among the lines, after the title and A, but the key counts records from 0 and
  // so ends in 1.
  expect(lines[2]?.keys?.value).toBe('VOSKLoanAcceptanceKey.INSURANCE.LIFE_INSURANCE_INFO.value.1')
})

test('the bank’s testers find both halves of a line', () => {
  // One value serves for all keys: under ANNUAL_INTEREST it becomes a table, and elsewhere it's
  // just a text that keeps the line from being left out.
  const keys = (page: Page, section: string, key: string) =>
    read(page, section, key, periods).at(-1)?.keys
  expect(keys(chosen, 'LOAN_INFO', 'REMARK')).toEqual({ value: 'LoanInfoPageKey.loanInfo_REMARK' })
  const remarks = [chosen, smaller, submittedLoan].map(
    (page) => keys(page, 'INSURANCE', 'UNDER_CONSTRUCTION_REMARK')?.value,
  )
  expect(remarks).toEqual([
    'LoanInfoPageKey.insurance_UNDER_CONSTRUCTION_REMARK',
    'VOSKPreautoDecreaseAmountDetailPageKey.insurance_UNDER_CONSTRUCTION_REMARK',
    'loanInfoDetail.underConstruction',
  ])
  // Matched in part, since these keys also hold one for the whole line.
  expect(keys(smaller, 'INSURANCE', 'FIRE_INSURANCE')).toMatchObject({
    label: 'VOSKPreautoDecreaseAmountDetailPageKey.insuranceTitle_FIRE_INSURANCE',
    value: 'VOSKPreautoDecreaseAmountDetailPageKey.insuranceDescription_FIRE_INSURANCE',
  })
  // In the loan's section the halves are called "Text", and in the others "TextKey", as the next
  // check shows.
  expect(keys(submittedLoan, 'LOAN_INFO', 'DURATION')).toEqual({
    label: 'leftText-DURATION',
    value: 'rightText-DURATION',
  })
  expect(keys(submittedLoan, 'COLLATERAL_INFO', 'TYPE')).toEqual({
    label: 'leftTextKey-TYPE',
    value: 'rightTextKey-TYPE',
  })
  expect(keys(offeredLoan, 'LOAN_INFO', 'ANNUAL_INTEREST')?.line).toBe(
    'VOSKLoanAcceptanceKey.LOAN_INFO.ANNUAL_INTEREST',
  )
})
