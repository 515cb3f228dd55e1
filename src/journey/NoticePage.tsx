import { Page } from '../ui/Page'
import css from './NoticePage.module.css'

/** Stands in for a page that isn't built yet. */
export function NoticePage({ name, done }: { name: string; done(): void }) {
  return (
    <Page title={name} back={{ run: done }}>
      <p class={css.notice}>This page isn’t built yet.</p>
    </Page>
  )
}
