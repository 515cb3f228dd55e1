import { maskMobile } from '../../../../text/maskMobile'
import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { Fields } from '../../../../ui/form/Fields'
import { FixedField } from '../../../../ui/form/FixedField'
import { PageField } from '../../../../ui/form/PageField'
import { formatAddress } from '../address/formatAddress'
import type { CorvaneCustomerInfoHolder, Customer } from './CorvaneCustomerInfoHolder'
import { choiceKeys } from './choiceKeys'
import css from './GeneralFields.module.css'

interface SectionProps {
  holder: CorvaneCustomerInfoHolder
  customer: Customer
}

/** Who the customer is. What only a branch may change is told, but not asked. */
export function GeneralFields({ holder, customer }: SectionProps) {
  const { profile } = customer.known
  const { fields } = customer.form
  const mobileNumber = fields.mobileNumber.value
  const mobileNumbers = new Set([...profile.mobileNumbers, mobileNumber])
  mobileNumbers.delete('')
  const registered = formatAddress(profile.registeredAddress)
  return (
    <Fields>
      <p class={css.note}>{'หากไม่สามารถแก้ไขข้อมูลส่วนที่ต้องการได้\nกรุณาติดต่อสาขาธนาคารWKRก่อนกด ยืนยัน'}</p>
      <PageField
        field={fields.title}
        label="คำนำหน้าชื่อ"
        text={fields.title.value?.longPrefixTh}
        onOpen={() => holder.chooseTitle(customer)}
        dataKey="loan_customer_info.title"
      />
      <FixedField
        label="ชื่อ"
        text={profile.firstNameTh}
        dataKey="loan_customer_info.text.first_name"
      />
      {profile.middleNameTh && (
        <FixedField
          label="ชื่อกลาง"
          text={profile.middleNameTh}
          dataKey="loan_customer_info.middle_name"
        />
      )}
      <FixedField label="นามสกุล" text={profile.lastNameTh} dataKey="loan_customer_info.last_name" />
      <ChoiceField
        field={fields.mobileNumber}
        label="เบอร์มือถือ"
        note="รหัส OTP จะถูกส่งไปที่เบอร์นี้"
        options={Array.from(mobileNumbers, (value) => {
          const label = maskMobile(value)
          return { value, label, dataKey: label }
        })}
        disabled={mobileNumbers.size < 2}
        {...choiceKeys('mobile_number')}
      />
      <FixedField label="อีเมล" text={profile.email} dataKey="loan_customer_info.email" />
      <PageField
        field={fields.contactAddress}
        label="ที่อยู่ที่ติดต่อได้"
        text={formatAddress(fields.contactAddress.value)}
        onOpen={() => holder.editAddress(customer, 'contactAddress')}
        dataKey="loan_customer_info.address"
      />
      {registered && (
        <FixedField
          label="ที่อยู่ตามบัตรประจำตัวประชาชน/ทะเบียนบ้าน"
          text={registered}
          dataKey="loan_customer_info.registered_address"
        />
      )}
    </Fields>
  )
}
