import { useContext } from 'preact/hooks'
import { SurroundingsContext } from '../surroundings'
import { WheelSheet } from '../WheelSheet'
import type { FieldProps } from './FieldFrame'
import { type Choice, type Choices, readChoices } from './options'
import { PageField } from './PageField'

interface WheelFieldProps extends FieldProps<Choice | undefined> {
  choices: Choices
  /** Whether the wheel begins with a dash, so that nobody takes the first choice unseen. */
  dash?: boolean
  /** The keys of the wheel on its sheet, and of the button there. */
  pickerKey?: string
  buttonKey?: string
  /** Runs when the customer has chosen another one. */
  onChoose?(choice: Choice): void
}

/** One of many choices, found on a wheel. */
export function WheelField(given: WheelFieldProps) {
  const { choices, dash, pickerKey, buttonKey, onChoose, ...props } = given
  const { field, label } = props
  const { navigator } = useContext(SurroundingsContext) ?? {}

  const open = async () => {
    const page = navigator?.screens.value.at(-1)
    const list = await readChoices(choices)
    // A second press was quicker, or the customer has left.
    if (navigator?.screens.value.at(-1) !== page) return
    const options = list.map((choice) => choice.label)
    if (dash) options.unshift('-')
    const before = options.length - list.length
    const chosen = list.findIndex(({ code }) => code === field.value?.code)
    const place = await navigator?.sheet(WheelSheet, {
      label,
      options,
      chosen: Math.max(0, chosen + before),
      button: 'เสร็จ',
      buttonKey,
      pickerKey,
    })
    const choice = list[(place ?? -1) - before]
    if (!choice || choice === list[chosen]) return
    field.value = choice
    onChoose?.(choice)
  }
  return <PageField {...props} text={field.value?.label} arrow="down" onOpen={open} />
}
