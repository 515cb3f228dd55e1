import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { JourneyContext } from './journey'

interface RemotePictureProps {
  /** Nothing is fetched for an empty address. */
  src: string
  /** Shown until the picture has come, and for good when it doesn't. */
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
  const files = useContext(JourneyContext)?.files
  const [shown, setShown] = useState(fallback)
  useLayoutEffect(() => {
    let gone = false
    if (src) {
      files?.picture(src).then(
        (picture) => gone || setShown(picture),
        () => undefined,
      )
    }
    return () => {
      gone = true
    }
  }, [files, src])
  return (
    <img
      src={shown}
      width={size}
      height={size}
      alt=""
      class={name}
      data-key={shown === fallback ? fallbackKey : dataKey}
      onError={() => setShown(fallback)}
    />
  )
}
