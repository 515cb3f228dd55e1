/*
 * Draws a picture from the journey's address for files, where QmtBankLogo uses the one for logos
 * and a fixed size.
 */
import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../ui/journey'
import { RemotePicture } from '../../ui/RemotePicture'
import { icon } from '../pictures'
import type { QmtJourney } from '../QmtJourney'

interface QmtPictureProps {
  path: string | undefined
  size: number
  fallback?: string
  dataKey?: string
}

/** A picture that the bank's reply names by its path. */
export function QmtPicture({ path, fallback = icon('default'), ...rest }: QmtPictureProps) {
  // Needs a QmtJourney around it, as the cast checks nothing at run time.
  const { addresses } = useContext(JourneyContext) as QmtJourney
  // The required size and the optional dataKey pass through in rest.
  return <RemotePicture src={path ? addresses.files + path : ''} fallback={fallback} {...rest} />
}
