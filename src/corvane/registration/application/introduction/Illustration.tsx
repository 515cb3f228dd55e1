import { usePicture } from '../../../../journey/usePicture'

interface IllustrationProps {
  /** As the bank's reply names it. */
  path?: string
  /** Shown when there is no such picture; without it, nothing is. */
  fallback?: string
  class?: string
  dataKey: string
  fallbackKey?: string
}

/** A picture of the bank, as wide as its place. */
export function Illustration({
  path,
  fallback,
  dataKey,
  fallbackKey,
  ...looks
}: IllustrationProps) {
  const found = usePicture(path)
  const source = found === '' ? fallback : found
  if (found === '' && !fallback) return null
  return <img src={source} alt="" data-key={found === '' ? fallbackKey : dataKey} {...looks} />
}
