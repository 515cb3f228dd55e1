/*
 * Makes the lines of an approved loan. The loan and the collateral are shown with whatever keys
 * the bank sends, apart from those that end in _SECTION, because `linesOf` gets no list of keys
 * here. Insurance is put together separately, in a fire group and a life group, where one detail
 * can hold several persons. `below` keeps a heading, title or band only when there are lines under
 * it.
 */
import { amountText } from '../amountText'
import { readLines, readRecords } from '../readRecords'
import type { Detail } from './details'
import { periodsOf } from './interestOf'
import { below, counted, type Details, headingOf, type Line, linesOf } from './lines'

const page = 'VOSKLoanAcceptanceKey'

/** The approved loan, which the customer takes or leaves. */
export function offeredLoan(details: Details): Line[] {
  const section = (name: string) =>
    below(
      headingOf(details, name, `${page}.${name}.${name}_SECTION`),
      linesOf(details, name, write),
    )
  return [...section('LOAN_INFO'), ...section('COLLATERAL_INFO'), ...insuranceOf(details)]
}

/**
 * `person` is a suffix such as ".1" that tells the halves of several persons in one detail apart;
 * the key of the whole line stays the same for all of them.
 */
const keysOf = ({ section, key }: Detail, person = '') => {
  const line = `${page}.${section}.${key}`
  return { line, label: `${line}.label${person}`, value: `${line}.value${person}` }
}

function write(detail: Detail): Line {
  const { section, key = '', label, value, remark } = detail
  const keys = keysOf(detail)
  switch (key) {
    case 'LOAN_ANNUAL_INTEREST':
      // A title passes `linesOf` even without a value.
      return { as: 'title', label, keys: { label: keys.line } }
    case 'REMARK':
      // This removes a backslash followed by the letter n, written out as two characters, and not
      // a real line break.
      return { as: 'remark', label, value: value?.replaceAll('\\n', ''), keys }
    case 'APPROVE_AMOUNT':
      // Only the first space becomes a line break, so a label of three words has the last two on
      // its second line.
      return { label: label?.replace(' ', '\n'), value: amountText(value), look: 'strong', keys }
    case 'DURATION':
      // Without a remark the value is empty and `linesOf` leaves the whole line out.
      return { label, value: value && remark && counted(value, remark), keys }
    case 'LOCATION':
      return { label, value: readLines(value), keys }
  }
  // Words instead of a list make `rows` undefined, and the line goes on as a plain row. An empty
  // list is still truthy and comes in here, where it gets neither table nor value and is dropped
  // later.
  const rows = /^ANNUAL_/.test(key) && periodsOf(value)
  if (rows) {
    const columns = ['แผนชำระ', 'ดอกเบี้ย', 'ยอดชำระต่อเดือน']
    return {
      label,
      table: rows.length ? { columns, rows } : undefined,
      keys: { line: keys.line, label: `${keys.line}.header`, value: `${keys.line}.table` },
    }
  }
  // A deed, a phone number, an area or a time is no amount, though it's a number.
  const isAmount = section === 'COLLATERAL_INFO' ? /PRICE|PAYMENT/.test(key) : !/TERMS/.test(key)
  const isPart = /^(HOUSE_LOAN|LIFE_INSURANCE|LAST_INSTALLMENT|FIRE_.+)$/.test(key)
  return {
    label,
    value: isAmount ? amountText(value) : value,
    look: isPart ? 'soft' : undefined,
    keys,
  }
}

/** The fire insurance, and below it each person whose life is insured. */
function insuranceOf(details: Details) {
  const having = (part: string) =>
    details?.filter(({ section, key }) => section === 'INSURANCE' && key?.includes(part)) ?? []
  const title = (label: string | undefined, key: string): Line => ({
    as: 'title',
    label,
    keys: { label: `${page}.${key}` },
  })
  const fire = having('FIRE_')
  const fireName = fire.find(({ key }) => key === 'FIRE_INSURANCE')?.label
  const told = having('LIFE_INSURANCE_INFO')
  // The details that list persons come first; any key with LIFE_ in it is read only when there are
  // none.
  const life = told.length ? told : having('LIFE_')
  const lifeName = life.find(({ label }) => label)?.label
  // The band is handed over as a heading, so it's drawn only above life insurance lines, and the
  // section's heading needs lines of at least one group.
  return below(
    { as: 'heading', label: 'ข้อมูลประกัน', keys: { label: `${page}.insuranceSectionName` } },
    [
      ...below(title(fireName, 'INSURANCE.FIRE_INSURANCE'), linesOf(fire, 'INSURANCE', write)),
      ...below(
        { as: 'band' },
        below(title(lifeName, 'lifeInsuranceSectionName'), linesOf(life, 'INSURANCE', personsOf)),
      ),
    ],
  )
}

function personsOf(detail: Detail) {
  return readRecords(detail.value).flatMap((person, place): Line[] => {
    // A missing field becomes an empty text, and `linesOf` later drops that line and keeps the
    // person's others.
    const text = (name: string) => String(person[name] ?? '')
    return [
      { label: text('labelFullName'), value: text('fullName'), keys: keysOf(detail, `.${place}`) },
      { label: text('labelTermsInsurance'), value: text('termsInsurance'), look: 'soft' },
      {
        label: text('labelMaximumCoverage'),
        value: amountText(text('maximumCoverage')),
        look: 'soft',
      },
    ]
  })
}
