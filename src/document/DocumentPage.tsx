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
  /** The page keys. */
  keys: Record<'title' | 'back' | 'document' | 'accept' | 'decline', string>
  /** A document that asks nothing closes with a cross. */
  cross?: boolean
  purple?: boolean
}

/** A document, and the customer's answer to it. */
export function DocumentPage(props: DocumentPageProps) {
  const { holder, title, accept, decline, keys, cross, purple } = props
  const terms = holder.terms.value
  const disabled = !holder.answerable.value
  const buttons = (
    <>
      <Button
        type="secondary"
        label={decline}
        disabled={disabled}
        onClick={() => holder.decline()}
        dataKey={keys.decline}
      />
      <Button
        label={accept}
        disabled={disabled}
        onClick={() => holder.accept()}
        dataKey={keys.accept}
      />
    </>
  )
  return (
    <Page
      title={title}
      titleKey={keys.title}
      back={{ key: keys.back, run: () => holder.input.done(), cross }}
      purple={purple}
      grey={purple}
      footer={terms?.isConsentRequired && buttons}
    >
      {terms && (
        <DocumentView
          document={terms.document}
          label={title}
          dataKey={keys.document}
          onEnd={() => holder.reachEnd()}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.giveUp()}
        />
      )}
    </Page>
  )
}
