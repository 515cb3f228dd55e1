import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** The browser named by CHROMIUM, or the first one on the path. */
export function findChromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome']
  const folders = (process.env.PATH ?? '').split(delimiter)
  const known = names.flatMap((name) => folders.map((folder) => join(folder, name)))
  return process.env.CHROMIUM ?? known.find((file) => existsSync(file))
}
