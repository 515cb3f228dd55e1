import { VoskUploadDocumentPage } from '../../doors'
import { BankText } from '../../parts/BankText'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { inquiryAppraisalScheduleSubmitted } from './operations'

interface BookedInput {
  /** By when the bank calls, as the customer reads it. */
  dueDate: string
  done(): void
}

const key = (name: string) => `VOSKAppraisalScheduleSubmittedPageKey.${name}`
const booked = {
  title: 'นัดประเมินราคาเรียบร้อยแล้ว',
  description: 'กรุณาแนบเอกสารที่เหลือต่อ\nเพื่อดำเนินการสมัครสินเชื่อ',
}

/** Confirms the appointment. There is no way back to a form that could book another one. */
export function VoskAppraisalScheduleSubmittedPage({ dueDate }: BookedInput) {
  const { answer, journey, track } = useAnswer({
    operation: inquiryAppraisalScheduleSubmitted,
    args: ({ productType }) => ({ productType }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    event: 'VOSK_10_3_Doc_Upload_Appraisal_Resp',
    missed: () => next(),
    excuse: booked,
  })
  const words = (name: string) =>
    answer?.appraisalList?.find(({ keyName }) => keyName === name)?.textArea
  const next = () => {
    track('VOSK_10_3_1_Doc_Up_Appraisal_Resp_Next')
    const groupCode = 'DOCUMENT_PERSONAL'
    return journey.navigator.replace(VoskUploadDocumentPage, { groupCode })
  }
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="schedule_success"
      // Who doesn't wait for the bank's words reads what counts.
      back={answer ? undefined : { run: () => void journey.tell(booked).then(next) }}
      text={answer && (words('schedule_submitted') || `<h3>${booked.title}</h3>`)}
      buttons={[{ label: 'ดำเนินการต่อ', key: key('nextButton'), run: next }]}
      keys={{ icon: key('calendarIcon'), text: key('scheduleSubmitted') }}
    >
      <BankText
        html={words('submitted_option')}
        values={{ due_date: dueDate }}
        dataKey={key('appraisalSchedule')}
      />
    </MessagePage>
  )
}
