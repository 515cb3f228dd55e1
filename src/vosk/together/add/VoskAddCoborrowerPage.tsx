import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { DateField } from '../../../ui/form/DateField'
import type { FieldProps } from '../../../ui/form/FieldFrame'
import { Fields } from '../../../ui/form/Fields'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { WheelField } from '../../../ui/form/WheelField'
import { birthdays } from '../../parts/birthday'
import { Heading } from '../../parts/Heading'
import { wordsOf } from '../../parts/LabelList'
import { Remark } from '../../parts/Remark'
import { VoskPage } from '../../parts/VoskPage'
import { type AddCoborrowerInput, VoskAddCoborrowerHolder } from './VoskAddCoborrowerHolder'

const key = (name: string) => `AddCoborrower.${name}`
const name = { ...typings.text, most: 20 }

export function VoskAddCoborrowerPage(input: AddCoborrowerInput) {
  const holder = useStateHolder(VoskAddCoborrowerHolder, input)
  const asked = holder.asked.value
  const { form } = holder
  const { fields } = form
  const find = (code: string) => asked?.labelList?.find(({ labelCode }) => labelCode === code)
  const section = find('SECTION')
  const field = <Value,>(
    field: FieldProps<Value>['field'],
    code: string,
    name: string,
    whole = 'TitleWithTextInput',
  ) => ({
    field,
    ...wordsOf(find(code)),
    boxKey: key(name + whole),
    labelKey: key(`${name}InputLabel`),
    dataKey: key(`${name}Input`),
  })
  return (
    <VoskPage
      title="เพิ่มผู้กู้ร่วม"
      keys={{ page: 'AddCoborrower', frame: 'navigationBar' }}
      back={{ run: () => holder.back() }}
      chat="add_coborrower"
      footer={
        asked && (
          <Button
            label="เพิ่ม"
            disabled={!form.right}
            onClick={() => holder.add()}
            dataKey={key('addCoborrowerButton')}
          />
        )
      }
    >
      {asked && (
        <>
          <Heading text={section?.label} dataKey={key('addCoborrowerSectionTitle')} />
          <Remark text={section?.remark} />
          <Fields>
            <WheelField
              {...field(fields.title, 'TITLE', 'title', 'Dropdown')}
              choices={asked.titles}
            />
            <TextField {...field(fields.firstName, 'FIRSTNAME', 'firstname')} typing={name} />
            <TextField {...field(fields.lastName, 'LASTNAME', 'lastname')} typing={name} />
            <DateField
              {...field(fields.birthdate, 'DOB', 'dob')}
              {...birthdays()}
              pattern="dd MMM yyyy"
            />
            <TextField {...field(fields.cid, 'CID', 'cid')} typing={typings.citizenId} />
            <TextField {...field(fields.mobileNo, 'MOBILE', 'mobileNo')} typing={typings.phone} />
            <WheelField
              {...field(fields.relationship, 'RELATIONSHIP', 'relationship', 'Dropdown')}
              choices={asked.relationships}
            />
          </Fields>
        </>
      )}
    </VoskPage>
  )
}
