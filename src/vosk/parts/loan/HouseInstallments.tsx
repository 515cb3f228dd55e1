/*
 * Turns the HOUSE_NO detail into a section of rows. Its value is read as a list of records, one
 * for each borrower, or taken as the number itself when `together` is set.
 */
import { Heading } from '../Heading'
import { Remark } from '../Remark'
import { Row } from '../Row'
import { readRecords } from '../readRecords'
import type { Detail } from './details'

interface HouseInstallmentsProps {
  details: readonly Detail[] | undefined
  /** A co-borrower reads one number, and nobody's name. */
  together?: boolean
}

/** How many homes each borrower pays for already. */
export function HouseInstallments({ details, together }: HouseInstallmentsProps) {
  const found = details?.find(({ key }) => key === 'HOUSE_NO')
  if (!found?.value) return null
  const { label, value, remark } = found
  // The single number needs no filter, since an empty value has already returned above. Records
  // without a count are dropped, and when none is left the heading goes with them.
  const houses = together
    ? [{ name: label, numberOfHouse: value }]
    : readRecords(value).filter(({ numberOfHouse }) => numberOfHouse)
  if (!houses.length) return null
  const heading = details?.find(({ key }) => key === 'HOUSE_INSTALLMENT_SECTION')?.label
  return (
    <section>
      <Heading text={heading} dataKey="loanInfoDetail.houseInstallmentSectionHeader" />
      {!together && <Remark title={label} text="" />}
      {houses.map(({ name, numberOfHouse }) => (
        <Row
          label={String(name ?? '')}
          value={[numberOfHouse, remark].filter(Boolean).join(' ')}
          look={together ? undefined : 'soft'}
        />
      ))}
    </section>
  )
}
