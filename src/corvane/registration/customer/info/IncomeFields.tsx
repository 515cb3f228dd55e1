import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { Fields } from '../../../../ui/form/Fields'
import { PageField } from '../../../../ui/form/PageField'
import { RadioField } from '../../../../ui/form/RadioField'
import type { CorvaneCustomerInfoHolder, Customer } from './CorvaneCustomerInfoHolder'
import { choiceKeys } from './choiceKeys'
import { formatIncome } from './formatIncome'

interface SectionProps {
  holder: CorvaneCustomerInfoHolder
  customer: Customer
}

/** Whether the customer earns anything, and from where it comes. */
export function IncomeFields({ holder, customer }: SectionProps) {
  const { fields } = customer.form
  return (
    <Fields>
      <RadioField
        field={fields.hasIncome}
        label="ข้อมูลรายได้"
        silent
        options={[
          { value: true, label: 'มีรายได้', ...radioKeys('HaveIncome') },
          { value: false, label: 'ไม่มีรายได้', ...radioKeys('NoIncome') },
        ]}
      />
      <PageField
        field={fields.income}
        label="ที่มาของรายได้"
        text={formatIncome(fields.income.value)}
        onOpen={() => holder.editIncome(customer)}
        dataKey="loan_customer_info.txtSourceOfIncome"
      />
      <ChoiceField
        field={fields.country}
        label="ประเทศที่มาของรายได้"
        options={customer.known.lists.countries.map((value) => ({
          value,
          label: value.countryDescTh,
        }))}
        onChoose={() => holder.countryChanged(customer)}
        {...choiceKeys('country')}
      />
    </Fields>
  )
}

const radioKeys = (name: string) => ({
  boxKey: `loan_customer_info.btnRadio${name}`,
  dataKey: `loan_customer_info.radio${name}`,
  labelKey: `loan_customer_info.radio${name}Key`,
})
