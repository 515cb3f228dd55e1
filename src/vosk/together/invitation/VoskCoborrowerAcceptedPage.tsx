import { thaiDate } from '../../../text/thaiDate'
import { VoskPersonalInformationPage } from '../../doors'
import { leaveResult } from '../../leaveResult'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { inquiryCommonConfiguration } from '../operations'

interface AcceptedInput {
  /** Until when the bank waits for the co-borrower's own part, such as "2026-12-30". */
  dueDate?: string
  done(): void
}

const key = (name: string) => `coBorrowerAccepted.${name}`
const accepted = {
  title: 'คุณตกลงเป็นผู้กู้ร่วมแล้ว',
  description: 'กรุณาให้ข้อมูลของคุณต่อ เพื่อดำเนินการสมัครสินเชื่อ',
}

/** The customer borrows too, and tells about themselves next, whether or not the bank has words for it. */
export function VoskCoborrowerAcceptedPage({ dueDate = '' }: AcceptedInput) {
  const { answer, journey } = useAnswer({
    operation: inquiryCommonConfiguration,
    args: ({ productType }) => ({
      groupName: 'CO_BORROWER_ACCEPTANCE',
      keyName: 'ACCEPTED',
      productType,
    }),
    popupKeys: dialogTextKeys(key('errorDialog')),
    missed: ({ navigator }) => navigator.reset(VoskPersonalInformationPage, {}),
    excuse: accepted,
  })
  const day = thaiDate(dueDate, 'dd MMM yyyy')
  const text = answer?.[0]?.textArea
  // Without its day the bank's sentence would break off.
  const whole = day || !text?.includes('dueDate')
  return (
    <MessagePage
      icon="ic_purple_check_outline"
      text={whole ? text : `<h3>${accepted.title}</h3><p>${accepted.description}</p>`}
      values={{ dueDate: day ?? '' }}
      back={{ run: () => leaveResult(journey, answer, accepted) }}
      buttons={[
        {
          label: 'ดำเนินการต่อ',
          key: key('button'),
          run: () => journey.navigator.push(VoskPersonalInformationPage, {}),
        },
      ]}
      keys={{ icon: key('icon'), text: key('content') }}
    />
  )
}
