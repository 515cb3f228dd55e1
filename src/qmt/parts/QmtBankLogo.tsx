/*
 * Draws a bank's logo by joining its path to the journey's address for logos and leaving the
 * loading and the fallback to RemotePicture.
 */
import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../ui/journey'
import { RemotePicture } from '../../ui/RemotePicture'
import { icon } from '../pictures'
import type { QmtJourney } from '../QmtJourney'
import css from './QmtBankLogo.module.css'

interface QmtBankLogoProps {
  path: string | undefined
  fallback?: string
  dataKey?: string
  fallbackKey?: string
}

/** The logo of another bank, in a circle. */
export function QmtBankLogo({ path, fallback = icon('default'), ...keys }: QmtBankLogoProps) {
  // Must be rendered within a QmtJourney: the cast isn't checked at run time.
  const { addresses } = useContext(JourneyContext) as QmtJourney
  // An absent or empty path gives an empty src, not the bare address. The two are joined without
  // adding a slash.
  const src = path ? addresses.logos + path : ''
  return <RemotePicture class={css.logo} src={src} fallback={fallback} size={40} {...keys} />
}
