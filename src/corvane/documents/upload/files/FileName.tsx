import css from './FileName.module.css'

/** A file's name, which may break anywhere but inside its ending. */
export function FileName({ name }: { name: string }) {
  const dot = name.lastIndexOf('.')
  return (
    <span class={css.name}>
      {name.slice(0, dot)}
      <span>{name.slice(dot)}</span>
    </span>
  )
}
