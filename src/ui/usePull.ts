import { useEffect, useRef, useState } from 'preact/hooks'

/** How far a page has to be pulled down, in pixels. */
const enough = 64

/** Runs `refresh` when a finger pulls down a page that is scrolled to its top. Tells how far it is pulled. */
export function usePull(refresh?: () => void) {
  const ref = useRef<HTMLElement>(null)
  const latest = useRef(refresh)
  latest.current = refresh
  const [pulled, setPulled] = useState(0)
  useEffect(() => {
    const page = ref.current
    let start: Touch | undefined
    let distance = 0
    const pull = (to: number) => {
      distance = Math.max(0, Math.min(to, enough))
      setPulled(distance)
    }
    const onStart = ({ touches }: TouchEvent) => {
      start = latest.current && page?.scrollTop === 0 ? touches[0] : undefined
    }
    const onMove = ({ touches }: TouchEvent) => {
      const [finger] = touches
      if (!start || !finger) return
      const aside = Math.abs(finger.clientX - start.clientX)
      const down = finger.clientY - start.clientY
      // The page follows at half the finger's pace, as if it were held back, and not at all on the way aside.
      pull(aside > down ? 0 : down / 2)
    }
    const onEnd = () => {
      if (distance === enough) latest.current?.()
      pull(0)
    }
    const listening = new AbortController()
    const options = { passive: true, signal: listening.signal }
    page?.addEventListener('touchstart', onStart, options)
    page?.addEventListener('touchmove', onMove, options)
    page?.addEventListener('touchend', onEnd, options)
    page?.addEventListener('touchcancel', () => pull(0), options)
    return () => listening.abort()
  }, [])
  return { ref, pulled }
}
