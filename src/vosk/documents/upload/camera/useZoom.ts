import { useRef, useState } from 'preact/hooks'

const most = 3

/** How much closer two fingers draw a picture. A double tap goes there and back. */
export function useZoom() {
  const [zoom, setZoom] = useState(1)
  const fingers = useRef(new Map<number, PointerEvent>())
  const begin = useRef({ zoom: 1, distance: 1 })
  const distance = () => {
    const [one, other] = [...fingers.current.values()]
    return one && other && Math.hypot(one.x - other.x, one.y - other.y)
  }
  const lift = ({ pointerId }: PointerEvent) => void fingers.current.delete(pointerId)
  return {
    zoom,
    gestures: {
      onPointerDown: (event: PointerEvent) => {
        // A finger that lay here while a photo was taken is lifted unseen.
        if (event.isPrimary) fingers.current.clear()
        fingers.current.set(event.pointerId, event)
        begin.current = { zoom, distance: distance() || 1 }
      },
      onPointerMove: (event: PointerEvent) => {
        if (!fingers.current.has(event.pointerId)) return
        fingers.current.set(event.pointerId, event)
        const now = distance()
        if (fingers.current.size !== 2 || !now) return
        const next = (begin.current.zoom * now) / begin.current.distance
        setZoom(Math.min(most, Math.max(1, next)))
      },
      onPointerUp: lift,
      onPointerCancel: lift,
      onDblClick: () => setZoom(zoom === 2 ? 1 : 2),
    },
  }
}
