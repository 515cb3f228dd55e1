import { createContext } from 'preact'
import { useContext } from 'preact/hooks'
import type { Overlay } from './Overlay'
import { useWhileOpen } from './Screens'

export const OverlayContext = createContext<Overlay | undefined>(undefined)

/** Keeps the pages covered for as long as it's drawn. */
export function Loading({ leavable }: { leavable?: boolean }) {
  const overlay = useContext(OverlayContext)
  useWhileOpen(() => overlay?.cover(leavable))
  return null
}
