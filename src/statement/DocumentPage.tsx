/*
 * Shows a document from its holder and offers accepting or declining it. The view reports back to
 * the holder when the end is reached or showing fails, and passes links to the journey. Nothing of
 * the document is drawn before `terms` is there.
 */
import type { Journey } from '../journey/Journey'
import { Button } from '../ui/Button'
import { DocumentView } from '../ui/document/DocumentView'
import { Page } from '../ui/Page'
import type { DocumentHolder } from './DocumentHolder'

interface DocumentPageProps {
  holder: DocumentHolder<Journey, { done(): void }>
  title: string
  /** The labels of the buttons. */
  accept: string
  decline: string
  /** Stands in front of each page key. */
  prefix: string
}

/** A document, and the customer's answer to it. */
export function DocumentPage({ holder, title, accept, decline, prefix }: DocumentPageProps) {
  const terms = holder.terms.value
  // Both buttons wait for this: declining is held back just as accepting is.
  const disabled = !holder.answerable.value
  // Handed to the page only if the document requires consent; otherwise it can be read and left,
  // with no footer.
  const buttons = (
    <>
      <Button
        type="secondary"
        label={decline}
        disabled={disabled}
        onClick={() => holder.decline()}
        dataKey={`${prefix}.decline`}
      />
      <Button
        label={accept}
        disabled={disabled}
        onClick={() => holder.accept()}
        dataKey={`${prefix}.accept`}
      />
    </>
  )
  // The back arrow calls `done` without an answer, so it counts as neither accepting nor declining
  // here.
  return (
    <Page
      title={title}
      titleKey={`${prefix}.screen`}
      back={{ key: `${prefix}.backArrow`, run: () => holder.input.done() }}
      footer={terms?.isConsentRequired && buttons}
    >
      {terms && (
        <DocumentView
          document={terms.document}
          label={title}
          dataKey={`${prefix}.documentViewer`}
          onEnd={() => holder.reachEnd()}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.giveUp()}
        />
      )}
    </Page>
  )
}
