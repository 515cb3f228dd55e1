/** So many milliseconds after something has come into sight, a person has seen it. */
const glance = 700
/** Taps that follow each other faster, in milliseconds, were decided on together. */
const burst = 450
/** Taps as near, in pixels, are in the same place. */
const near = 32

/**
 * Keeps a finger from pressing what it hasn't seen. A tap in the place of the last one presses only what that one
 * found, or what has been in sight for a while: not the page or popup that has just come, nor what lay below. To be
 * spread on the element around all of them.
 */
export function dropStrayTaps() {
  /** The last tap that counted. */
  let last = { x: 0, y: 0, found: null as Element | null }
  /** When all that is there now has been seen. */
  let seen = 0
  /** What the finger that taps now came down on. */
  let found: Element | null = null
  let stray = false

  const find = ({ target }: Event) => (target as Element).closest('dialog, [data-layer] > *')
  const drop = (event: MouseEvent) => {
    // A click without a finger comes from the keyboard or a screen reader.
    if (!stray || (event as PointerEvent).pointerType === '') return
    event.preventDefault()
    event.stopPropagation()
  }
  return {
    ref(around: Element | null) {
      if (!around) return
      const changes = new MutationObserver(() => {
        seen = performance.now() + glance
      })
      // Pages come and go by the one, popups and the cover by the other.
      changes.observe(around, { subtree: true, attributeFilter: ['inert', 'open'] })
    },
    onPointerDownCapture(event: PointerEvent) {
      const { timeStamp: time, clientX: x, clientY: y, pointerType } = event
      found = find(event)
      const replaced = found !== last.found && Math.hypot(x - last.x, y - last.y) < near
      stray = pointerType === 'touch' && replaced && time < seen
      // Who taps on hasn't looked up yet. Who does so slowly isn't kept waiting for ever.
      seen = Math.max(seen, time + (stray ? burst : glance))
      if (!stray) last = { x, y, found }
      drop(event)
    },
    // Neither a field nor its keyboard opens.
    onMouseDownCapture: drop,
    onClickCapture(event: MouseEvent) {
      // The page has changed below the finger.
      stray ||= (event as PointerEvent).pointerType === 'touch' && find(event) !== found
      drop(event)
    },
  }
}
