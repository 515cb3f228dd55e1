import type { Typing } from './typings'

const same = (text: string) => text

/**
 * What becomes of a field that held `before` when the customer has changed its text to `typed`: the new value, how
 * it's shown, and where the caret stands, which stays behind the same character.
 */
export function retype(typing: Typing, before: string, typed: string, caret: number) {
  const { read = same, show = same, most = Number.POSITIVE_INFINITY, fromEnd } = typing
  let value = read(typed)
  let behind = read(typed.slice(0, caret)).length
  if (value.length > most) {
    // A character too many is refused; of a longer text that is pasted, the start is taken.
    if (before.length === most || fromEnd) {
      behind -= value.length - most
      value = before
    } else value = value.slice(0, most)
  }
  const shown = show(value)
  if (fromEnd) return { value, shown, caret: Math.max(0, shown.length - typed.length + caret) }
  let place = 0
  while (place < shown.length && read(shown.slice(0, place)).length < behind) place++
  return { value, shown, caret: place }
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
