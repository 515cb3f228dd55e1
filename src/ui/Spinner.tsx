import css from './Spinner.module.css'

export function Spinner({ dataKey }: { dataKey?: string }) {
  return <div class={css.spinner} data-key={dataKey} aria-hidden="true" />
}
