import css from './Heading.module.css'

/** Opens a group of fields or rows. */
export function Heading({ text, dataKey }: { text: string | undefined; dataKey?: string }) {
  return (
    <h2 class={css.heading} data-key={dataKey}>
      {text}
    </h2>
  )
}
