import type { ComponentChildren } from 'preact'
import css from './Fields.module.css'

/** Fields one below the other. */
export function Fields({ children }: { children: ComponentChildren }) {
  return <div class={css.fields}>{children}</div>
}
