import { FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'
import { nextKey } from './fieldOrder'
import { retype } from './retype'
import { type Typing, typings } from './typings'

interface TextFieldProps extends FieldProps<string> {
  typing?: Typing
}

export function TextField({
  typing = typings.text,
  hint = ' ',
  dataKey,
  ...props
}: TextFieldProps) {
  const { field } = props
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
    <FieldBox {...props}>
      {(control) => (
        <input
          {...control}
          {...nextKey}
          class={css.value}
          value={typing.show?.(field.value) ?? field.value}
          inputMode={typing.keyboard}
          placeholder={hint}
          autocomplete="off"
          onInput={onInput}
          onMouseDown={({ currentTarget }) => {
            const entering = document.activeElement !== currentTarget
            if (typing.anew && entering && field.error) field.value = ''
          }}
          data-key={dataKey}
        />
      )}
    </FieldBox>
  )
}
