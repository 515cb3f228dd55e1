/*
 * Draws the form for one address and leaves its rules to VoskAddressHolder. House number, room,
 * floor, building and the way are typed; the area is chosen through the holder's lists, opened
 * from the province field, and its other three parts are just shown. The button follows the form's
 * state and leads to `confirm`, which hands the address to `input.done`, while turning back calls
 * the same function with nothing.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/form/Fields'
import { FixedField } from '../../ui/form/FixedField'
import { PageField } from '../../ui/form/PageField'
import { TextField } from '../../ui/form/TextField'
import { typings } from '../../ui/form/typings'
import { VoskPage } from '../parts/VoskPage'
import { longest } from './addressForm'
import { type AddressInput, VoskAddressHolder } from './VoskAddressHolder'
import css from './VoskAddressPage.module.css'

/** Asks for an address or for changes of one, and hands back the new one; nothing when the customer turns back. */
export function VoskAddressPage(input: AddressInput) {
  const holder = useStateHolder(VoskAddressHolder, input)
  const { fields } = holder.form
  const { area } = fields

  // A plain function called in place, not a component: a component defined in here would be a new
  // one at each drawing, and its text box would be built anew while the customer types. The name
  // has to have an entry in `longest`, which sets the most signs the box takes. One key gives the
  // others: "moo_input" leads to "title_moo_input", "required_moo_input" and "input_moo_input".
  const typed = (name: keyof typeof longest, label: string, key: string) => (
    <TextField
      field={fields[name]}
      label={label}
      hint={label}
      typing={{ ...typings.text, most: longest[name] }}
      boxKey={key}
      labelKey={`title_${key}`}
      starKey={`required_${key}`}
      dataKey={`input_${key}`}
    />
  )
  // Reads one part of the chosen area, which the customer can't type. While there is no area, or
  // that part is empty, a text says that it appears once a province is chosen. All three parts
  // change together, because they come from the same field.
  const found = (name: keyof NonNullable<typeof area.value>, label: string, key: string) => (
    <FixedField
      label={label}
      text={area.value?.[name] || 'จะแสดงเมื่อเลือกจังหวัด'}
      dataKey={key}
      labelKey={`top_${key}`}
      valueKey={`bottom_${key}`}
    />
  )

  return (
    <VoskPage
      title={input.title}
      keys={{ page: 'VOSKAddressKey', title: 'title' }}
      back={{ run: () => input.done() }}
      scrollKey="VOSKAddressKey.singleChildScrollView"
      footer={
        <Button
          label={input.button ?? 'เพิ่มที่อยู่'}
          disabled={!holder.form.right}
          onClick={() => holder.confirm()}
          dataKey="next_btn"
        />
      }
    >
      <Fields>
        {typed('addressNumber', 'บ้านเลขที่', 'house_number_input')}
        <div class={css.pair}>
          {typed('unitNumber', 'ห้อง', 'unit_input')}
          {typed('floorNumber', 'ชั้น', 'floor_input')}
        </div>
        {typed('addressVillage', 'หมู่บ้าน/อาคาร', 'village_input')}
        {typed('addressMoo', 'หมู่', 'moo_input')}
        {typed('addressSoi', 'ซอย', 'alley_input')}
        {typed('addressThanon', 'ถนน', 'road_input')}
        <PageField
          field={area}
          label="จังหวัด"
          hint="เลือกจังหวัด"
          text={area.value?.addressProvince}
          onOpen={() => holder.chooseArea()}
          boxKey="province_and_address_search"
          labelKey="label_province_and_address_search"
          starKey="label_required_province_and_address_search"
          dataKey="text_field_province_and_address_search"
        />
        {found('addressDistrict', 'เขต/อำเภอ', 'district_auto_filled')}
        {found('addressSubdistrict', 'แขวง/ตำบล', 'sub_district_auto_filled')}
        {found('addressZipCode', 'รหัสไปรษณีย์', 'postal_code_auto_filled')}
      </Fields>
    </VoskPage>
  )
}
