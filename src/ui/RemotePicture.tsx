import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { SurroundingsContext } from './surroundings'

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
  const { files } = useContext(SurroundingsContext) ?? {}
  const [shown, setShown] = useState<string>()
  useLayoutEffect(() => {
    let gone = false
    const show = (picture: string) => gone || setShown(picture)
    if (src) files?.picture(src).then(show, () => show(fallback))
    else show(fallback)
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
