import { useContext, useLayoutEffect, useState } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import css from './ProductLogo.module.css'

interface ProductLogoProps {
  /** As the bank's reply names it. */
  path: string
  /** Read aloud, and shown when there is no such picture. */
  name: string
  dataKey?: string
  /** The key in the place of `dataKey` while the name is shown. */
  nameKey?: string
}

export function ProductLogo({ path, name, dataKey, nameKey = dataKey }: ProductLogoProps) {
  const journey = useContext(JourneyContext)
  /** Empty when there is none. */
  const [picture, setPicture] = useState<string>()
  useLayoutEffect(() => {
    let gone = false
    const show = (address: string) => gone || setPicture(address)
    const address = journey && path && journey.settings.addresses.files + path
    if (address) journey.files.picture(address).then(show, () => show(''))
    else show('')
    return () => {
      gone = true
    }
  }, [path])
  return picture === '' ? (
    <b class={css.name} data-key={nameKey}>
      {name}
    </b>
  ) : (
    <img
      class={css.logo}
      src={picture}
      alt={picture ? name : ''}
      onError={() => setPicture('')}
      data-key={dataKey}
    />
  )
}
