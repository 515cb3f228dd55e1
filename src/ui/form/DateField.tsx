import { useContext } from 'preact/hooks'
import { thaiDate } from '../../text/thaiDate'
import { today } from '../../text/today'
import { SurroundingsContext } from '../surroundings'
import { DatePicker, type Days } from './DatePicker'
import type { FieldProps } from './FieldFrame'
import { PageField } from './PageField'

interface DateFieldProps extends FieldProps<string>, Omit<Days, 'last'> {
  /** Otherwise it's the day on which the field is pressed. */
  last?: string
  /** How the day is written. */
  pattern?: string
  /** What stands there in the place of the day. */
  text?: string
}

/** A day, such as "2026-12-30". */
export function DateField(props: DateFieldProps) {
  const { pattern = 'dd/MM/yyyy', first, last, closed, outside, types, ...others } = props
  const { field, label } = others
  const { navigator } = useContext(SurroundingsContext) ?? {}

  const open = async () => {
    const days = { first, last: last ?? today(), closed, outside, types }
    const day = await navigator?.sheet(DatePicker, { title: label, day: field.value, ...days })
    if (day) field.value = day
  }
  const text = props.text ?? (field.value && thaiDate(field.value, pattern))
  return <PageField {...others} text={text} arrow="down" onOpen={open} />
}
