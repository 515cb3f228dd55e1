import { useStateHolder } from '../../../journey/PageHolder'
import { thaiDate } from '../../../text/thaiDate'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { PageField } from '../../../ui/form/PageField'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import { Remark } from '../../parts/Remark'
import { VoskPage } from '../../parts/VoskPage'
import { type ScheduleInput, VoskAppraisalScheduleHolder } from './VoskAppraisalScheduleHolder'

const key = (name: string) => `VOSKAppraisalSchedulePageKey.${name}`

export function VoskAppraisalSchedulePage(input: ScheduleInput) {
  const holder = useStateHolder(VoskAppraisalScheduleHolder, input)
  const schedule = holder.schedule.value
  const { day, name, phone } = holder.form.fields
  const keys = (field: string) => ({
    boxKey: key(`${field}TextField`),
    labelKey: key(`${field}Label`),
    dataKey: key(`${field}Input`),
  })
  return (
    <VoskPage
      title="นัดประเมินราคา"
      keys={{ page: 'VOSKAppraisalSchedulePageKey' }}
      back={{ run: () => input.done() }}
      chat="appraisal_schedule"
      footer={
        schedule && (
          <Button
            label="ส่งเอกสารและนัดประเมินราคา"
            disabled={!holder.form.right}
            onClick={() => holder.book()}
            dataKey={key('nextButton')}
          />
        )
      }
    >
      {schedule && (
        <>
          <Remark text={schedule.textArea} keys={{ text: key('sectionName') }} />
          <Fields>
            <PageField
              field={day}
              {...holder.label('APPRAISAL_DATE')}
              {...keys('appraisalDate')}
              text={day.value && thaiDate(day.value, 'dd/MM/yyyy')}
              arrow="down"
              onOpen={() => holder.chooseDay()}
            />
            <TextField
              field={name}
              {...holder.label('CONTACT_NAME')}
              {...keys('contactName')}
              typing={{ ...typings.text, most: 60 }}
            />
            <TextField
              field={phone}
              {...holder.label('CONTACT_PHONE_NUMBER')}
              {...keys('contactPhoneNumber')}
              typing={typings.phone}
            />
          </Fields>
        </>
      )}
    </VoskPage>
  )
}
