import type { ComponentChildren } from 'preact'
import css from './Fields.module.css'

/** Fields one below the other. Within a form a phone's keyboard leads from one to the next. */
export function Fields({ children }: { children: ComponentChildren }) {
  return (
    <form class={css.fields} noValidate onSubmit={(event) => event.preventDefault()}>
      {children}
    </form>
  )
}
