import { useContext } from 'preact/hooks'
import { icon } from '../ui/pictures'
import { RemotePicture } from '../ui/RemotePicture'
import { JourneyContext } from './Journey'
import css from './Picture.module.css'

interface PictureProps {
  /** As the bank's reply names it. */
  path: string | undefined
  size: number
  fallback?: string
  dataKey?: string
}

export function Picture({ path, fallback = icon('default'), ...rest }: PictureProps) {
  const files = useContext(JourneyContext)?.settings.addresses.files
  return <RemotePicture src={path ? files + path : ''} fallback={fallback} {...rest} />
}

interface BankLogoProps {
  path: string | undefined
  fallback?: string
  dataKey?: string
  fallbackKey?: string
}

/** The logo of another bank, in a circle. */
export function BankLogo({ path, fallback = icon('default'), ...keys }: BankLogoProps) {
  const logos = useContext(JourneyContext)?.settings.addresses.logos
  const src = path ? logos + path : ''
  return <RemotePicture class={css.logo} src={src} fallback={fallback} size={40} {...keys} />
}
