/*
 * Confirms that the application has been submitted. The input's flags go out with the query, and
 * the answer's `contents` hold the wording, of which the page takes the entry that suits the
 * co-borrower flag. That entry also decides on the link to the credit bureau's slip: without a
 * remark there is no link.
 */
import { goHome } from '../../goHome'
import { leaveResult } from '../../leaveResult'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { received } from '../../received'
import { inquiryLoanApplySubmit } from './operations'
import { SlipButton } from './SlipButton'
import { trackingButton } from './trackingButton'

/**
 * Both flags may be left out and then count as "N", as when the password's holder opens the page
 * with an empty input.
 */
export interface SubmittedInput {
  /** "Y" when somebody who applies too has still to answer. */
  coborrowerFlag?: 'Y' | 'N'
  /** "Y" when the customer has followed the bank's advice. */
  submitAdviceFlag?: 'Y' | 'N'
  done(): void
}

const key = (name: string) => `VOSKSubmitResultPageKey.${name}`

/** The bank has the application. Every way leads on. */
export function VoskSubmitResultPage({
  coborrowerFlag = 'N',
  submitAdviceFlag = 'N',
}: SubmittedInput) {
  const page = useAnswer({
    operation: inquiryLoanApplySubmit,
    args: ({ applicationId }) => ({ applicationId, coborrowerFlag, submitAdviceFlag }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    event: 'VOSK_9_feedback',
    missed: goHome,
    excuse: received,
  })
  const { answer, journey } = page
  const name = `apply_submit_success${coborrowerFlag === 'Y' ? '_included_coborrower' : ''}`
  const words = answer?.contents?.find(({ groupName, keyName }) => {
    // The flag that was sent to the bank also picks the text. "Y" looks for
    // `apply_submit_success_included_coborrower`, and "N" for `apply_submit_success`. A name that
    // the bank doesn't list leaves the page without text and link.
    return groupName === 'apply_submit_result' && keyName === name
  })
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="ic_green_check_filled"
      outcome="good"
      text={words?.textArea}
      values={{ submitDateTime: answer?.submitDateTime ?? '', ncbRefId: answer?.ncbRefId ?? '' }}
      back={{ run: () => leaveResult(journey, answer) }}
      buttons={[
        trackingButton(page, key('statusTrackingButton'), 'Submit_loan_application'),
        { label: 'กลับหน้าหลัก', key: key('homeButton'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    >
      {words?.remark && (
        <SlipButton label={words.remark} navigator={journey.navigator} dataKey={key('hyperlink')} />
      )}
    </MessagePage>
  )
}
