import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { WheelField } from '../../../ui/form/WheelField'
import { VoskPage } from '../../parts/VoskPage'
import { longest } from './internationalForm'
import {
  type InternationalAddressInput,
  VoskInternationalAddressHolder,
} from './VoskInternationalAddressHolder'

/** Asks where the spouse lives abroad. */
export function VoskInternationalAddressPage(input: InternationalAddressInput) {
  const holder = useStateHolder(VoskInternationalAddressHolder, input)
  const { fields } = holder.form
  const typed = (name: keyof typeof longest, label: string, dataKey: string) => (
    <TextField
      field={fields[name]}
      label={label}
      hint={label}
      typing={{ ...typings.text, most: longest[name] }}
      dataKey={dataKey}
    />
  )
  return (
    <VoskPage
      title="ที่อยู่ในต่างประเทศของคู่สมรส"
      back={{ run: () => holder.leave() }}
      footer={
        <Button
          label="เพิ่มที่อยู่"
          disabled={!holder.form.right}
          onClick={() => holder.add()}
          dataKey="add_address_button"
        />
      }
    >
      <Fields>
        {typed('houseNumber', 'บ้านเลขที่', 'house_number_input_field')}
        {typed('road', 'ถนน', 'road_input_field')}
        {typed('city', 'เมือง', 'city_input_field')}
        {typed('state', 'รัฐ', 'state_input_field')}
        {typed('zipCode', 'รหัสไปรษณีย์', 'zip_code_input_field')}
        <WheelField
          field={fields.country}
          label="ประเทศ"
          hint="ประเทศ"
          choices={holder.countries.value}
          dataKey="country_with_drop_down_list"
        />
      </Fields>
    </VoskPage>
  )
}
