import { byOrder } from '../byOrder'
import type { InterestRow } from '../InterestTable'
import { readRecords } from '../readRecords'
import type { Detail } from './details'

/** One line of what a page says of a loan: a row, unless it's something else. */
export interface Line {
  as?: 'heading' | 'title' | 'remark' | 'band'
  label?: string
  value?: string
  /** A strong row is what it's about; a soft one belongs to the row above. */
  look?: 'strong' | 'soft'
  /** What the loan costs, period by period, in the place of a value. */
  table?: { columns: string[]; rows: InterestRow[] }
  /** The page keys of the line, and of its two halves. */
  keys?: { line?: string; label?: string; value?: string }
}

export type Details = readonly Detail[] | undefined

/** What the bank calls a section. */
export function headingOf(details: Details, section: string, dataKey: string): Line {
  const heading = details?.find(({ key }) => key === `${section}_SECTION`)
  return { as: 'heading', label: heading?.label, keys: { label: dataKey } }
}

/** The lines of a section in the bank's order: those of some keys, or all. What says nothing is left out. */
export function linesOf(
  details: Details,
  section: string,
  write: (detail: Detail) => Line | Line[],
  keys?: string,
) {
  const shown = (key: string) => keys?.split(' ').includes(key) ?? !key.endsWith('_SECTION')
  const own = details?.filter((detail) => detail.section === section && shown(detail.key ?? ''))
  return byOrder(own, ({ sortSequence }) => sortSequence)
    .flatMap(write)
    .filter(({ as, value, table }) => value || table || as === 'title')
}

/** Lines below their heading. Without lines there's none. */
export const below = (heading: Line, lines: Line[]) => (lines.length ? [heading, ...lines] : [])

/** A number, and behind it what it counts. */
export const counted = (value: string | undefined, unit: string | undefined) =>
  [value, unit].filter(Boolean).join(' ')

/** People as a list of records, one on a line. */
export const namesOf = (value: string | undefined) =>
  readRecords(value)
    .map(({ title, firstName, lastName }) => [title, firstName, lastName].filter(Boolean).join(' '))
    .join('\n')

export const fireInsurance =
  'FIRE_INSURANCE UNDER_CONSTRUCTION_REMARK FIRE_SUM_INSURED FIRE_TERMS_INSURANCE FIRE_NATURE_TOPUP'

const insured = (who: string) =>
  `LIFE_INSURANCE_NAME${who} LIFE_TERMS_INSURANCE${who} LIFE_MAXIMUM_COVERAGE${who}`
export const othersInsured = ['_COBORROW_1', '_COBORROW_2', '_COBORROW_3'].map(insured).join(' ')
export const lifeInsurance = `LIFE_INSURANCE ${insured('')} ${othersInsured}`

/** The look of a line, on every page but the offer's. */
export function lookOf({ section, key = '' }: Detail) {
  if (key === 'APPROVE_AMOUNT') return 'strong'
  if (section !== 'INSURANCE') {
    const parts = /^(HOUSE_LOAN|MULTI_LOAN|(FIRE|LIFE)_INSURANCE|SURPLUS(_LIMIT)?)$/
    return parts.test(key) ? 'soft' : undefined
  }
  if (/^(FIRE|LIFE)_INSURANCE$/.test(key)) return 'strong'
  // Each insured person begins a group.
  return key.startsWith('LIFE_INSURANCE_NAME') ? undefined : 'soft'
}
