import { useEffect, useRef } from 'preact/hooks'

/** For a part of the page that unfolds, or comes back, while the page is there: the customer sees it come. */
export function useInSight<Part extends HTMLElement>(open: boolean) {
  const ref = useRef<Part>(null)
  const before = useRef(open)
  useEffect(() => {
    const opened = open && !before.current
    before.current = open
    if (opened) ref.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }, [open])
  return ref
}
