import { createContext } from 'preact'
import type { RemoteFiles } from '../platform/RemoteFiles'
import type { Navigator } from './Navigator'
import type { Overlay } from './Overlay'

/** What every page of a journey stands on. Each journey adds its own. */
export interface Journey {
  navigator: Navigator
  overlay: Overlay
  files: RemoteFiles
  /** The class that carries the journey's colours and texts' sizes. */
  theme: string
  /** Lets go of what the journey holds outside its pages. */
  end(): void
}

export const JourneyContext = createContext<Journey | undefined>(undefined)
