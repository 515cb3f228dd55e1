import { createContext } from 'preact'
import type { Navigator } from './Navigator'

/** Lets a field open a sheet over the page that it's on. */
export const NavigatorContext = createContext<Navigator | undefined>(undefined)
