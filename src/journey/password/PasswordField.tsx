import css from './PasswordField.module.css'

interface PasswordFieldProps {
  typed: string
  wrong: boolean
  disabled?: boolean
  /** The id of what tells why it's wrong. */
  'aria-describedby'?: string
  /** The page has keys of its own in the place of the phone's keyboard. */
  keyless?: boolean
  /** Gets what the field would hold, and hands back what it holds. */
  onEnter(text: string): string
  dataKey?: string
}

/** Six places for a one-time password, which the phone may fill in. */
export function PasswordField({
  typed,
  wrong,
  keyless,
  onEnter,
  dataKey,
  ...rest
}: PasswordFieldProps) {
  return (
    <div class={`${css.code} ${wrong ? css.wrong : ''}`} data-key={dataKey}>
      {Array.from({ length: 6 }, (_, place) => (
        <span aria-hidden="true">{typed[place]}</span>
      ))}
      {/* A screen reader reads it. */}
      <input
        aria-label="รหัส OTP"
        aria-invalid={wrong}
        inputMode={keyless ? 'none' : 'numeric'}
        autoComplete="one-time-code"
        value={typed}
        onInput={({ currentTarget }) => {
          currentTarget.value = onEnter(currentTarget.value)
        }}
        {...rest}
      />
    </div>
  )
}
