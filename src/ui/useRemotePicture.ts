import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { SurroundingsContext } from './surroundings'

/** A remote picture as an address that holds it: nothing until it's known, empty when there is none. */
export function useRemotePicture(src: string) {
  const { files } = useContext(SurroundingsContext) ?? {}
  const [address, setAddress] = useState<string>()
  useLayoutEffect(() => {
    let gone = false
    const show = (found: string) => gone || setAddress(found)
    if (src) files?.picture(src).then(show, () => show(''))
    else show('')
    return () => {
      gone = true
    }
  }, [files, src])
  return [address, setAddress] as const
}
