/*
 * Lays out the form for a registration book: type of vehicle, plate, province, year and brand. The
 * inputs are bound to the fields of the holder's form, so the page keeps no values of its own.
 * Rules for what is missing, and the making of the document, lie with the holder and
 * `DocumentFormPage`.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { PageField } from '../../../../ui/form/PageField'
import { TextField } from '../../../../ui/form/TextField'
import { keepWords } from '../../../../ui/keepWords'
import { choices } from '../form/choices'
import type { FormInput } from '../form/DocumentFormHolder'
import { DocumentFormPage } from '../form/DocumentFormPage'
import { yearsBack } from '../form/years'
import { CorvaneVehicleRegistrationHolder } from './CorvaneVehicleRegistrationHolder'

/**
 * These texts are more than labels: the chosen one goes to the bank as `vehicleType`. The two for
 * motorcycles have to equal the holder's `motorcycles` letter for letter, or such a vehicle would
 * be handed in as a car.
 */
const vehicleTypes = [
  'รถยนต์นั่งส่วนบุคคลไม่เกิน 7 คน',
  // The bank knows it by this spelling.
  'รถยนต์นั่งสวนบุคคลเกิน 7 คน',
  'รถยนต์บรรทุกส่วนบุคคล',
  'รถยนต์รับจ้างบรรทุกคนโดยสารไม่เกิน 7 คน',
  'รถยนต์รับจ้างสามล้อ',
  'รถจักรยานยนต์',
  'รถจักรยานยนต์สาธารณะ',
  'อื่นๆ',
]

/**
 * The chosen name goes to the bank unchanged as `vehicleBrand`, and the customer sees it again on
 * review.
 */
const brands = [
  'BMW',
  'FORD',
  'HONDA',
  'HYUNDAI',
  'ISUZU',
  'KAWASAKI',
  'MAZDA',
  'MERCEDES BENZ',
  'MITSUBISHI',
  'NISSAN',
  'SUZUKI',
  'TOYOTA',
  'VOLKSWAGEN',
  'YAMAHA',
  'อื่นๆ',
]

/** Thai letters, digits, blanks and hyphens. */
const plate = { read: (typed: string) => typed.replace(/[^\u0E00-\u0E7F0-9\s-]/g, ''), most: 20 }

/** Describes a vehicle's registration book. */
export function CorvaneVehicleRegistrationPage(input: FormInput) {
  const holder = useStateHolder(CorvaneVehicleRegistrationHolder, input)
  // Each name is a key of the holder's `blank`; a further input needs its key there first.
  const { vehicleType, number, province, year, brand } = holder.form.fields
  // `plate.read` drops Latin letters and signs but keeps the hyphen: 'AB-กข 1234' becomes '-กข
  // 1234'. The province has no list of its own here, as opening its field runs
  // `holder.chooseProvince`.
  return (
    <DocumentFormPage
      holder={holder}
      title="เล่มทะเบียนรถ"
      needed={keepWords('เล่มทะเบียนรถ (ใบคู่มือจดทะเบียน) หน้ารายการจดทะเบียนและหน้าที่มีชื่อคุณเป็นเจ้าของรถ')}
    >
      <ChoiceField
        field={vehicleType}
        label="ประเภทรถ"
        options={choices(vehicleTypes, 'tv')}
        boxKey="loyalty.vehicleTypeDropdown"
        dataKey="loyalty.btVehicleTypeDropdown"
      />
      <TextField
        field={number}
        label="เลขทะเบียนรถ"
        typing={plate}
        boxKey="loyalty.common.customTextField.textField"
        dataKey="loyalty.common.customTextField.textField2"
      />
      <PageField
        field={province}
        label="จังหวัด"
        text={province.value}
        onOpen={() => holder.chooseProvince()}
        dataKey="loyalty.provinceDropdown"
      />
      <ChoiceField
        field={year}
        label="ปีที่จดทะเบียน"
        options={choices(yearsBack(40))}
        valueKey="loyalty.dateField"
      />
      <ChoiceField
        field={brand}
        label="ยี่ห้อรถ"
        options={choices(brands, 'ti')}
        boxKey="loyalty.brandDropdown"
        dataKey="loyalty.btBrandDropdown"
      />
    </DocumentFormPage>
  )
}
