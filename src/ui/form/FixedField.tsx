import css from './FieldBox.module.css'

/** Something that the bank knows and the customer can't change here. */
export function FixedField(props: {
  label: string
  text: string
  /** The keys of the whole, of its label, and of what it says. */
  dataKey?: string
  labelKey?: string
  valueKey?: string
}) {
  return (
    <div class={`${css.box} ${css.fixed}`} data-key={props.dataKey}>
      <span class={css.label} data-key={props.labelKey}>
        {props.label}
      </span>
      <span class={css.value} data-key={props.valueKey}>
        {props.text}
      </span>
    </div>
  )
}
