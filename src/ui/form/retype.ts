import { tidyText } from '../../text/tidyText'
import type { Typing } from './typings'

const same = (text: string) => text

/** Thai that was copied often has signs between its words that nobody sees, and no rule takes. */
const visible = (text: string) => text.replace(/\p{Cf}/gu, '')

/**
 * What becomes of a field that held `before` when the customer has changed its text to `typed`: the new value, how
 * it's shown, and where the caret stands, which stays behind the same character.
 */
export function retype(typing: Typing, before: string, typed: string, caret: number) {
  const { show = same, most = Number.POSITIVE_INFINITY, fromEnd } = typing
  const read = (text: string) => (typing.read ?? same)(visible(text))
  if (typing.show) [typed, caret] = withoutDigit(show(before), typed, caret)
  let value = read(typed)
  let behind = read(typed.slice(0, caret)).length
  // What is too long already may become shorter. The blank that a keyboard adds to its word doesn't count.
  if (tidyText(value).length > Math.max(most, tidyText(before).length)) {
    behind -= value.length - before.length
    value = before
  }
  const shown = show(value)
  if (fromEnd) return { value, shown, caret: Math.max(0, shown.length - typed.length + caret) }
  let place = 0
  while (place < shown.length && read(shown.slice(0, place)).length < behind) place++
  return { value, shown, caret: place }
}

/**
 * The signs between digits are there for the eye: whoever deletes one means the digit before it. Without their point,
 * baht and satang would become one number.
 */
function withoutDigit(shown: string, typed: string, caret: number): [string, number] {
  const isSign = /^\D.*\d/.test(shown.slice(caret))
  const start = shown.slice(0, caret)
  if (!isSign || typed !== start + shown.slice(caret + 1)) return [typed, caret]
  const digit = start.search(/\d\D*$/)
  return [shown.slice(0, digit) + shown.slice(digit + 1), digit]
}

/** Puts in order what a field shows after the customer has changed its text, and gives the new value. */
export function retypeIn(input: HTMLInputElement, typing: Typing, before: string) {
  const { value, shown, caret } = retype(
    typing,
    before,
    input.value,
    input.selectionStart ?? input.value.length,
  )
  // A text that stays as it was typed isn't touched: a phone's keyboard may still be at work on it.
  if (shown !== input.value) {
    input.value = shown
    input.setSelectionRange(caret, caret)
  }
  return value
}
