import type { ComponentChildren } from 'preact'
import { useEffect, useId, useRef } from 'preact/hooks'
import { Icon } from '../Icon'
import { keepWords } from '../keepWords'
import { icon } from '../pictures'
import css from './FieldFrame.module.css'
import type { Field } from './Form'
import { enterField, screenOf } from './fieldOrder'

/** What all kinds of fields are told. */
export interface FieldProps<Value> {
  /** A form's field, or a signal that stands for itself. */
  field: { value: Value } & Partial<
    Pick<Field<Value>, 'shown' | 'required' | 'error' | 'warning' | 'refusals' | 'leave'>
  >
  label: string
  /** How a value looks, or what to do, while there is none. */
  hint?: string
  /** A line below the field, which gives way to an error. */
  note?: string
  /** For a page that says already what is asked: the label is there for a screen reader alone. */
  silent?: boolean
  /** The keys of the whole, of its label, of the label's star, of the control, and of the note. */
  boxKey?: string
  labelKey?: string
  starKey?: string
  dataKey?: string
  noteKey?: string
}

interface FieldFrameProps<Value>
  extends Pick<FieldProps<Value>, 'field' | 'note' | 'boxKey' | 'noteKey'> {
  /** What the control that is filled in has in common with all others. */
  children(control: Control): ComponentChildren
}

export interface Control {
  id: string
  'aria-required': boolean
  'aria-invalid': boolean
  'aria-describedby': string
}

/** The place of a field while it's there: its control, and below it what is wrong. */
export function FieldFrame<Value>(props: FieldFrameProps<Value>) {
  const { field, note, boxKey, noteKey, children } = props
  const ref = useRef<HTMLDivElement>(null)
  const id = useId()
  const { refusals, error, warning } = field
  const seen = useRef(refusals)
  useEffect(() => {
    if (refusals === seen.current) return
    seen.current = refusals
    const place = ref.current
    const first = place && screenOf(place).querySelector('[aria-invalid="true"]')
    if (first && place.contains(first)) enterField(place)
  }, [refusals])
  if (field.shown === false) return null

  const onFocusOut = ({ relatedTarget }: FocusEvent) => {
    const place = ref.current
    const next = relatedTarget as Element | null
    // Who looks into another app keeps the page's focus here.
    if (!place || place.contains(next ?? document.activeElement)) return
    const movedOn = next && screenOf(next) === screenOf(place)
    // A line below the field moves what the finger is pressing that has left it.
    setTimeout(() => {
      // Who waits for this field's list or chooses on its sheet hasn't left.
      const busy = ref.current?.closest('[inert]') || document.querySelector(':modal')
      if (movedOn || !busy) field.leave?.()
    }, 200)
  }
  return (
    <div ref={ref} class={css.field} onFocusOut={onFocusOut} data-field data-key={boxKey}>
      {children({
        id,
        'aria-required': field.required ?? false,
        'aria-invalid': error !== undefined,
        'aria-describedby': `${id}-below`,
      })}
      <div id={`${id}-below`}>
        {(error ?? warning) ? (
          <p class={css.error}>
            <Icon src={icon('circle_alert')} size={18} />
            {keepWords(error ?? warning)}
          </p>
        ) : (
          note && (
            <p class={css.note} data-key={noteKey}>
              {keepWords(note)}
            </p>
          )
        )}
      </div>
    </div>
  )
}

/** What a field is called, with a star when it needs a value. */
export function FieldLabel({ field, label, labelKey, starKey }: FieldProps<unknown>) {
  return (
    <>
      <span data-key={labelKey}>{keepWords(label)}</span>
      {field.required && (
        <span class={css.star} aria-hidden="true" data-key={starKey}>
          *
        </span>
      )}
    </>
  )
}
