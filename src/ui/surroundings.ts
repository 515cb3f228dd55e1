import { createContext } from 'preact'
import type { RemoteFiles } from '../platform/RemoteFiles'
import type { Navigator } from './Navigator'
import type { Overlay } from './Overlay'

/** What every part of a page may need of the journey around it. */
export interface Surroundings {
  /** Opens sheets over the page. */
  navigator: Navigator
  overlay: Overlay
  /** The customer wants to leave, by the gesture or by an arrow that does the same. */
  back(): void
  /** Where pictures come from: the page itself has no network. */
  files: RemoteFiles
}

export const SurroundingsContext = createContext<Surroundings | undefined>(undefined)
