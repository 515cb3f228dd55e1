import { useRef, useState } from 'preact/hooks'

const most = 4

/** Lets two fingers enlarge what an element scrolls; its content has to be `--zoom` times as wide. */
export function useZoom() {
  const ref = useRef<HTMLElement>(null)
  const current = useRef(1)
  const distance = useRef(0)
  /** Follows once the fingers have left. */
  const [zoom, setZoom] = useState(1)

  /** Leaves what lies at a point of the element where it is. */
  const enlarge = (wanted: number, x: number, y: number) => {
    const element = ref.current
    if (!element) return
    // Where larger letters make the content wider than its place, two fingers can show it whole.
    const whole = (current.current * element.clientWidth) / element.scrollWidth
    const next = Math.min(Math.max(wanted, Math.min(whole, 1)), most)
    const growth = next / current.current
    const { scrollLeft, scrollTop } = element
    element.style.setProperty('--zoom', String(next))
    element.scrollTo((scrollLeft + x) * growth - x, (scrollTop + y) * growth - y)
    current.current = next
  }

  const onTouchMove = (event: TouchEvent) => {
    const [one, two] = event.touches
    const box = ref.current?.getBoundingClientRect()
    if (!one || !two || !box) return
    event.preventDefault()
    const before = distance.current
    distance.current = Math.hypot(one.clientX - two.clientX, one.clientY - two.clientY)
    const x = (one.clientX + two.clientX) / 2 - box.left
    const y = (one.clientY + two.clientY) / 2 - box.top
    if (before) enlarge((current.current * distance.current) / before, x, y)
  }

  const settle = () => {
    distance.current = 0
    setZoom(current.current)
  }

  /** For who can't use two fingers. */
  const toggle = () => {
    enlarge(zoom > 1 ? 1 : 2, 0, 0)
    settle()
  }

  return { zoom, toggle, scroller: { ref, onTouchMove, onTouchEnd: settle, onTouchCancel: settle } }
}
