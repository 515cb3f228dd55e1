import { WheelsSheet } from './WheelsSheet'

interface WheelSheetProps {
  label: string
  options: readonly string[]
  /** The place of the option on which the wheel opens. */
  chosen: number
  /** Stands in front of each option in its page key. */
  prefix?: string
  /** What the button says. */
  button?: string
  buttonKey?: string
  pickerKey?: string
  /** Gets the place of the choice; nothing when the customer leaves without making it. */
  done(place?: number): void
}

/** A single wheel. */
export function WheelSheet(props: WheelSheetProps) {
  const { label, button, buttonKey, pickerKey, done, ...wheel } = props
  return (
    <WheelsSheet
      label={label}
      button={button}
      buttonKey={buttonKey}
      pickerKey={pickerKey}
      wheels={[{ label, ...wheel }]}
      done={(places) => done(places?.[0])}
    />
  )
}
