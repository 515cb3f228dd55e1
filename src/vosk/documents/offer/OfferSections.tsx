import { amountText } from '../../parts/amountText'
import { byOrder } from '../../parts/byOrder'
import { Heading } from '../../parts/Heading'
import { InterestTable } from '../../parts/InterestTable'
import { Remark } from '../../parts/Remark'
import { Row } from '../../parts/Row'
import { readLines, readRecords } from '../../parts/readRecords'
import type { Offer } from './VoskLoanAcceptanceHolder'
import css from './VoskLoanAcceptancePage.module.css'

type Item = NonNullable<Offer['loanAcceptInfo']>[number]

const itemsOf = (offer: Offer, section: string) =>
  byOrder(
    offer.loanAcceptInfo?.filter((item) => item.section === section),
    ({ sortSequence }) => sortSequence,
  )

const keyOf = ({ section, key }: Item, part = '') =>
  ['VOSKLoanAcceptanceKey', section, key, part].filter(Boolean).join('.')

const keysOf = (item: Item) => ({
  row: keyOf(item),
  label: keyOf(item, 'label'),
  value: keyOf(item, 'value'),
})

/** A deed, a phone number, an area or a year is no amount, though it's a number. */
const amounts =
  /AMOUNT|LOAN$|^(FIRE|LIFE)_INSURANCE$|INSTALLMENT$|PRICE|PAYMENT|SUM_INSURED|COVERAGE|TOPUP|SURPLUS/

const shownOf = ({ key = '', value }: Item) => (amounts.test(key) ? amountText(value) : value)

const soft = ['HOUSE_LOAN', 'FIRE_INSURANCE', 'LIFE_INSURANCE', 'LAST_INSTALLMENT']

export function LoanSection({ offer }: { offer: Offer }) {
  const items = itemsOf(offer, 'LOAN_INFO')
  if (!items.some(({ value }) => value)) return null
  return (
    <section>
      {items.map((item) => {
        const { key = '', label, value, remark } = item
        const isTable =
          key === 'ANNUAL_INTEREST' ||
          (key === 'ANNUAL_MULTIPURPOSE' && offer.productType === 'NEW_HOME')
        if (isTable) {
          return (
            <InterestTable
              title={label}
              columns={['แผนชำระ', 'ดอกเบี้ย', 'ยอดชำระต่อเดือน']}
              rows={readRecords(value)}
              keys={{ title: keyOf(item, 'header'), table: keyOf(item, 'table') }}
            />
          )
        }
        switch (key) {
          case 'LOAN_INFO_SECTION':
            return <Heading text={label} dataKey={keyOf(item)} />
          case 'LOAN_ANNUAL_INTEREST':
            return (
              <h3 class={css.title} data-key={keyOf(item)}>
                {label}
              </h3>
            )
          case 'REMARK':
            return (
              <Remark
                title={label}
                text={value?.replaceAll('\\n', '')}
                keys={{ title: keyOf(item, 'label'), text: keyOf(item, 'value') }}
              />
            )
          case 'DURATION':
            return (
              <Row
                label={label}
                value={value && remark && `${value} ${remark}`}
                keys={keysOf(item)}
              />
            )
          default:
            return (
              <Row
                label={key === 'APPROVE_AMOUNT' ? label?.replace(' ', '\n') : label}
                value={shownOf(item)}
                look={key === 'APPROVE_AMOUNT' ? 'strong' : soft.includes(key) ? 'soft' : undefined}
                keys={keysOf(item)}
              />
            )
        }
      })}
    </section>
  )
}

export function HomeSection({ offer }: { offer: Offer }) {
  const items = itemsOf(offer, 'COLLATERAL_INFO')
  if (!items.some(({ value }) => value)) return null
  return (
    <section>
      {items.map((item) =>
        item.key === 'COLLATERAL_INFO_SECTION' ? (
          <Heading text={item.label} dataKey={keyOf(item)} />
        ) : (
          <Row
            label={item.label}
            value={item.key === 'LOCATION' ? readLines(item.value) : shownOf(item)}
            keys={keysOf(item)}
          />
        ),
      )}
    </section>
  )
}

export function InsuranceSection({ offer }: { offer: Offer }) {
  const items = itemsOf(offer, 'INSURANCE')
  const having = (part: string) => items.filter(({ key }) => key?.includes(part))
  const fire = having('FIRE_').filter(({ value }) => value)
  const persons = having('LIFE_INSURANCE_INFO')
  const life = persons.length ? persons : having('LIFE_')
  const insured = life.flatMap((item) =>
    readRecords(item.value).map((person, place) => ({
      person,
      keys: { label: keyOf(item, `label.${place}`), value: keyOf(item, `value.${place}`) },
    })),
  )
  const fireTitle = items.find(({ key }) => key === 'FIRE_INSURANCE')
  if (!fire.length && !insured.length) return null
  return (
    <section>
      <Heading text="ข้อมูลประกัน" dataKey="VOSKLoanAcceptanceKey.insuranceSectionName" />
      {fire.length > 0 && (
        <h3 class={css.title} data-key={fireTitle && keyOf(fireTitle)}>
          {fireTitle?.label}
        </h3>
      )}
      {fire.map((item) => (
        <Row label={item.label} value={shownOf(item)} look="soft" keys={keysOf(item)} />
      ))}
      {insured.length > 0 && (
        <h3 class={css.title} data-key="VOSKLoanAcceptanceKey.lifeInsuranceSectionName">
          {life.find(({ label }) => label)?.label}
        </h3>
      )}
      {insured.map(({ person, keys }) => (
        <div>
          <Row label={textOf(person.labelFullName)} value={textOf(person.fullName)} keys={keys} />
          <Row
            label={textOf(person.labelTermsInsurance)}
            value={textOf(person.termsInsurance)}
            look="soft"
          />
          <Row
            label={textOf(person.labelMaximumCoverage)}
            value={amountText(textOf(person.maximumCoverage))}
            look="soft"
          />
        </div>
      ))}
    </section>
  )
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')
