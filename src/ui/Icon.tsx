import css from './Icon.module.css'

/** A picture in one colour: that of the text around it. */
export function Icon({ src, size = 24 }: { src: string; size?: number }) {
  return (
    <span
      class={css.icon}
      style={{ width: `${size}px`, height: `${size}px`, maskImage: `url(${src})` }}
      aria-hidden="true"
    />
  )
}
