/** The page or sheet that a field is on. Those below it are in the document too. */
export function screenOf(element: Element) {
  return element.closest('main, [role="dialog"]') ?? document.body
}

/** Leads the customer into a field. */
export function enterField(field: Element) {
  const control =
    field.querySelector<HTMLElement>('input:checked') ??
    field.querySelector<HTMLElement>('input, select, button')
  field.scrollIntoView({ block: 'center', behavior: 'smooth' })
  control?.focus({ preventScroll: true })
}

function fieldAfter(input: Element) {
  const fields = [...screenOf(input).querySelectorAll('[data-field]:has(:enabled)')]
  return fields[fields.findIndex((field) => field.contains(input)) + 1]
}

/** The keyboard's own key leads to the next field, and puts the keyboard away in the last one. */
export const nextKey = {
  onFocus({ currentTarget }: { currentTarget: HTMLInputElement }) {
    currentTarget.enterKeyHint = fieldAfter(currentTarget) ? 'next' : 'done'
  },
  onKeyDown(event: KeyboardEvent & { currentTarget: HTMLInputElement }) {
    if (event.key !== 'Enter') return
    const { currentTarget } = event
    const next = fieldAfter(currentTarget)
    // The same press would open what it leads to.
    event.preventDefault()
    if (next) enterField(next)
    else currentTarget.blur()
  },
}

/** Whether the customer has left a field that lost the focus. Who has only looked into another app types on. */
export function hasLeft({ currentTarget }: FocusEvent) {
  return currentTarget !== document.activeElement
}

/** Whether the keyboard's key has led from another field into this one, and not a finger or the page. */
export function isLedByKey({ currentTarget, relatedTarget }: FocusEvent) {
  const before = relatedTarget as Element | null
  return Boolean(before?.closest('[data-field]')) && !(currentTarget as Element).matches(':active')
}
