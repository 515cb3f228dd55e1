/*
 * Tells the customer that their part is done and until when the co-borrower may answer. Two
 * sources meet here: `useSubmission` gives the time and writes the dates, and the query gives the
 * text and the number of days. The text stays empty until the submission's time is known, so it
 * isn't shown with dates that are still missing.
 */
import { goHome } from '../../goHome'
import { leaveResult } from '../../leaveResult'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { useSubmission } from '../../parts/useSubmission'
import { received } from '../../received'
import { inquiryWaitCoborrower } from './operations'
import { trackingButton } from './trackingButton'

const key = (name: string) => `VOSKWaitCoborrowerPageKey.${name}`

/** The customer has done their part, and waits for who borrows with them. */
export function VoskWaitCoborrowerPage({ later = false }: { later?: boolean; done(): void }) {
  const submission = useSubmission({ later, invited: true })
  const page = useAnswer({
    operation: inquiryWaitCoborrower,
    args: ({ productType }) => ({ productType }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    missed: goHome,
    excuse: received,
  })
  const { answer, journey } = page
  // The period comes as text. "30" gives 30 days, while a missing or unreadable one gives NaN,
  // which fails the comparison below and ends as 0, just as "1000" does.
  const period = Number.parseInt(answer?.coBorrowerPeriod ?? '', 10)
  // More than 999 are a slip of the bank's.
  const days = Math.abs(period) < 1000 ? period : 0
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="ic_green_check_filled"
      outcome="good"
      text={submission.time.value ? answer?.textArea : ''}
      values={{
        periodDate: submission.write('d MMM yyyy', days),
        applicationDate: submission.write('dd MMM yyyy - HH:mm'),
      }}
      back={{ run: () => leaveResult(journey, answer) }}
      buttons={[
        trackingButton(page, key('statusTrackingButton'), 'Pre-auto_decision_AddCoborrower'),
        { label: 'กลับหน้าหลัก', key: key('homeButton'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('icon'), text: key('html') }}
    />
  )
}
