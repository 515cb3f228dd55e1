import { VoskLoanStatusTrackingPage } from '../../doors'
import { goHome } from '../../goHome'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { VoskNcbSlipPage } from '../bureau/VoskNcbSlipPage'
import { inquiryLoanApplySubmitCoborrower } from './operations'
import css from './result.module.css'

const key = (name: string) => `VOSKSubmitResultCoborrowerPageKey.${name}`

/** The bank has what it asked of a co-borrower. */
export function VoskSubmitResultCoborrowerPage(_input: { done(): void }) {
  const { answer, journey, track } = useAnswer({
    operation: inquiryLoanApplySubmitCoborrower,
    args: ({ applicationId }) => ({ applicationId }),
    popupKey: key('singleActionDialog'),
    missed: goHome,
  })
  const words = answer?.contents?.find(({ groupName, keyName }) => {
    return groupName === 'apply_submit_result' && keyName === 'apply_submit_success_coborrower'
  })
  const { navigator } = journey
  return (
    <MessagePage
      icon="ic_green_check_filled"
      outcome="good"
      text={words?.textArea}
      values={{ consentActionDatetime: answer?.consentActionDatetime ?? '' }}
      back={{ run: () => goHome(journey) }}
      buttons={[
        {
          label: 'ตรวจสอบสถานะการสมัคร',
          key: key('statusTrackingBtn'),
          run: () => {
            const event = 'VOSK_StatusTracking_feedback_page'
            track(event, { entry_point: 'Pre-auto_decision_Advice' })
            return navigator.reset(VoskLoanStatusTrackingPage, {
              from: 'VOSK_SUBMIT_RESULT_COBORROWER',
            })
          },
        },
        { label: 'กลับหน้าหลัก', key: key('backToHomeBtn'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    >
      {answer?.ncbFlagCoborrower === 'Y' && (
        <button
          type="button"
          class={css.slip}
          onClick={() => navigator.push(VoskNcbSlipPage, {})}
          data-key={key('hyperlink')}
        >
          {words?.remark}
        </button>
      )}
    </MessagePage>
  )
}
