/*
 * Lays out the form for a house registration and binds each input to a field of the state holder.
 * The values, their rules and the document made of them stay in the holder, so the page keeps no
 * state of its own. DocumentFormPage gets the same holder, together with the inputs as its
 * children.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { RadioField } from '../../../../ui/form/RadioField'
import { TextField } from '../../../../ui/form/TextField'
import { typings } from '../../../../ui/form/typings'
import { keepWords } from '../../../../ui/keepWords'
import { choices } from '../form/choices'
import type { FormInput } from '../form/DocumentFormHolder'
import { DocumentFormPage } from '../form/DocumentFormPage'
import { yearsBack } from '../form/years'
import { CorvaneHouseRegistrationHolder } from './CorvaneHouseRegistrationHolder'

/**
 * The holder passes the value of the chosen option on unchanged, both as houseType in the metadata
 * and as a line of the details.
 */
const houseTypes = [
  'บ้าน',
  'อาคารชุด (คอนโด/อพาร์ตเมนต์/แฟลต)',
  'อาคารพาณิชย์',
  'สถานที่ราชการ',
  'ทะเบียนบ้านชั่วคราว',
  'อื่นๆ',
]

/** Describes a copy of a house registration. */
export function CorvaneHouseRegistrationPage(input: FormInput) {
  const holder = useStateHolder(CorvaneHouseRegistrationHolder, input)
  // Two inputs have limits that belong to rules in the holder. The typing of code has 11 as its
  // most, and the rule refuses fewer than 11. The years offered run from the present one to 100
  // before it, 101 in number, and the oldest of them is the last that the rule accepts.
  const { houseType, code, ownership, year } = holder.form.fields
  return (
    <DocumentFormPage
      holder={holder}
      title="สำเนาทะเบียนบ้าน"
      needed={keepWords('สำเนาทะเบียนบ้านหน้าแรก และหน้าที่มีชื่อคุณ')}
    >
      <ChoiceField
        field={houseType}
        label="ประเภทบ้าน"
        options={choices(houseTypes, 'ti')}
        boxKey="loyalty.tfTitle"
        dataKey="loyalty.btTitle"
      />
      <TextField
        field={code}
        label="เลขรหัสประจำบ้าน"
        typing={{ ...typings.postalCode, most: 11 }}
        boxKey="loyalty.common.customTextField.textField"
        dataKey="loyalty.common.customTextField.textField2"
      />
      <RadioField
        field={ownership}
        label="คุณเป็นเจ้าบ้านหรือผู้อาศัย"
        options={choices(['เจ้าบ้าน', 'ผู้อาศัย'])}
      />
      <ChoiceField
        field={year}
        label="วันเดือนปีที่กำหนดบ้านเลขที่"
        options={choices(yearsBack(100))}
        valueKey="loyalty.dateField"
      />
    </DocumentFormPage>
  )
}
