/*
 * Shows that an answer was received or a request cancelled, with the bank's own text where it
 * sends one. The answer and product type passed in choose both the question to the bank and the
 * fallback words, which serve as heading and as excuse.
 */
import { goHome } from '../../goHome'
import { leaveResult } from '../../leaveResult'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { received } from '../../received'
import { inquiryLoanAcceptanceSubmitted } from './operations'

export interface AnsweredOffer {
  acceptanceStatus: string
  productType: string
  done(): void
}

const key = (name: string) => `VOSKLoanAcceptanceSubmittedKey.${name}`
const cancelled = {
  title: 'ยกเลิกคำขอสินเชื่อแล้ว',
  description: 'ไม่สามารถแสดงรายละเอียดได้ในขณะนี้',
}

/** Confirms the customer's answer to an offer. It leads home, whether or not the bank has words for it. */
export function VoskLoanAcceptanceSubmittedPage({ productType, acceptanceStatus }: AnsweredOffer) {
  // Just DECLINE is told as cancelled; ACCEPT and ACCEPTWITHCONDITION share the words for a
  // received answer.
  const words = acceptanceStatus === 'DECLINE' ? cancelled : received
  const { answer, journey } = useAnswer({
    operation: inquiryLoanAcceptanceSubmitted,
    args: () => ({ productType, acceptanceStatus }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    missed: goHome,
    excuse: words,
  })
  // Until the bank's reply is there, the text stays undefined and back runs leaveResult. A reply
  // without a text area gets the title of the chosen words as its heading.
  return (
    <MessagePage
      back={answer ? undefined : { run: () => leaveResult(journey, answer, words) }}
      icon="ic_purple_check_outline"
      text={answer && (answer.textArea || `<h3>${words.title}</h3>`)}
      values={{ acceptDate: answer?.acceptDate ?? '' }}
      buttons={[
        {
          label: 'กลับหน้าหลัก',
          key: key('backToLandingButton'),
          quiet: true,
          run: () => goHome(journey),
        },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    />
  )
}
