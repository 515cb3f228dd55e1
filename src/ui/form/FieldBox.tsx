import type { ComponentChildren } from 'preact'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import css from './FieldBox.module.css'
import { type Control, FieldFrame, FieldLabel, type FieldProps } from './FieldFrame'

interface FieldBoxProps<Value> extends FieldProps<Value> {
  /** Lies over what follows. */
  below?: ComponentChildren
  children(control: Control & { 'aria-label': string }): ComponentChildren
}

/** A field whose value stands in a box, with its label. */
export function FieldBox<Value>({ below, children, ...props }: FieldBoxProps<Value>) {
  return (
    <FieldFrame {...props}>
      {(control) => (
        <>
          <label
            class={props.silent ? css.silent : css.box}
            for={control.id}
            // A tap on the label or the edge of the field that is typed in would leave it for a moment.
            onMouseDown={(event) => {
              const { activeElement } = document
              const typing = event.currentTarget.contains(activeElement)
              if (typing && event.target !== activeElement) event.preventDefault()
            }}
          >
            <span class={css.label}>
              <FieldLabel {...props} />
            </span>
            {/* Words that stay whole in the label would be read apart. */}
            {children({ ...control, 'aria-label': props.label })}
          </label>
          {below}
        </>
      )}
    </FieldFrame>
  )
}

interface ChosenProps {
  text: string | undefined
  hint?: string
  /** Where the choice is made; nowhere when there is none to make. */
  arrow?: 'right' | 'down'
  dataKey?: string
}

/** What was chosen, under a control that is the browser's own and unseen. */
export function Chosen({ text, hint, arrow, dataKey }: ChosenProps) {
  return (
    <>
      <span class={css.value} aria-hidden="true" data-hint={hint} data-key={dataKey}>
        {text}
      </span>
      {arrow && (
        <span class={css.arrow}>
          <Icon src={icon(`angle_${arrow}`)} />
        </span>
      )}
    </>
  )
}
