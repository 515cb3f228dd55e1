import { groupDigits } from '../../../text/formatAmount'
import { retype } from '../../../ui/form/retype'

const typing = {
  read: (typed: string) => typed.replace(/\D/g, '').replace(/^0+/, ''),
  show: groupDigits,
  most: 9,
}

type FieldEvent<E> = E & { currentTarget: HTMLInputElement }

/** Makes an `input` a field for a whole number, whose digits are grouped while they are typed. */
export function wholeNumber(digits: string, onType: (digits: string) => void) {
  return {
    inputMode: 'numeric',
    enterkeyhint: 'done',
    autocomplete: 'off',
    value: groupDigits(digits),
    onInput({ currentTarget: field }: FieldEvent<Event>) {
      const caret = field.selectionStart ?? field.value.length
      const next = retype(typing, digits, field.value, caret)
      onType(next.value)
      if (next.shown === field.value) return
      field.value = next.shown
      field.setSelectionRange(next.caret, next.caret)
    },
    onKeyDown({ key, currentTarget: field }: FieldEvent<KeyboardEvent>) {
      if (key === 'Enter') field.blur()
    },
  } as const
}
