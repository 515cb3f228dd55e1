import { Chosen, FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'

interface PageFieldProps<Value> extends FieldProps<Value> {
  /** How the customer reads what the field holds. */
  text: string | undefined
  /** Where the arrow points: to a page, or to a sheet. */
  arrow?: 'right' | 'down'
  onOpen(): void
}

/** A field that is filled in on a page or a sheet of its own. */
export function PageField<Value>({
  text,
  arrow = 'right',
  onOpen,
  dataKey,
  ...props
}: PageFieldProps<Value>) {
  return (
    <FieldBox {...props}>
      {(control) => (
        <>
          <Chosen text={text} hint={props.hint} arrow={arrow} />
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
