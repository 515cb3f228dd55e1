/*
 * Draws one block of income fields for the customer and one for each co-borrower, all saved by a
 * single button. The labels and page keys of a block depend on whether its `Income` is salaried.
 * The holder owns the forms and the loading; the page appears in full once `data` is set, and the
 * button stays disabled until every form is right. Going back calls `done` without saving.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Heading } from '../../parts/Heading'
import type { Income } from '../../parts/people/Income'
import { IncomeFields } from '../../parts/people/IncomeFields'
import { nameOf } from '../../parts/people/operations'
import { VoskPage } from '../../parts/VoskPage'
import { VoskPreautoAdviceOptionsIncreaseIncomeHolder } from './VoskPreautoAdviceOptionsIncreaseIncomeHolder'

const key = (name: string) => `VOSKPreautoIncreaseIncomePageKey.${name}`

/** The page keys of one borrower's fields. */
const keysOf = ({ salaried }: Income, end = '') => {
  // A field has three keys built from one name. `end` keeps borrowers apart: the box of a salaried
  // co-borrower with sequence 2 ends in "saIncomeTextField_CB_2", the customer's own in
  // "saIncomeTextField".
  const keys = (name: string) => ({
    boxKey: key(`${name}TextField${end}`),
    labelKey: key(`${name}Title${end}`),
    dataKey: key(`${name}Input${end}`),
  })
  // Only the monthly income has a key for each kind of work; the other two fields keep the same
  // name for both.
  return {
    monthly: keys(salaried ? 'saIncome' : 'seIncome'),
    extra: keys('saExtraIncome'),
    share: keys('sePercentShare'),
  }
}

export function VoskPreautoAdviceOptionsIncreaseIncomePage(input: { done(): void }) {
  const holder = useStateHolder(VoskPreautoAdviceOptionsIncreaseIncomeHolder, input)
  const data = holder.data.value
  // The labels of one kind of work share a code, "SA" or "SE", and differ only by order. For a
  // salaried person `monthly` finds the SA label with order "3"; for others it finds the SE label
  // with order "5". These numbers must match the orders in the bank's label list.
  const words = ({ salaried }: Income) => {
    const orders = salaried
      ? { monthly: '3', extra: '4', share: '' }
      : { monthly: '5', extra: '', share: '6' }
    return (field: keyof typeof orders) => holder.words(salaried ? 'SA' : 'SE', orders[field])
  }
  return (
    <VoskPage
      title="แจ้งรายได้เพิ่ม"
      keys={{ page: 'VOSKPreautoIncreaseIncomePageKey' }}
      back={{ run: () => input.done() }}
      chat="preauto_advice_options_increase_income"
      grey
      footer={
        data && (
          <Button
            label="บันทึกข้อมูล"
            disabled={!holder.ready}
            onClick={() => holder.save()}
            dataKey={key('saveButton')}
          />
        )
      }
    >
      {data && (
        <>
          <Heading text={holder.words('TITLE').label} dataKey={key('sectionTitle')} />
          <IncomeFields income={data.own} words={words(data.own)} keys={keysOf(data.own)}>
            <span data-key={key('detail')}>{holder.words('DETAIL').label}</span>
          </IncomeFields>
          {data.others.length > 0 && (
            <Heading
              text={holder.words('TITLE', '2').label}
              dataKey={key('coborrowerSectionTitle')}
            />
          )}
          {data.others.map(({ earner, income }) => (
            <IncomeFields
              income={income}
              words={words(income)}
              keys={keysOf(income, `_CB_${earner.sortSequence}`)}
            >
              <b data-key={key(`coborrowerName_${earner.sortSequence}`)}>{nameOf(earner)}</b>
            </IncomeFields>
          ))}
        </>
      )}
    </VoskPage>
  )
}
