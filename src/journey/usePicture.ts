import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { JourneyContext } from './Journey'

/** Where a picture lies that the bank's reply names: nothing until it's known, empty when there is none. */
export function usePicture(path = '') {
  const journey = useContext(JourneyContext)
  const [address, setAddress] = useState<string>()
  useLayoutEffect(() => {
    let gone = false
    const show = (found: string) => gone || setAddress(found)
    const picture = path && journey?.files.picture(journey.settings.addresses.files + path)
    if (picture) picture.then(show, () => show(''))
    else show('')
    return () => {
      gone = true
    }
  }, [path])
  return address
}
