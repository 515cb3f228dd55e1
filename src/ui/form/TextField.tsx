import { FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { Field } from './Form'
import { retype } from './retype'
import { type Typing, typings } from './typings'

interface TextFieldProps {
  field: Field<string>
  label: string
  typing?: Typing
  /** How the value looks, for who begins to type. */
  hint?: string
  dataKey?: string
}

export function TextField({
  field,
  label,
  typing = typings.text,
  hint = ' ',
  dataKey,
}: TextFieldProps) {
  const onInput = ({ currentTarget: input }: { currentTarget: HTMLInputElement }) => {
    const caret = input.selectionStart ?? input.value.length
    const next = retype(typing, field.value, input.value, caret)
    field.value = next.value
    // A text that stays as it was typed isn't touched: a phone's keyboard may still be at work on it.
    if (next.shown === input.value) return
    input.value = next.shown
    input.setSelectionRange(next.caret, next.caret)
  }
  return (
    <FieldBox field={field} label={label}>
      {(control) => (
        <input
          {...control}
          class={css.value}
          value={typing.show?.(field.value) ?? field.value}
          inputMode={typing.keyboard}
          placeholder={hint}
          autocomplete="off"
          onInput={onInput}
          // "Done" puts the phone's keyboard away.
          onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
          data-key={dataKey}
        />
      )}
    </FieldBox>
  )
}
