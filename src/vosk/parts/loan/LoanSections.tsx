/*
 * Lays out a loan as a fixed series of sections, all fed from the same details. Each section names
 * the keys it shows by a pattern, and `write` settles how a value reads where it isn't shown as it
 * came. A duration of "30" with the remark "years" reads "30 years", while a value that isn't a
 * number stays as it is.
 */
import { readLines, readRecords } from '../readRecords'
import { DetailSection } from './DetailSection'
import type { Detail } from './details'
import { HouseInstallments } from './HouseInstallments'

/** Behind a plain number stands what it counts. */
const withUnit = ({ value, remark }: Detail) =>
  value && Number.isFinite(Number(value)) ? [value, remark].filter(Boolean).join(' ') : value

/** Names as a list of records, one on a line. */
export const namesOf = (value: string | undefined) =>
  readRecords(value)
    .map(({ title, firstName, lastName }) => [title, firstName, lastName].filter(Boolean).join(' '))
    .join('\n')

interface LoanSectionsProps {
  details: readonly Detail[] | undefined
  /** How the size of the home is counted. */
  unit?: string
  /** A co-borrower doesn't read of the other borrowers, nor of the home. */
  together?: boolean
  /** What the page keys begin with. */
  keys?: string
}

/** The loan as the bank has calculated it. */
export function LoanSections(props: LoanSectionsProps) {
  // An empty `unit` leaves the label of the home's size as the bank wrote it.
  const { details, unit = '', together, keys = 'LoanInfoPageKey' } = props
  // The unit is added to a copy, so `details` itself stays unchanged for the other sections. Only
  // the collateral section reads `homes`.
  const homes = details?.map((detail) =>
    detail.key === 'AREA_SIZE' ? { ...detail, label: `${detail.label ?? ''}${unit}` } : detail,
  )
  // The patterns are tested against keys. The collateral one is a negative lookahead, which
  // matches every key but COLLATERAL_INFO_SECTION, so a new key of the bank's shows up there
  // without a change here. The loan's own pattern is a closed list, where a new key has to be
  // added.
  return (
    <>
      <DetailSection
        details={details}
        section="LOAN_INFO"
        shown={
          /^(APPROVE_AMOUNT|HOUSE_LOAN|MULTI_LOAN|FIRE_INSURANCE|LIFE_.+|DURATION|ANNUAL_INTEREST|REMARK|SURPLUS(_LIMIT)?)$/
        }
        strong={/^APPROVE_AMOUNT$/}
        soft={/^(HOUSE_LOAN|MULTI_LOAN|FIRE_INSURANCE|LIFE_INSURANCE|SURPLUS(_LIMIT)?)$/}
        write={(detail) => (detail.key === 'DURATION' ? withUnit(detail) : detail.value)}
        keys={keys}
        headingKey="loanInformationSectionTitle"
        rowKey="loanInfo_"
      />
      {!together && (
        <>
          <DetailSection
            details={details}
            section="BORROWER_INFO"
            shown={/^(MAIN|CO)_BORROWER$/}
            keys={keys}
            headingKey="borrowerInfoSectionTitle"
            rowKey="borrrowerInfo_"
          />
          <DetailSection
            details={homes}
            section="COLLATERAL_INFO"
            shown={/^(?!COLLATERAL_INFO_SECTION$)/}
            write={({ key, value }) => {
              // The owners come as records, and `namesOf` makes them one name on a line.
              if (key === 'OWNERSHIP') return namesOf(value)
              return key === 'LOCATION' ? readLines(value) : value
            }}
            keys={keys}
            headingKey="collateralInfoSectionTitle"
            rowKey="collateralInfo_"
          />
        </>
      )}
      <HouseInstallments details={details} together={together} />
      <DetailSection
        details={details}
        section="INSURANCE"
        shown={/^(FIRE|LIFE|UNDER_CONSTRUCTION)_/}
        strong={/^(FIRE|LIFE)_INSURANCE$/}
        soft={/./}
        write={(detail) => (/_TERMS_/.test(detail.key ?? '') ? withUnit(detail) : detail.value)}
        keys={keys}
        headingKey="insuranceSectionTitle"
        rowKey="insurance_"
      />
    </>
  )
}
