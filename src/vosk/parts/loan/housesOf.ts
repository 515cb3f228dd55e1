/*
 * Makes lines of the HOUSE_NO detail, with the section's heading and, unless `together` is set, a
 * title above them.
 */
import { readRecords } from '../readRecords'
import { below, counted, type Details, headingOf, type Line } from './lines'

/** How many homes each borrower pays for already. A co-borrower reads one number, and nobody's name. */
export function housesOf(details: Details, together = false) {
  // Without such a detail the empty object leaves all three undefined, and no row survives the
  // filter below.
  const { label, value, remark } = details?.find(({ key }) => key === 'HOUSE_NO') ?? {}
  const houses = together ? [{ name: label, numberOfHouse: value }] : readRecords(value)
  const rows = houses
    .filter(({ numberOfHouse }) => numberOfHouse)
    .map(
      ({ name, numberOfHouse }): Line => ({
        label: String(name ?? ''),
        value: counted(String(numberOfHouse), remark),
        look: together ? undefined : 'soft',
        keys: { label: 'leftTextKey-HOUSE_NO', value: 'rightTextKey-HOUSE_NO' },
      }),
    )
  const title: Line = {
    as: 'title',
    label,
    keys: { label: 'loanInfoDetail.houseInstallmentTitle' },
  }
  // `below` works from the inside out: without rows the title goes, and then the heading too.
  return below(
    headingOf(details, 'HOUSE_INSTALLMENT', 'loanInfoDetail.houseInstallmentSectionHeader'),
    together ? rows : below(title, rows),
  )
}
