import { usePicture } from '../../journey/usePicture'
import { keepWords } from '../../ui/keepWords'
import css from './ProductLogo.module.css'

interface ProductLogoProps {
  /** As the bank's reply names it. */
  path: string
  /** Shown when there is no such picture. */
  name: string
  dataKey?: string
  /** The key in the place of `dataKey` while the name is shown. */
  nameKey?: string
}

export function ProductLogo({ path, name, dataKey, nameKey = dataKey }: ProductLogoProps) {
  const address = usePicture(path)
  return address === '' ? (
    <b class={css.name} data-key={nameKey}>
      {keepWords(name)}
    </b>
  ) : (
    <img class={css.logo} src={address} alt={name} data-key={dataKey} />
  )
}
