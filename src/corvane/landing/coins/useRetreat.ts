import { useRef, useState } from 'preact/hooks'

/** Gives the place of what stands above a list to who reads on, and brings it back when they turn around. */
export function useRetreat() {
  const top = useRef<HTMLDivElement>(null)
  const last = useRef(0)
  const [away, setAway] = useState(0)
  const onScroll = ({ currentTarget: { scrollTop } }: { currentTarget: Element }) => {
    const readsOn = scrollTop > last.current
    last.current = scrollTop
    setAway(readsOn ? (top.current?.offsetHeight ?? 0) : 0)
  }
  return { top, onScroll, style: { top: `${-away}px` } }
}
