/** So many milliseconds after something has come into sight, a person has seen it. */
const glance = 700
/** Taps that follow each other faster, in milliseconds, are one series, wherever they land. */
const series = 800
/** Taps that follow each other faster, in milliseconds, were decided on together. */
const burst = 450
/** What came less than so many milliseconds ago nobody has looked at, however long they have waited for it. */
const blink = 400
/** Taps as near, in pixels, are in the same place. */
const near = 32
/** What is no danger to press unseen: it's marked, or a field to type in. */
const harmless = '[data-known], :read-write, label:has(:read-write)'

/**
 * Keeps a finger from pressing what it hasn't seen. A tap in the place of the last one presses only what that one
 * found, or what has been in sight for a while: not the page or popup that has just come, nor what lay below. Hands
 * shake, so a tap that soon follows another presses nothing new in any other place either. `data-known` marks what isn't
 * new: where a tap has counted before, and what only offers choices. With "back" it marks the arrow, which lies in one
 * place on all pages. To be spread on the element around all of them.
 */
export function dropStrayTaps() {
  /** The last tap that counted. */
  let last = { x: 0, y: 0, found: null as Element | null, box: null as Element | null }
  /** Whether the last press went back by an arrow. */
  let wentBack = false
  /** The last one, whether it counted or not. */
  let tapped = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY }
  /** When something last came or went. */
  let came = Number.NEGATIVE_INFINITY
  /** When all that is there now has been seen. */
  let seen = 0
  /** What the finger that taps now came down on. */
  let found: Element | null = null
  let stray = false

  const find = ({ target }: Event) => (target as Element).closest('dialog, [data-layer] > *')
  const isArrow = ({ target }: Event) => (target as Element).closest('[data-known="back"]') !== null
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
        came = performance.now()
        seen = came + glance
      })
      // Pages come and go by the one, popups and the cover by the other.
      changes.observe(around, { subtree: true, attributeFilter: ['inert', 'open'] })
      // While those come or go, a tap may find nothing in here.
      const hear = ({ target, timeStamp: time, clientX: x, clientY: y }: PointerEvent) => {
        if (!around.contains(target as Node)) tapped = { x, y, time }
      }
      document.addEventListener('pointerdown', hear)
      return () => document.removeEventListener('pointerdown', hear)
    },
    onPointerDownCapture(event: PointerEvent) {
      const { timeStamp: time, clientX: x, clientY: y, pointerType } = event
      const target = event.target as Element
      const isHere = (tap: { x: number; y: number }) => Math.hypot(x - tap.x, y - tap.y) < near
      const pause = time - tapped.time
      found = find(event)
      const known = target.closest(harmless) !== null
      const unseen = time < came + blink || (pause < series && time < seen)
      // Who taps on in one place means what was there. An arrow may come where they have tapped in vain, too, but who goes
      // back several pages taps from one to the next, and means it.
      const early = isArrow(event)
        ? pause < burst || (!wentBack && time < seen && (isHere(last) || isHere(tapped)))
        : time < seen && isHere(last)
      tapped = { x, y, time }
      // Who always taps twice doesn't mean to take back a tick. A link in its label is something else.
      const box = target.closest('a, button')
        ? null
        : target.closest('label:has([type="checkbox"])')
      const again = box !== null && box === last.box && pause < burst
      stray =
        pointerType === 'touch' && ((found !== last.found && early) || (unseen && !known) || again)
      // It doesn't look like a press either.
      found?.toggleAttribute('data-stray', stray)
      // Who taps on hasn't looked up yet. Who does so slowly isn't kept waiting for ever.
      seen = Math.max(seen, time + (stray ? burst : glance))
      if (!stray) {
        last = { x, y, found, box }
        // Who chooses at once hasn't looked at what lies beside the choice.
        if (!unseen) found?.toggleAttribute('data-known', true)
      }
      drop(event)
    },
    // Neither a field nor its keyboard opens.
    onMouseDownCapture: drop,
    onClickCapture(event: MouseEvent) {
      // The page has changed below the finger.
      stray ||= (event as PointerEvent).pointerType === 'touch' && find(event) !== found
      drop(event)
    },
    // A press that falls on something busy doesn't come this far.
    onClick(event: MouseEvent) {
      if ((event as PointerEvent).pointerType === 'touch') wentBack = isArrow(event)
    },
  }
}
