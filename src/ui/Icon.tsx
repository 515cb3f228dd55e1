import css from './Icon.module.css'

interface IconProps {
  src: string
  size?: number
  dataKey?: string
}

/** A picture in one colour: that of the text around it. */
export function Icon({ src, size = 24, dataKey }: IconProps) {
  return (
    <span
      class={css.icon}
      style={{ width: `${size}px`, height: `${size}px`, maskImage: `url(${src})` }}
      aria-hidden="true"
      data-key={dataKey}
    />
  )
}
