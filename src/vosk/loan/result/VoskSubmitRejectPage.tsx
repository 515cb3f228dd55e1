/*
 * Shows the bank's text on an application that it rejects. The query needs nothing from the
 * journey, and home is where all exits lead: the back control, the button and the `missed` handler
 * share `goHome`. `done` is left unused, so whoever opens this page isn't called back.
 */
import { goHome } from '../../goHome'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { inquiryLoanApplyReject } from './operations'

const key = (name: string) => `VOSKSubmitRejectPageKey.${name}`

/** The bank can't take the application. */
export function VoskSubmitRejectPage(_input: { done(): void }) {
  const { answer, journey } = useAnswer({
    operation: inquiryLoanApplyReject,
    args: () => ({}),
    popupKeys: dialogKeys(key('singleActionDialog')),
    missed: goHome,
  })
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="error_icon"
      outcome="bad"
      text={answer?.textArea}
      back={{ run: () => goHome(journey) }}
      buttons={[{ label: 'กลับหน้าหลัก', key: key('homeButton'), run: () => goHome(journey) }]}
      keys={{ icon: key('errorIcon'), text: key('textArea') }}
    />
  )
}
