import type { InterestRow } from '../InterestTable'
import { readRecords } from '../readRecords'
import type { Line } from './lines'

/** What the loan costs in each period, when the bank has written it as a list. It may also write a few words. */
export const periodsOf = (value: string | undefined): InterestRow[] | undefined =>
  /^\s*[[{]/.test(value ?? '') ? readRecords(value) : undefined

/** The interest of a loan that isn't approved yet. */
export function interestOf(line: Line, page: string, write = (amount: string) => amount): Line {
  const rows = periodsOf(line.value)?.map((period) => ({
    ...period,
    installmentAmount: write(String(period.installmentAmount ?? '')),
  }))
  if (!rows) return line
  return {
    label: 'อัตราดอกเบี้ยปกติต่อปี',
    table: { columns: ['ระยะเวลา', 'อัตราดอกเบี้ย', 'ยอดที่ต้องชำระ'], rows },
    keys: {
      ...line.keys,
      label: `${page}.annualInterestTableTitle`,
      value: `${page}.annualInterestTable`,
    },
  }
}
