/*
 * Draws the spouse's part of the personal information page, and nothing at all unless the form's
 * marital status counts as married. As with the applicant, the bank's labels are matched by code
 * to controls that write into the shared form. Nationality decides which of two controls edits the
 * reference number, and both use the same field.
 */
import { CheckField } from '../../../ui/form/CheckField'
import { DateField } from '../../../ui/form/DateField'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { WheelField } from '../../../ui/form/WheelField'
import { BankText } from '../../parts/BankText'
import { birthdays } from '../../parts/birthday'
import { Heading } from '../../parts/Heading'
import { LabelList } from '../../parts/LabelList'
import { findCountries } from '../../parts/lists'
import { AddressField, type SectionProps } from './ApplicantFields'
import { findTitles } from './lists'
import { isMarried, isThai, type SpouseQuestion } from './personForm'
import { addressTitles } from './VoskPersonalInformationHolder'

/**
 * The limit comes after the spread, so that it replaces one that typings.text may bring.
 */
const name = { ...typings.text, most: 30 }
/**
 * Strips everything but digits, Latin letters, Thai characters in the two ranges, spaces and
 * hyphens, so TK-1/2 becomes TK-12.
 */
const passport = {
  read: (typed: string) => typed.replace(/[^\da-zA-Z\u0E01-\u0E39\u0E40-\u0E4C\s-]/g, ''),
  most: 50,
}

/** Whom the applicant is married to. */
export function SpouseFields({ holder, applicant }: SectionProps) {
  const { known, form } = applicant
  const { fields } = form
  // Hides the questions without clearing them: whoever switches to single and back still finds the
  // details. They aren't sent meanwhile, because the form's answers leave them out.
  if (!isMarried(form.values)) return null

  const thai = isThai(form.values)
  const born = fields.spouseBirthdate.value
  const { spouseInfo, labelList } = known
  // Builds the two keys of a control: Title with Dropdown gives PersonalInfo.spouseTitleLabel and
  // PersonalInfo.spouseTitleDropdown. Without a second argument the ending is Input.
  const keys = (name: string, control = 'Input') => ({
    labelKey: `PersonalInfo.spouse${name}Label`,
    dataKey: `PersonalInfo.spouse${name}${control}`,
  })
  return (
    <>
      <Heading
        text={labelList?.find(({ labelCode }) => labelCode === 'SPOUSE_SECTION')?.label}
        dataKey="PersonalInfo.spouseSection"
      />
      <LabelList<SpouseQuestion>
        labels={labelList}
        parts={{
          SPOUSE_TITLE: (words) => (
            <WheelField
              {...words}
              field={fields.spouseTitle}
              choices={() => holder.find(findTitles)}
              {...keys('Title', 'Dropdown')}
            />
          ),
          SPOUSE_FIRSTNAME: (words) => (
            <TextField
              {...words}
              field={fields.spouseFirstname}
              typing={name}
              {...keys('FirstName')}
            />
          ),
          SPOUSE_LASTNAME: (words) => (
            <TextField
              {...words}
              field={fields.spouseLastname}
              typing={name}
              {...keys('LastName')}
            />
          ),
          // The form holds 1990-02-03 where the bank sent 1990-02-03T00:00:00+07:00, hence the
          // comparison by beginning. The check on born comes first because every string starts
          // with the empty one, so a cleared date would otherwise match.
          SPOUSE_DOB: (words) => (
            <DateField
              {...words}
              field={fields.spouseBirthdate}
              {...birthdays()}
              // The bank's own day reads as it was sent.
              text={born && spouseInfo?.birthdate?.startsWith(born) ? born : undefined}
              {...keys('DOB')}
            />
          ),
          SPOUSE_NATIONALITY: (words) => (
            <WheelField
              {...words}
              field={fields.spouseNationality}
              choices={() => holder.find(findCountries)}
              onChoose={() => {
                // The reference number belongs to the old nationality. Left in place, a passport
                // number would turn up in the field for a citizen's number, or the reverse.
                fields.spouseReferenceNo.value = ''
              }}
              {...keys('Nationality')}
            />
          ),
          // The bank may list this label and the next one together; the nationality lets just one
          // of them draw a field.
          SPOUSE_CID: (words) =>
            thai && (
              <TextField
                {...words}
                field={fields.spouseReferenceNo}
                typing={typings.citizenId}
                {...keys('RefNo')}
              />
            ),
          // Any nationality but Thai comes here, with the looser typing that allows letters,
          // spaces and hyphens.
          SPOUSE_PID: (words) =>
            !thai && (
              <TextField
                {...words}
                field={fields.spouseReferenceNo}
                typing={passport}
                {...keys('RefNo')}
              />
            ),
          // The bank's label and note go to the checkbox, so the address field gets its own title
          // and only the hint. Ticking the box sets sameAddress, and the request then carries no
          // spouse address.
          SPOUSE_LOCAL_ADDR: ({ label, hint, note }) => (
            <>
              <CheckField field={fields.sameAddress} dataKey="PersonalInfo.spouseAddressCheckBox">
                <span data-key="PersonalInfo.spouseAddressLabel">{label}</span>
                <BankText html={note} dataKey="PersonalInfo.spouseAddressDes" />
              </CheckField>
              <AddressField
                {...{ holder, applicant, hint }}
                label={addressTitles.spouseAddress}
                name="spouseAddress"
                dataKey="spouseAddress"
              />
            </>
          ),
        }}
      />
    </>
  )
}
