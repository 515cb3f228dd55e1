import type { Door } from '../journey/door'
import { Page } from '../ui/Page'

/** Keeps the place of a page that is still to come. */
export function notBuilt<Props extends object = object>(name: string) {
  type Closing = Props & { done(result?: never): void }
  const Notice = ({ done }: Closing) => (
    <Page title={name} back={{ run: () => done() }}>
      <p>This page isn’t built yet.</p>
    </Page>
  )
  Notice.displayName = name
  return Object.assign(Notice, { load: async () => undefined }) as Door<Closing>
}
