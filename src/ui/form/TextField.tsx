import { FieldBox } from './FieldBox'
import css from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'
import { nextKey } from './fieldOrder'
import { retypeIn } from './retype'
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
          onInput={({ currentTarget }) => {
            field.value = retypeIn(currentTarget, typing, field.value)
          }}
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
