import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../ui/journey'
import { RemotePicture } from '../../ui/RemotePicture'
import { icon } from '../pictures'
import type { QmtJourney } from '../QmtJourney'
import css from './QmtBankLogo.module.css'

/** The logo of another bank, in a circle. */
export function QmtBankLogo({ path }: { path: string | undefined }) {
  const { logoAddress } = useContext(JourneyContext) as QmtJourney
  const src = path ? logoAddress + path : ''
  return <RemotePicture class={css.logo} src={src} fallback={icon('default')} size={40} />
}
