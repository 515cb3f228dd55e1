import { useContext } from 'preact/hooks'
import { SurroundingsContext } from '../surroundings'
import { WheelsSheet } from '../WheelsSheet'
import type { FieldProps } from './FieldFrame'
import { PageField } from './PageField'

interface WheelsFieldProps extends FieldProps<readonly number[] | undefined> {
  wheels: readonly { label: string; options: readonly string[] }[]
  /** How the customer reads what the field holds. */
  text: string | undefined
  /** The keys of the wheels on their sheet, and of the button there. */
  pickerKey?: string
  buttonKey?: string
  /** Where the wheels belong once one of them has been turned, for those that depend on each other. */
  settle?(places: readonly number[], turned: number): readonly number[]
}

/** Something in several parts, such as years and months, found on a wheel for each. It holds their places. */
export function WheelsField(given: WheelsFieldProps) {
  const { wheels, pickerKey, buttonKey, settle, ...props } = given
  const { field, label } = props
  const { navigator } = useContext(SurroundingsContext) ?? {}

  const open = async () => {
    const places = await navigator?.sheet(WheelsSheet, {
      label,
      wheels: wheels.map((wheel, column) => ({ ...wheel, chosen: field.value?.[column] ?? 0 })),
      button: 'เสร็จ',
      buttonKey,
      pickerKey,
      settle,
    })
    if (places) field.value = places
  }
  return <PageField {...props} arrow="down" onOpen={open} />
}
