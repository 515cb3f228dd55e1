import type { Field } from '../../ui/form/Form'
import { RadioField } from '../../ui/form/RadioField'
import type { Home } from './Home'

export interface YesNoFieldProps<Value> {
  home: Home
  field: Field<Value | ''>
  label: string
  /** Begins the bank's codes for the words of the two answers. */
  code: string
  answers: readonly [Value, Value]
  /** Begins the page keys. */
  name: string
  silent?: boolean
}

/** One of two answers, in the bank's words. */
export function YesNoField<Value extends string>(props: YesNoFieldProps<Value>) {
  const { home, code, answers, name, ...rest } = props
  return (
    <RadioField
      {...rest}
      options={answers.map((value, place) => ({
        value,
        label: home.word(`${code}_RDO${place + 1}`),
        dataKey: `CollateralInfo.${name}Option${place}Radio`,
        labelKey: `CollateralInfo.${name}Option${place}Description`,
      }))}
      labelKey={`CollateralInfo.${name}Label`}
      starKey={`CollateralInfo.${name}RequiredSymbol`}
    />
  )
}

export const yesNo = ['Y', 'N'] as const
