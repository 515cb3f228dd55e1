import { useContext } from 'preact/hooks'
import { useWhileOpen } from './Screens'
import { SurroundingsContext } from './surroundings'

/** Keeps the pages covered for as long as it's drawn. */
export function Loading({ leavable }: { leavable?: boolean }) {
  const { overlay } = useContext(SurroundingsContext) ?? {}
  useWhileOpen(() => overlay?.cover(leavable))
  return null
}
