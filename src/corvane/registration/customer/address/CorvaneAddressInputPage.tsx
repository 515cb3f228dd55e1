/*
 * Lays out the address form: the area as one field that opens the chain of lists, the other parts
 * as text fields, and a button that saves. The fields belong to the holder's form, so what is
 * typed or chosen is there when the holder saves.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { Fields } from '../../../../ui/form/Fields'
import { PageField } from '../../../../ui/form/PageField'
import { TextField } from '../../../../ui/form/TextField'
import { Page } from '../../../../ui/Page'
import { type AddressInput, CorvaneAddressHolder } from './CorvaneAddressHolder'
import css from './CorvaneAddressInputPage.module.css'
import { formatArea } from './formatAddress'

/** Asks where the customer lives or works, and hands back the address that the bank has taken. */
export function CorvaneAddressInputPage(input: AddressInput) {
  // The page's input goes to the holder unchanged, so a successful save and the back arrow report
  // through the same done.
  const holder = useStateHolder(CorvaneAddressHolder, input)
  // Taken from the form that the holder built, which already contains the parts of an address
  // given in the input.
  const { fields } = holder.form
  // Going back calls done without an address, which is how the opener can tell it from a save. The
  // kind of address changes the title alone; the fields are the same for home and work.
  return (
    <Page
      title={input.kind === 'workAddress' ? 'แก้ไขที่อยู่ที่ทำงาน' : 'แก้ไขที่อยู่ที่ติดต่อได้'}
      back={{ key: 'address_input.button.back', run: () => input.done() }}
      scrollKey="address_input.scroll_view"
    >
      <Fields>
        <PageField
          field={fields.area}
          label="จังหวัด"
          text={formatArea(fields.area.value)}
          onOpen={() => holder.chooseArea()}
          dataKey="address_input.province"
        />
        <TextField
          field={fields.numberLocal}
          label="บ้านเลขที่"
          dataKey="address_input.text.house_number"
        />
        <TextField field={fields.mooLocal} label="หมู่" dataKey="address_input.text.moo" />
        <div class={css.pair}>
          <TextField field={fields.unitLocal} label="ห้อง" dataKey="address_input.text.room" />
          <TextField field={fields.floorLocal} label="ชั้น" dataKey="address_input.text.floor" />
        </div>
        <TextField
          field={fields.villageLocal}
          label="ชื่อหมู่บ้าน/อาคาร"
          dataKey="address_input.text.village_or_building"
        />
        <TextField field={fields.trokLocal} label="ตรอก" dataKey="address_input.text.trok" />
        <TextField field={fields.alleyLocal} label="ซอย" dataKey="address_input.text.soi" />
        <TextField field={fields.roadLocal} label="ถนน" dataKey="address_input.text.road" />
        <Button label="บันทึก" onClick={() => holder.save()} dataKey="address_input.button.save" />
      </Fields>
    </Page>
  )
}
