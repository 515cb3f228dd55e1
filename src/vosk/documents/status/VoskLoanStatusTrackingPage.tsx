/*
 * Draws how far an application is, from what its holder has loaded. Nothing but the frame shows
 * until the first reply; after that come the bank's headers and a card with either the steps or a
 * line saying that there is nothing. The footer button calls goOn, links inside a step call
 * follow, and back calls leave, which also gives the journey its former application back.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { HtmlText } from '../../../ui/HtmlText'
import { BankText } from '../../parts/BankText'
import { ChatPill } from '../../parts/ChatButton'
import { markupOf } from '../../parts/markupOf'
import { picture } from '../../parts/pictures'
import { VoskPage } from '../../parts/VoskPage'
import { type TrackingInput, VoskLoanStatusTrackingHolder } from './VoskLoanStatusTrackingHolder'
import css from './VoskLoanStatusTrackingPage.module.css'

export function VoskLoanStatusTrackingPage(input: TrackingInput) {
  const holder = useStateHolder(VoskLoanStatusTrackingHolder, input)
  const { application, next, journey } = holder
  // An empty tracking and a missing application differ: the first means that no reply has come
  // yet, the second that there is nothing to show, which the card then says.
  const shown = holder.tracking.value !== undefined
  return (
    <VoskPage
      title=""
      back={{ key: 'VOSKLoanStatusTracking.navigateBackButton', run: () => holder.leave() }}
      grey
      ground={
        <img
          class={css.ground}
          src={holder.background}
          alt=""
          data-key="VOSKLoanStatusTracking.bgImage"
        />
      }
      footer={
        application && (
          <Button
            label="ดำเนินการต่อ"
            disabled={!next}
            onClick={() => holder.goOn()}
            dataKey="VOSKLoanStatusTracking.continueButton"
          />
        )
      }
    >
      {shown && (
        <div class={css.tracking}>
          {holder.headers.map(({ textArea }) => (
            <BankText html={textArea} class={css.header} />
          ))}
          <section class={css.card}>
            {application?.body ? (
              <Steps holder={holder} />
            ) : (
              <div class={css.empty}>
                <img src={picture('empty_state_tracking')} width={120} height={90} alt="" />
                {holder.nothing.value || 'ยังไม่มีข้อมูลสถานะการสมัคร'}
              </div>
            )}
          </section>
          {journey.offersChat.value && <ChatPill screen="loan_status_tracking" />}
        </div>
      )}
    </VoskPage>
  )
}

/**
 * Keys are the iconKey values and the results are names of classes in the stylesheet: iconKey 2
 * gives failed. A step with another key or none gets no such class.
 */
const marks: Record<string, string> = { 1: 'done', 2: 'failed', 3: 'waits' }

/**
 * The steps come from the holder already put in order by bodySequence, so they are drawn as they
 * stand.
 */
function Steps({ holder }: { holder: VoskLoanStatusTrackingHolder }) {
  const { application, steps } = holder
  return (
    <>
      <header>
        <img src={picture('vosk_loan_status_tracking_header')} width={56} height={56} alt="" />
        <h1>
          {application?.header}
          <small>{application?.subHeader}</small>
        </h1>
      </header>
      <ol>
        {steps.map(({ title, description, activeFlag, indexNumber, iconKey }) => {
          // The flag is text, so it is compared with '1'. It also guards the links: a step that
          // isn't active shows them, but a tap does nothing.
          const active = activeFlag === '1'
          // Line breaks in the description become br tags, as HTML would otherwise fold them into
          // spaces. A tapped link hands over just indexNumber, and follow opens a page for '3' and
          // '4' alone.
          return (
            <li class={active ? css.active : ''} data-step={indexNumber}>
              <h2>{title}</h2>
              {description && (
                <div class={css[marks[iconKey ?? ''] ?? '']}>
                  <HtmlText
                    html={markupOf(description).replaceAll('\n', '<br>')}
                    onLink={() => active && void holder.follow(indexNumber)}
                  />
                </div>
              )}
            </li>
          )
        })}
      </ol>
    </>
  )
}
