/*
 * Draws the applicant's part of the personal information page. The bank's labelList supplies the
 * questions and their words, and the parts given to LabelList say which control belongs to which
 * label code. Name, birth date and email are read straight from the bank's reply and can't be
 * changed here, while the other controls write into the fields of the shared form. Addresses are
 * edited on a page of their own, through the holder.
 */
import { FixedField } from '../../../ui/form/FixedField'
import { PageField } from '../../../ui/form/PageField'
import { WheelField } from '../../../ui/form/WheelField'
import { addressText } from '../../address/VoskAddress'
import { Heading } from '../../parts/Heading'
import { type FieldWords, LabelList } from '../../parts/LabelList'
import { named } from '../../parts/lists'
import { Remark } from '../../parts/Remark'
import { findEducations, findMaritalStatuses } from './lists'
import type { ApplicantQuestion } from './personForm'
import type {
  Applicant,
  addressTitles,
  VoskPersonalInformationHolder,
} from './VoskPersonalInformationHolder'

/**
 * Both sections of the page take the same applicant, so the marital status chosen in this one
 * decides whether the spouse's section appears.
 */
export interface SectionProps {
  holder: VoskPersonalInformationHolder
  applicant: Applicant
}

export function ApplicantFields({ holder, applicant }: SectionProps) {
  // known stays as the bank sent it; form holds what the customer has changed since.
  const { known, form } = applicant
  const { fields } = form
  const section = known.labelList?.find(({ labelCode }) => labelCode === 'PERSONAL_SECTION')
  // Takes the value first and the bank's words later, so that each call gives a function which
  // fits into parts. The key personalDOB, for instance, becomes PersonalInfo.personalDOBLabel and
  // PersonalInfo.personalDOBDes.
  const fixed = (text: string | undefined, key: string) => (words: FieldWords) => (
    <FixedField
      label={words.label}
      text={text ?? ''}
      labelKey={`PersonalInfo.${key}Label`}
      valueKey={`PersonalInfo.${key}Des`}
    />
  )
  return (
    <>
      <Heading
        text={holder.journey.isCoBorrower ? 'ข้อมูลผู้กู้ร่วม' : section?.label}
        dataKey="PersonalInfo.personalSection"
      />
      <Remark text={section?.moreInformation} keys={{ text: 'PersonalInfo.personalRemark' }} />
      <LabelList<ApplicantQuestion>
        labels={known.labelList}
        parts={{
          NAME: fixed(known.name, 'personalName'),
          DOB: fixed(known.birthdate, 'personalDOB'),
          EMAIL: fixed(known.email, 'personalEmail'),
          REG_ADDR: (words) => (
            <AddressField
              {...words}
              {...{ holder, applicant }}
              name="registrationAddress"
              dataKey="personalRegisAddress"
            />
          ),
          MAILING_ADDR: (words) => (
            <AddressField
              {...words}
              {...{ holder, applicant }}
              name="mailingAddress"
              dataKey="personalMailingAddress"
            />
          ),
          // A number for which named gives nothing is dropped by flatMap, and a reply without
          // numbers leaves an empty list instead of failing.
          MOBILE: (words) => (
            <WheelField
              {...words}
              field={fields.mobileNo}
              choices={known.mobile?.secureMobile?.flatMap((number) => named(number) ?? []) ?? []}
              labelKey="PersonalInfo.personalMobileLabel"
              dataKey="PersonalInfo.personalMobileDropdown"
              noteKey="PersonalInfo.personalMobileRemark"
            />
          ),
          // The choices are a function, so drawing this section doesn't itself look up the list;
          // the field does that by calling it. The marital status below works the same way.
          EDUCATION: (words) => (
            <WheelField
              {...words}
              field={fields.education}
              choices={() => holder.find(findEducations)}
              labelKey="PersonalInfo.personalEducationLabel"
              dataKey="PersonalInfo.personalEducationDropdown"
            />
          ),
          MARITAL_STATUS: (words) => (
            <WheelField
              {...words}
              field={fields.maritalStatus}
              choices={() => holder.find(findMaritalStatuses)}
              labelKey="PersonalInfo.personalMaritalStatusLabel"
              dataKey="PersonalInfo.personalMaritalStatusDropdown"
            />
          ),
        }}
      />
    </>
  )
}

interface AddressFieldProps extends SectionProps, FieldWords {
  /**
   * Must be a key of addressTitles, because it selects both the form field here and the title of
   * the page that editAddress opens.
   */
  name: keyof typeof addressTitles
  dataKey: string
}

/** An address that lacks something counts as none, but needn't be typed anew. */
export function AddressField(props: AddressFieldProps) {
  // What remains in words is the label, hint and note, and only these are passed through to the
  // field.
  const { holder, applicant, name, dataKey, ...words } = props
  const field = applicant.form.fields[name]
  return (
    <PageField
      {...words}
      field={field}
      text={field.wrong ? undefined : addressText(field.value)}
      onOpen={() => holder.editAddress(applicant, name)}
      labelKey={`PersonalInfo.${dataKey}Label`}
      dataKey={`PersonalInfo.${dataKey}Input`}
    />
  )
}
