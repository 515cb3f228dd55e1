import { useContext } from 'preact/hooks'
import { useRemotePicture } from '../ui/useRemotePicture'
import { JourneyContext } from './Journey'

/** Where a picture lies that the bank's reply names: nothing until it's known, empty when there is none. */
export function usePicture(path = '') {
  const files = useContext(JourneyContext)?.settings.addresses.files
  const [address] = useRemotePicture(path && files + path)
  return address
}
