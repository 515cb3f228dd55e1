import { PageField } from '../../../ui/form/PageField'
import { SuggestField } from '../../../ui/form/SuggestField'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { WheelField } from '../../../ui/form/WheelField'
import { WheelsField } from '../../../ui/form/WheelsField'
import { addressText } from '../../address/VoskAddress'
import { type FieldWords, LabelList, type Parts } from '../../parts/LabelList'
import { findCountries } from '../../parts/lists'
import { durationText, durationWheels, settleDuration } from './duration'
import { findBusinessTypes, findCharacters, findPositions, findStatuses } from './lists'
import { groupsOf, kindOf, type Question, questionsIn } from './occupationForm'
import type { VoskOccupationInfoHolder, Worker } from './VoskOccupationInfoHolder'

interface WorkFieldsProps {
  holder: VoskOccupationInfoHolder
  worker: Worker
}

/** The page keys of a field: of the whole, of its label, and of what is filled in. */
const keys = (name: string, control: string, label = 'Label') => ({
  boxKey: `OccupationInfo.${name}`,
  labelKey: `OccupationInfo.${name}${label}`,
  starKey: `OccupationInfo.${name}RequiredSymbol`,
  dataKey: `OccupationInfo.${name}${control}`,
})

/** The bank asks everybody the first questions; the others depend on the kind of work. */
export function WorkFields({ holder, worker }: WorkFieldsProps) {
  const { known, form } = worker
  const { fields } = form
  const kind = kindOf(form.values)
  const duration =
    (name: 'stay' | 'experience', key: string, control = 'TextField') =>
    (words: FieldWords) => (
      <WheelsField
        {...words}
        field={fields[name]}
        wheels={durationWheels}
        settle={settleDuration}
        text={durationText(fields[name].value)}
        {...keys(key, control)}
        pickerKey={`OccupationInfo.${key}Picker`}
        buttonKey={`OccupationInfo.${key}Button`}
      />
    )
  const amount = (name: 'income' | 'extraIncome', key: string) => (words: FieldWords) => (
    <TextField {...words} field={fields[name]} typing={typings.satang} {...keys(key, 'Input')} />
  )

  const parts: Parts<Question> = {
    OCC_GROUP: (words) => (
      <WheelField
        {...words}
        field={fields.group}
        choices={groupsOf(known)}
        onChoose={() => holder.notice(worker)}
        {...keys('groupCode', 'Dropdown', 'Title')}
      />
    ),
    JOB_TITLE: (words) => (
      <SuggestField {...words} holder={worker.job} most={29} keys="OccupationInfo.job" />
    ),
    POSITION: (words) => (
      <WheelField
        {...words}
        field={fields.position}
        choices={() => holder.find(findPositions)}
        {...keys('position', 'Dropdown')}
      />
    ),
    EMP_STATUS: (words) => (
      <WheelField
        {...words}
        field={fields.status}
        choices={() => holder.find(findStatuses)}
        {...keys('employeeStatus', 'Dropdown')}
      />
    ),
    EMP_CHAR: (words) => (
      <WheelField
        {...words}
        field={fields.character}
        choices={() => holder.find(findCharacters)}
        {...keys('employeeChar', 'Dropdown')}
      />
    ),
    SOURCE_INCOME: (words) => (
      <WheelField
        {...words}
        field={fields.country}
        choices={() => holder.find(findCountries)}
        {...keys('sourceOfIncome', 'Dropdown')}
      />
    ),
    COMPANY_NAME: (words) => (
      <SuggestField
        {...words}
        holder={worker.company}
        most={29}
        keys="OccupationInfo.companyName"
      />
    ),
    WORK_ADDRESS: (words) => (
      <PageField
        {...words}
        field={fields.address}
        text={addressText(fields.address.value)}
        onOpen={() => holder.editAddress(worker, words.label)}
        {...keys('workAddress', 'TextBox')}
        starKey="OccupationInfo.workAddressRequired"
      />
    ),
    WORK_CONTACT_NO: (words) => (
      <TextField
        {...words}
        field={fields.phone}
        typing={typings.phone}
        {...keys('workContactNumber', 'Input')}
      />
    ),
    BUSINESS_TYPE: (words) => (
      <WheelField
        {...words}
        field={fields.businessType}
        choices={() => holder.find(findBusinessTypes)}
        {...keys('businessType', 'Dropdown')}
      />
    ),
    LENGTH_EMP_CURRENT: duration('stay', 'lengthEmpCurrent'),
    LENGTH_EMP: duration('experience', 'lengthEmp'),
    LENGTH_BUSINESS: duration('experience', 'lengthBusiness', 'Dropdown'),
    MONTHLY_INCOME: amount('income', 'monthlyIncome'),
    EXTRA_MONTHLY_INCOME: amount('extraIncome', 'extraMonthlyIncome'),
    PERCENT_SHAREHOLDER: (words) => (
      <TextField
        {...words}
        field={fields.share}
        // 100.00
        typing={{ ...typings.satang, most: 6 }}
        {...keys('percentShareHolder', 'Input')}
        starKey="OccupationInfo.percentShareHolderRequired"
      />
    ),
  }
  return (
    <>
      <LabelList labels={questionsIn('OCCUPATION_INFO', known)} parts={parts} />
      <LabelList labels={questionsIn(`OCCUPATION_INFO_${kind}`, known)} parts={parts} />
    </>
  )
}
