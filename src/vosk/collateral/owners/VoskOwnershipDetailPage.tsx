import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { DateField } from '../../../ui/form/DateField'
import type { FieldProps } from '../../../ui/form/FieldFrame'
import { Fields } from '../../../ui/form/Fields'
import { PageField } from '../../../ui/form/PageField'
import { RadioField } from '../../../ui/form/RadioField'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { WheelField } from '../../../ui/form/WheelField'
import { addressText } from '../../address/VoskAddress'
import { birthdays } from '../../parts/birthday'
import { Heading } from '../../parts/Heading'
import { wordsOf } from '../../parts/LabelList'
import { VoskPage } from '../../parts/VoskPage'
import { type OwnerInput, VoskOwnershipDetailHolder } from './VoskOwnershipDetailHolder'

const name = { ...typings.text, most: 30 }

/** Asks for one owner of the home, and hands them back; nothing when the customer turns back. */
export function VoskOwnershipDetailPage(input: OwnerInput) {
  const holder = useStateHolder(VoskOwnershipDetailHolder, input)
  const known = holder.known.value
  const { fields } = holder.form
  const words = (code: string) =>
    wordsOf(known?.labelList?.find(({ labelCode }) => labelCode === code))
  const field = <Value,>(
    field: FieldProps<Value>['field'],
    code: string,
    key: string,
    control = 'Input',
  ) => ({
    field,
    ...words(code),
    labelKey: `CollateralInfo.${key}Label`,
    starKey: `CollateralInfo.${key}RequiredSymbol`,
    dataKey: `CollateralInfo.${key}${control}`,
  })
  const birthday = { ...birthdays(), pattern: 'd MMM yyyy' }
  return (
    <VoskPage
      title="เพิ่มผู้ถือกรรมสิทธิ์"
      keys={{ page: 'CollateralInfo', title: 'title' }}
      back={{ run: () => holder.back() }}
      chat="collateral_ownership_detail"
      footer={
        known && (
          <Button
            label="เพิ่ม"
            onClick={() => holder.add()}
            dataKey="collateralOwnershipSelection.confirmButton"
          />
        )
      }
    >
      {known && (
        <>
          <Heading text={words('OWNERSHIP_TITLE').label} />
          <Fields>
            <WheelField
              {...field(fields.title, 'TITLE_FAMILY_MEMBER', 'title', 'Dropdown')}
              choices={holder.titles}
            />
            <TextField {...field(fields.firstName, 'NAME_FAMILY_MEMBER', 'name')} typing={name} />
            <TextField
              {...field(fields.lastName, 'SURNAME_FAMILY_MEMBER', 'surname')}
              typing={name}
            />
            <DateField
              {...field(fields.birthDate, 'OWNERSHIP_BIRTHDATE', 'birthDate')}
              {...birthday}
            />
            <TextField
              {...field(fields.refNo, 'REF_NUMBER_CID_FAMILY_MEMBER', 'referenceNumber')}
              typing={typings.citizenId}
            />
            <WheelField
              {...field(fields.relationship, 'RELATIONSHIP', 'title', 'Dropdown')}
              choices={holder.relationships}
            />
            <RadioField
              {...field(fields.spouseStatus, 'TITLE_OF_SPOUSE_FAMILY_MEMBER', 'spouse')}
              options={(['0', '1'] as const).map((value, place) => ({
                value,
                label: words(`TITLE_OF_SPOUSE_FAMILY_MEMBER_RDO${place + 1}`).label,
                dataKey: `CollateralInfo.option${value}Radio`,
                labelKey: `CollateralInfo.option${value}Description`,
              }))}
            />
            <WheelField
              {...field(fields.spouseTitle, 'TITLE_OF_SPOUSE', 'spouseTitle', 'Dropdown')}
              choices={holder.titles}
            />
            <TextField
              {...field(fields.spouseFirstName, 'NAME_OF_SPOUSE_FAMILY_MEMBER', 'nameOfSpouse')}
              typing={name}
            />
            <TextField
              {...field(
                fields.spouseLastName,
                'SURNAME_OF_SPOUSE_FAMILY_MEMBER',
                'surnameOfSpouse',
              )}
              typing={name}
            />
            <DateField
              {...field(fields.spouseBirthDate, 'BIRTHDATE_OF_SPOUSE_FAMILY_MEMBER', 'birthDate')}
              {...birthday}
            />
            <TextField
              {...field(fields.spouseRefNo, 'REF_NUMBER_CID_SPOUSE', 'referenceSpouseNumber')}
              typing={typings.citizenId}
            />
            <PageField
              {...field(fields.spouseAddress, 'SPOUSE_ADDRESS', 'spouseAddress')}
              text={addressText(fields.spouseAddress.value)}
              onOpen={() => holder.enterAddress()}
              labelKey="OccupationInfo.spouseAddressLabel"
              starKey="OccupationInfo.spouseAddressRequired"
              dataKey="OccupationInfo.spouseAddressTextBox"
            />
          </Fields>
        </>
      )}
    </VoskPage>
  )
}
