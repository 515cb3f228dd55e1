import { signal } from '@preact/signals'
import { PageHolder, useStateHolder } from '../../../journey/PageHolder'
import { VoskUploadDocumentPage } from '../../doors'
import { BankText } from '../../parts/BankText'
import { MessagePage } from '../../parts/MessagePage'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryAppraisalScheduleSubmitted } from './operations'

interface BookedInput {
  /** By when the bank calls, as the customer reads it. */
  dueDate: string
  done(): void
}

const key = (name: string) => `VOSKAppraisalScheduleSubmittedPageKey.${name}`

class VoskAppraisalScheduleSubmittedHolder extends PageHolder<VoskJourney, BookedInput> {
  /** The bank's words, by their names. */
  readonly words = signal<Record<string, string | undefined>>({})

  override async start() {
    this.track('VOSK_10_3_Doc_Upload_Appraisal_Resp')
    const { productType } = this.journey.application
    const reply = await this.ask(inquiryAppraisalScheduleSubmitted, { productType })
    if (!reply.ok) return this.fail(reply, key('singleActionDialog'))
    const words = reply.data.appraisalList?.map(({ keyName, textArea }) => [keyName, textArea])
    // The first of a name counts.
    this.words.value = Object.fromEntries(words?.toReversed() ?? [])
  }

  next() {
    this.track('VOSK_10_3_1_Doc_Up_Appraisal_Resp_Next')
    void this.journey.navigator.replace(VoskUploadDocumentPage, {
      groupCode: 'DOCUMENT_PERSONAL',
    })
  }
}

/** Confirms the appointment. There is no way back to a form that could book another one. */
export function VoskAppraisalScheduleSubmittedPage(input: BookedInput) {
  const holder = useStateHolder(VoskAppraisalScheduleSubmittedHolder, input)
  const { schedule_submitted: heading, submitted_option: text } = holder.words.value
  return (
    <MessagePage
      icon="schedule_success"
      text={heading}
      buttons={[{ label: 'ดำเนินการต่อ', key: key('nextButton'), run: () => holder.next() }]}
      keys={{ icon: key('calendarIcon'), text: key('scheduleSubmitted') }}
    >
      <BankText
        html={text}
        values={{ due_date: input.dueDate }}
        dataKey={key('appraisalSchedule')}
      />
    </MessagePage>
  )
}
