import { Icon } from '../Icon'
import { icon } from '../pictures'
import { FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { Field } from './Form'

interface PageFieldProps {
  field: Field<unknown>
  label: string
  /** How the customer reads what the field holds. */
  text: string | undefined
  onOpen(): void
  dataKey?: string
}

/** A field that is filled in on a page of its own. */
export function PageField({ field, label, text, onOpen, dataKey }: PageFieldProps) {
  return (
    <FieldBox field={field} label={label}>
      {(control) => (
        <>
          <span class={css.value} aria-hidden="true">
            {text}
          </span>
          <span class={css.arrow}>
            <Icon src={icon('angle_right')} />
          </span>
          <button
            {...control}
            type="button"
            role="combobox"
            aria-haspopup="dialog"
            aria-expanded="false"
            class={css.control}
            onClick={onOpen}
            data-key={dataKey}
          >
            {text}
          </button>
        </>
      )}
    </FieldBox>
  )
}
