import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { Fields } from '../../../../ui/form/Fields'
import { PageField } from '../../../../ui/form/PageField'
import { TextField } from '../../../../ui/form/TextField'
import { typings } from '../../../../ui/form/typings'
import { formatAddress } from '../address/formatAddress'
import type { CorvaneCustomerInfoHolder, Customer } from './CorvaneCustomerInfoHolder'
import { choiceKeys } from './choiceKeys'

interface SectionProps {
  holder: CorvaneCustomerInfoHolder
  customer: Customer
}

/** What the customer does for a living, and where. */
export function OccupationFields({ holder, customer }: SectionProps) {
  const { lists } = customer.known
  const { fields } = customer.form
  return (
    <Fields>
      <PageField
        field={fields.occupation}
        label="อาชีพ"
        text={fields.occupation.value?.occupationDescTh}
        onOpen={() => holder.chooseOccupation(customer)}
        dataKey="loan_customer_info.occupation"
      />
      <ChoiceField
        field={fields.subtype}
        label="รายละเอียดงาน"
        options={lists.subtypes.map((value) => ({ value, label: value.occupationSubtypeDescTh }))}
        {...choiceKeys('occupation_subtype')}
      />
      <TextField
        field={fields.detail}
        label="ระบุเพิ่มเติม"
        dataKey="loan_customer_info.occupation_detail"
      />
      <PageField
        field={fields.businessType}
        label="ประเภท"
        text={fields.businessType.value?.businessDescTh}
        onOpen={() => holder.chooseBusinessType(customer)}
        dataKey="loan_customer_info.business_type"
      />
      <ChoiceField
        field={fields.status}
        label="สถานะการจ้างงาน"
        options={lists.statuses.map((value) => ({ value, label: value.employmentStatusDescTh }))}
        {...choiceKeys('employment_status')}
      />
      <ChoiceField
        field={fields.characteristic}
        label="ลักษณะการจ้างงาน"
        options={lists.characteristics.map((value) => ({
          value,
          label: value.employmentCharacteristicDescTh,
        }))}
        {...choiceKeys('employment_characteristic')}
      />
      <TextField
        field={fields.companyName}
        label="ชื่อบริษัท"
        dataKey="loan_customer_info.company_name"
      />
      <TextField
        field={fields.workPhone}
        label="เบอร์ที่ทำงาน"
        typing={typings.workPhone}
        dataKey="loan_customer_info.work_phone_number"
      />
      <PageField
        field={fields.workAddress}
        label="ที่อยู่ที่ทำงาน"
        text={formatAddress(fields.workAddress.value)}
        onOpen={() => holder.editAddress(customer, 'workAddress')}
        dataKey="loan_customer_info.work_address"
      />
    </Fields>
  )
}
