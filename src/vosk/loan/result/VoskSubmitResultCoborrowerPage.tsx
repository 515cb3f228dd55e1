/*
 * Tells a co-borrower that their answer has arrived. The application's id fetches the answer, one
 * entry of its `contents` supplies the wording, and the buttons lead to the status or home. The
 * link to the credit bureau's slip depends on a flag of the answer, not on the wording.
 */
import { goHome } from '../../goHome'
import { leaveResult } from '../../leaveResult'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { received } from '../../received'
import { inquiryLoanApplySubmitCoborrower } from './operations'
import { SlipButton } from './SlipButton'
import { trackingButton } from './trackingButton'

const key = (name: string) => `VOSKSubmitResultCoborrowerPageKey.${name}`

/** The bank has what it asked of a co-borrower. */
export function VoskSubmitResultCoborrowerPage(_input: { done(): void }) {
  const page = useAnswer({
    operation: inquiryLoanApplySubmitCoborrower,
    args: ({ applicationId }) => ({ applicationId }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    missed: goHome,
    excuse: received,
  })
  const { answer, journey } = page
  // Group and key must both match, and the first such entry wins. Without an answer, `contents` or
  // a match, `words` is undefined, and so are the page's text and the slip's label, though the
  // slip itself still shows when the flag is "Y".
  const words = answer?.contents?.find(({ groupName, keyName }) => {
    return groupName === 'apply_submit_result' && keyName === 'apply_submit_success_coborrower'
  })
  return (
    <MessagePage
      icon="ic_green_check_filled"
      outcome="good"
      text={words?.textArea}
      values={{ consentActionDatetime: answer?.consentActionDatetime ?? '' }}
      back={{ run: () => leaveResult(journey, answer) }}
      buttons={[
        trackingButton(
          page,
          key('statusTrackingBtn'),
          'Pre-auto_decision_Advice',
          'VOSK_SUBMIT_RESULT_COBORROWER',
        ),
        { label: 'กลับหน้าหลัก', key: key('backToHomeBtn'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    >
      {answer?.ncbFlagCoborrower === 'Y' && (
        <SlipButton
          label={words?.remark}
          navigator={journey.navigator}
          dataKey={key('hyperlink')}
        />
      )}
    </MessagePage>
  )
}
