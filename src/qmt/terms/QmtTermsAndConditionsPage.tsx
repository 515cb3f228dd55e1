import { Button } from '../../ui/Button'
import { DocumentView } from '../../ui/DocumentView'
import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import type { QmtJourney } from '../QmtJourney'
import { QmtTermsStateHolder } from './QmtTermsStateHolder'
import type { TermsRequest } from './termsSettings'

/** Shows terms and hands back whether the customer accepts them; nothing when they leave without an answer. */
export function QmtTermsAndConditionsPage({
  done,
  ...request
}: TermsRequest & { done(accepted?: boolean): void }) {
  const holder = useStateHolder(
    (journey: QmtJourney) => new QmtTermsStateHolder(journey, request, done),
  )
  const { texts, key } = holder.settings
  const terms = holder.terms.value
  const disabled = !holder.answerable.value
  const buttons = (
    <>
      <Button
        type="secondary"
        label={texts.termAndConditionDecline}
        disabled={disabled}
        onClick={() => holder.decline()}
        dataKey={key('decline')}
      />
      <Button
        label={texts.termAndConditionAccept}
        disabled={disabled}
        onClick={() => holder.accept()}
        dataKey={key('accept')}
      />
    </>
  )
  return (
    <Page
      title={texts.termsAndConHeader}
      titleKey={key('screen')}
      back={{ key: key('backArrow'), run: () => done() }}
      footer={terms?.isConsentRequired && buttons}
    >
      {terms && (
        <DocumentView
          document={terms.document}
          label={texts.termsAndConHeader}
          dataKey={key('documentViewer')}
          onEnd={() => holder.reachEnd()}
          onLink={(link) => holder.openLink(link)}
          onFail={() => holder.giveUp()}
        />
      )}
    </Page>
  )
}
