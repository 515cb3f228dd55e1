import { useMemo } from 'preact/hooks'
import { thaiDate } from '../../../text/thaiDate'
import { goHome } from '../../goHome'
import { leaveResult } from '../../leaveResult'
import { dialogKeys } from '../../parts/dialogKeys'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { received } from '../../received'
import { inquiryWaitCoborrower } from './operations'
import { trackingButton } from './trackingButton'

const key = (name: string) => `VOSKWaitCoborrowerPageKey.${name}`

/** The customer has done their part, and waits for who borrows with them. */
export function VoskWaitCoborrowerPage(_input: { done(): void }) {
  const page = useAnswer({
    operation: inquiryWaitCoborrower,
    args: ({ productType }) => ({ productType }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    missed: goHome,
    excuse: received,
  })
  const { answer, journey } = page
  // The moment at which the bank answered stands, however long the page does.
  const values = useMemo(() => {
    const days = Number.parseInt(answer?.coBorrowerPeriod ?? '', 10) || 0
    const now = Date.now()
    const write = (time: number, pattern: string) =>
      thaiDate(new Date(time).toISOString(), pattern) ?? ''
    return {
      periodDate: write(now + days * 86_400_000, 'd MMM yyyy'),
      applicationDate: write(now, 'dd MMM yyyy - HH:mm'),
    }
  }, [answer])
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="ic_green_check_filled"
      outcome="good"
      text={answer?.textArea}
      values={values}
      back={{ run: () => leaveResult(journey, answer) }}
      buttons={[
        trackingButton(page, key('statusTrackingButton'), 'Pre-auto_decision_AddCoborrower'),
        { label: 'กลับหน้าหลัก', key: key('homeButton'), run: () => goHome(journey) },
      ]}
      keys={{ icon: key('icon'), text: key('html') }}
    />
  )
}
