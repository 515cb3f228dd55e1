import { useContext } from 'preact/hooks'
import { useWhileOpen } from './Screens'
import { SurroundingsContext } from './surroundings'

/** Keeps the pages covered for as long as it's drawn. The customer may leave all the same. */
export function Loading() {
  const { overlay } = useContext(SurroundingsContext) ?? {}
  useWhileOpen(() => overlay?.cover(true))
  return null
}
