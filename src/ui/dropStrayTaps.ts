/** A second tap that comes as soon, in milliseconds, and as near, in pixels, is meant for what the first one found. */
const soon = 700
const near = 32

/**
 * Keeps the second of two quick taps from pressing what the finger never saw: a page or a popup that has come
 * since, or what lay below. Handlers for the element around all of them.
 */
export function dropStrayTaps() {
  let last = { time: -soon, x: 0, y: 0, found: null as Element | null }
  let stray = false
  const drop = (event: MouseEvent) => {
    // A click without a finger comes from the keyboard or a screen reader.
    if (!stray || (event as PointerEvent).pointerType === '') return
    event.preventDefault()
    event.stopPropagation()
  }
  return {
    onPointerDownCapture(event: PointerEvent) {
      const { timeStamp: time, clientX: x, clientY: y, pointerType, target } = event
      const found = (target as Element).closest('dialog, [data-layer]')
      const again = time - last.time < soon && Math.hypot(x - last.x, y - last.y) < near
      stray = again && pointerType === 'touch' && found !== last.found
      last = { time, x, y, found: stray ? last.found : found }
      drop(event)
    },
    // Neither a field nor its keyboard opens.
    onMouseDownCapture: drop,
    onClickCapture: drop,
  }
}
