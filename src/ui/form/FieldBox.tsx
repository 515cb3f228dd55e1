import type { ComponentChildren } from 'preact'
import { useEffect, useId, useRef } from 'preact/hooks'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import css from './FieldBox.module.css'
import type { Field } from './Form'

interface FieldBoxProps {
  field: Field<unknown>
  label: string
  /** A line below the field, which gives way to an error. */
  note?: string
  boxKey?: string
  /** What the control that is filled in has in common with all others. */
  children(control: Control): ComponentChildren
}

interface Control {
  id: string
  'aria-required': boolean
  'aria-invalid': boolean
  'aria-describedby': string
  onBlur(): void
}

/** Draws a field of a form while it's there: its label and star, its control, and what is wrong with it. */
export function FieldBox({ field, label, note, boxKey, children }: FieldBoxProps) {
  const ref = useRef<HTMLDivElement>(null)
  const id = useId()
  const { calls } = field
  const answered = useRef(calls)
  useEffect(() => {
    if (calls === answered.current) return
    answered.current = calls
    ref.current?.scrollIntoView({ block: 'center', behavior: 'smooth' })
    ref.current?.querySelector<HTMLElement>('input, select, button')?.focus({ preventScroll: true })
  }, [calls])
  if (!field.shown) return null
  const error = field.error
  return (
    <div ref={ref} data-key={boxKey}>
      <label class={css.box} for={id}>
        <span class={css.label}>
          {label}
          {field.required && (
            <span class={css.star} aria-hidden="true">
              *
            </span>
          )}
        </span>
        {children({
          id,
          'aria-required': field.required,
          'aria-invalid': error !== undefined,
          'aria-describedby': `${id}-below`,
          // A line below the field moves what the finger is pressing that has left it.
          onBlur: () => setTimeout(() => field.leave(), 200),
        })}
      </label>
      <div id={`${id}-below`}>
        {error ? (
          <p class={css.error}>
            <Icon src={icon('circle_alert')} size={18} />
            {error}
          </p>
        ) : (
          note && <p class={css.note}>{note}</p>
        )}
      </div>
    </div>
  )
}
