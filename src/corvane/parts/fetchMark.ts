import type { CorvaneJourney } from '../CorvaneJourney'

/** A picture of the bank that explains a page. Some of their paths begin with a slash, and some don't. */
export function fetchMark({ files, settings }: CorvaneJourney, path: string) {
  return files.picture(`${settings.addresses.files}/${path.replace(/^\//, '')}`)
}
