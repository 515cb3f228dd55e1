import { useRemotePicture } from './useRemotePicture'

interface RemotePictureProps {
  /** Nothing is fetched for an empty address. */
  src: string
  /** Shown when there is no such picture. */
  fallback: string
  size: number
  class?: string
  dataKey?: string
  /** The key in the place of `dataKey` while the fallback is shown. */
  fallbackKey?: string
}

export function RemotePicture({
  src,
  fallback,
  size,
  class: name,
  dataKey,
  fallbackKey = dataKey,
}: RemotePictureProps) {
  const [found, setFound] = useRemotePicture(src)
  return (
    <img
      src={found === '' ? fallback : found}
      width={size}
      height={size}
      alt=""
      class={name}
      data-key={found === '' ? fallbackKey : dataKey}
      onError={() => setFound('')}
    />
  )
}
