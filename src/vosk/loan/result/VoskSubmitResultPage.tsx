import { VoskLoanStatusTrackingPage } from '../../doors'
import { goHome } from '../../goHome'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { VoskNcbSlipPage } from '../bureau/VoskNcbSlipPage'
import { inquiryLoanApplySubmit } from './operations'
import css from './result.module.css'

export interface SubmittedInput {
  /** "Y" when somebody who applies too has still to answer. */
  coborrowerFlag?: string
  /** "Y" when the customer has followed the bank's advice. */
  submitAdviceFlag?: string
  done(): void
}

const key = (name: string) => `VOSKSubmitResultPageKey.${name}`

/** The bank has the application. Every way leads on. */
export function VoskSubmitResultPage({
  coborrowerFlag = 'N',
  submitAdviceFlag = 'N',
}: SubmittedInput) {
  const { answer, journey, track } = useAnswer({
    operation: inquiryLoanApplySubmit,
    args: ({ applicationId }) => ({ applicationId, coborrowerFlag, submitAdviceFlag }),
    popupKey: key('singleActionDialog'),
    event: 'VOSK_9_feedback',
    missed: goHome,
  })
  const name = `apply_submit_success${coborrowerFlag === 'Y' ? '_included_coborrower' : ''}`
  const words = answer?.contents?.find(({ groupName, keyName }) => {
    return groupName === 'apply_submit_result' && keyName === name
  })
  const { navigator } = journey
  return (
    <MessagePage
      icon="ic_green_check_filled"
      outcome="good"
      text={words?.textArea}
      values={{ submitDateTime: answer?.submitDateTime ?? '', ncbRefId: answer?.ncbRefId ?? '' }}
      back={{ run: () => goHome(journey) }}
      buttons={[
        {
          label: 'ตรวจสอบสถานะการสมัคร',
          key: key('statusTrackingButton'),
          run: () => {
            const event = 'VOSK_StatusTracking_feedback_page'
            track(event, { entry_point: 'Submit_loan_application' })
            return navigator.reset(VoskLoanStatusTrackingPage, { from: 'VOSK_SUBMIT_RESULT' })
          },
        },
        { label: 'กลับหน้าหลัก', key: key('homeButton'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    >
      {words?.remark && (
        <button
          type="button"
          class={css.slip}
          onClick={() => navigator.push(VoskNcbSlipPage, {})}
          data-key={key('hyperlink')}
        >
          {words.remark}
        </button>
      )}
    </MessagePage>
  )
}
