/*
 * Lets the customer pick one of three ways to a higher limit and shows what belongs to it: the
 * list of co-borrowers for 'C', the income fields for 'I', nothing more for 'N'. State lives in
 * the holder's signals, and the fields write straight into them. There is no save button: the back
 * action runs holder.leave(), which saves, reminds or simply ends, depending on the way. Until the
 * data has come, only the frame stands there.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Fields } from '../../../ui/form/Fields'
import { RadioField } from '../../../ui/form/RadioField'
import { BankText } from '../../parts/BankText'
import { Heading } from '../../parts/Heading'
import type { Income } from '../../parts/people/Income'
import { IncomeFields } from '../../parts/people/IncomeFields'
import { nameOf } from '../../parts/people/operations'
import { People } from '../../parts/people/People'
import { VoskPage } from '../../parts/VoskPage'
import {
  type Earners,
  type MoreLineInput,
  VoskCreditLineIncreaseHolder,
} from './VoskCreditLineIncreaseHolder'

const key = (name: string) => `CreditLineIncrease.${name}`

/**
 * The order matters beyond the screen: the place in this list ends up in the data keys, so 'C' is
 * radioButton-0 and 'N' is radioButton-2. Moving an entry moves its keys too.
 */
const ways = [
  { value: 'C', label: 'เพิ่มผู้กู้ร่วม' },
  { value: 'I', label: 'แจ้งรายได้เพิ่ม' },
  { value: 'N', label: 'ยังไม่ต้องการเพิ่มวงเงิน' },
] as const

/**
 * Reading data and way here makes the page render again when either changes. A co-borrower can be
 * deleted only while acceptFlag is 'N', and a missing flag counts as 'N'; somebody with 'Y' stays.
 * When the bank gives no maxCoborrower, the list is told 0.
 */
export function VoskCreditLineIncreasePage(input: MoreLineInput) {
  const holder = useStateHolder(VoskCreditLineIncreaseHolder, input)
  const data = holder.data.value
  // The chosen way. Inside ways.map the same name stands for one entry of the list instead.
  const way = holder.way.value
  return (
    <VoskPage
      title="ขอเพิ่มวงเงินสินเชื่อ"
      keys={{ page: 'CreditLineIncrease', frame: 'navigationBar' }}
      back={{ run: () => holder.leave() }}
      chat="credit_line_increase"
      grey
    >
      {data && (
        <>
          <Heading
            text={holder.label('SECTION_NAME', 'CREDIT_LINE').label}
            dataKey={key('radioButtonSectionTitle')}
          />
          <Fields>
            <RadioField
              field={holder.way}
              label={holder.label('SECTION_NAME', 'CREDIT_LINE').label}
              silent
              list
              options={ways.map((way, place) => ({
                ...way,
                dataKey: key(`radioButton-${place}`),
                labelKey: key(`radioButtonDescription-${place}`),
              }))}
              dataKey={key('radioButtonSection')}
            />
          </Fields>
          {way === 'C' && (
            <>
              <Heading
                text={holder.label('SECTION_NAME', 'CO_BORROWER').label}
                dataKey={key('addCoborrowerSectionTitle')}
              />
              <People
                people={holder.people.value}
                most={data.maxCoborrower ?? 0}
                remark={holder.text('co_borrower_desc')?.remark}
                qualification={holder.text('co_borrower_desc')?.textArea}
                relationship={holder.label('CO_BORROWER', 'RELATIONSHIP').label}
                mayDelete={({ acceptFlag = 'N' }) => acceptFlag === 'N'}
                onAdd={() => holder.add()}
                onDelete={(person) => holder.remove(person)}
                keys={{
                  page: 'CreditLineIncrease',
                  remark: 'addCoborrowerDescriptionText',
                  qualification: 'coborrowerQualification',
                  card: 'coborrowerCard',
                  birthday: 'coborrowerBirthDate',
                  cid: 'coborrowerCid',
                  remove: 'coborrowerDeleteButton',
                }}
              />
            </>
          )}
          {way === 'I' && <Incomes {...data} holder={holder} />}
        </>
      )}
    </VoskPage>
  )
}

/**
 * The fields for the customer's own income, then a block for each co-borrower in others, which the
 * holder has already narrowed to those who accepted and are of type 'ETB'. The values are kept in
 * the Income objects and not here, so switching to another way and back loses nothing that was
 * typed. The place in others numbers the data keys, from 0.
 */
function Incomes({ own, others, holder }: Earners & { holder: VoskCreditLineIncreaseHolder }) {
  // Gives a function that finds the words for one person's fields. The section depends on the kind
  // of work: for a salaried person, monthly is looked up as SA_INCOME with MONTHLY_INCOME, for
  // others as SE_INCOME with the same code.
  const words = ({ salaried }: Income) => {
    const codes = {
      monthly: 'MONTHLY_INCOME',
      extra: 'EXTRA_MONTHLY_INCOME',
      share: 'PERCENT_SHAREHOLDER',
    }
    return (field: keyof typeof codes) =>
      holder.label(salaried ? 'SA_INCOME' : 'SE_INCOME', codes[field])
  }
  // holder.label() gives an empty text for a label the bank doesn't send, so the headings fall
  // back with || and not with ??, which would let the empty text through.
  return (
    <>
      <Heading
        text={holder.label('SECTION_NAME', 'INCOME').label || 'แจ้งรายได้เพิ่ม'}
        dataKey={key('increaseCreditSectionTitle')}
      />
      <IncomeFields
        income={own}
        words={words(own)}
        keys={{
          monthly: { dataKey: key('monthlyIncomeTextField') },
          extra: { dataKey: key('extraMonthlyIncomeTextField') },
          share: { dataKey: key('percentShareholderTextField') },
        }}
      >
        <BankText
          html={holder.text('increase_credit_limit_desc')?.textArea}
          dataKey={key('increaseCreditDescriptionText')}
        />
      </IncomeFields>
      {others.length > 0 && (
        <Heading
          text={holder.label('SECTION_NAME', 'CO_BORROWER_INCOME').label || 'แจ้งรายได้เพิ่มของผู้กู้ร่วม'}
          dataKey={key('coborrowerIncreaseCreditSectionTitle')}
        />
      )}
      {others.map(({ person, income }, place) => (
        <IncomeFields
          income={income}
          words={words(income)}
          keys={{
            monthly: { dataKey: key(`coborrowerMonthlyIncomeTextField_${place}`) },
            extra: { dataKey: key(`coborrowerExtraMonthlyIncomeTextField_${place}`) },
            share: { dataKey: key(`percentShareholderTextField_${place}`) },
          }}
        >
          <b data-key={key(`coborrowerIncreaseIncomeSectionCoborrowerName_${place}`)}>
            {nameOf(person)}
          </b>
        </IncomeFields>
      ))}
    </>
  )
}
