/*
 * Shows the bank's decision as a message with one button. The holder loads the reply and derives
 * outcome from it; this component only lays that out and hands a press back to goOn.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { MessagePage } from '../../parts/MessagePage'
import { VoskPage } from '../../parts/VoskPage'
import { VoskLoanStatusTrackingDetailHolder } from './VoskLoanStatusTrackingDetailHolder'

export function VoskLoanStatusTrackingDetailPage(input: { done(): void }) {
  const holder = useStateHolder(VoskLoanStatusTrackingDetailHolder, input)
  const { outcome } = holder
  const back = { run: () => input.done() }
  // Until the holder has a decision there is an empty page that can still be left.
  if (!outcome) return <VoskPage title="" back={back} />
  return (
    <MessagePage
      title=""
      back={back}
      icon={outcome.icon}
      outcome={outcome.tone}
      text={outcome.text}
      values={outcome.values}
      buttons={[
        {
          label: outcome.button,
          disabled: outcome.disabled,
          quiet: outcome.leads === 'home',
          // goOn reads the outcome and the clock at the press, so a page left open for long
          // doesn't act on an old deadline.
          run: () => holder.goOn(),
        },
      ]}
    />
  )
}
