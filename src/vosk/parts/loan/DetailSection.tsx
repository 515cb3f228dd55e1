import { byOrder } from '../byOrder'
import { Heading } from '../Heading'
import { InterestTable } from '../InterestTable'
import { Remark } from '../Remark'
import { Row } from '../Row'
import { readRecords } from '../readRecords'
import type { Detail } from './details'

interface DetailSectionProps {
  details: readonly Detail[] | undefined
  /** The bank's name for the section, such as "LOAN_INFO". */
  section: string
  /** The keys of what is shown. */
  shown: RegExp
  /** The keys of what it's about, and of what belongs to the line above. */
  strong?: RegExp
  soft?: RegExp
  /** How the customer reads a value; as it came, unless it says otherwise. */
  write?(detail: Detail): string | undefined
  /** What the page keys begin with; within them that of the heading, and what stands before a row's own. */
  keys: string
  headingKey: string
  rowKey?: string
}

/** The lines of one section, in the bank's order and under its heading. Without any there is no section. */
export function DetailSection(props: DetailSectionProps) {
  const { details, section, shown, strong, soft, keys, headingKey, rowKey = '' } = props
  const write = props.write ?? (({ value }) => value)
  const rows = byOrder(
    details?.filter(
      ({ section: own, key, value }) => own === section && shown.test(key ?? '') && value,
    ),
    ({ sortSequence }) => sortSequence,
  )
  if (!rows.length) return null
  const heading = details?.find(({ key }) => key === `${section}_SECTION`)?.label
  return (
    <section>
      <Heading text={heading} dataKey={`${keys}.${headingKey}`} />
      {rows.map((detail) => {
        const { key = '', label, value } = detail
        if (key === 'ANNUAL_INTEREST' && /^\s*[[{]/.test(value ?? '')) {
          // Without rows that can be read there is no table.
          return (
            <InterestTable
              title="อัตราดอกเบี้ยปกติต่อปี"
              columns={['ระยะเวลา', 'อัตราดอกเบี้ย', 'ยอดที่ต้องชำระ']}
              // What is due reads like any other amount of the page.
              rows={readRecords(value).map((row) => ({
                ...row,
                installmentAmount: write({ ...detail, key: 'AMOUNT', value: textOf(row) }),
              }))}
              keys={{
                title: `${keys}.annualInterestTableTitle`,
                table: `${keys}.annualInterestTable`,
              }}
            />
          )
        }
        if (/REMARK$/.test(key)) {
          return <Remark title={key === 'REMARK' ? label : ''} text={value} />
        }
        const look = strong?.test(key) ? 'strong' : soft?.test(key) ? 'soft' : undefined
        return (
          <Row
            label={label}
            value={write(detail)}
            look={look}
            keys={{ row: `${keys}.${rowKey}${key}` }}
          />
        )
      })}
    </section>
  )
}

const textOf = ({ installmentAmount }: Record<string, unknown>) =>
  typeof installmentAmount === 'string' ? installmentAmount : ''
