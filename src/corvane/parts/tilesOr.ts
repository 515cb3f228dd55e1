import * as v from 'valibot'
import { text } from '../../api/operation'

/** The version of the host's tiles, or what a request has in its place for a host that tells none. */
export function tilesOr(none: string | null) {
  return v.pipe(
    text,
    v.transform((version) => version || none),
  )
}
