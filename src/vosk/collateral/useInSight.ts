import { useEffect, useRef } from 'preact/hooks'

/** For a part of the page that a press unfolds or brings back: the customer sees it come. */
export function useInSight(open: boolean) {
  const ref = useRef<HTMLElement>(null)
  const before = useRef(open)
  useEffect(() => {
    const opened = open && !before.current
    before.current = open
    if (opened) ref.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }, [open])
  return ref
}
