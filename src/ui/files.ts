import { createContext } from 'preact'
import type { RemoteFiles } from '../platform/RemoteFiles'

/** Where pictures come from: the page itself has no network. */
export const FilesContext = createContext<RemoteFiles | undefined>(undefined)
