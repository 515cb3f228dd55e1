import type { ComponentChildren } from 'preact'
import type { FieldProps } from '../../../ui/form/FieldFrame'
import { Fields } from '../../../ui/form/Fields'
import { TextField } from '../../../ui/form/TextField'
import { typings } from '../../../ui/form/typings'
import type { Income } from './Income'
import css from './IncomeFields.module.css'

const percent = { ...typings.satang, most: 6 }

interface IncomeFieldsProps {
  /** Whose income it is, or what to do. */
  children?: ComponentChildren
  income: Income
  /** How the bank calls each field, and what stands in it while it's empty. */
  words(field: 'monthly' | 'extra' | 'share'): { label: string; hint?: string }
  /** The page keys of each field. */
  keys: Record<
    'monthly' | 'extra' | 'share',
    Pick<FieldProps<string>, 'boxKey' | 'labelKey' | 'dataKey'>
  >
}

/** What one of the borrowers earns. */
export function IncomeFields({ income, words, keys, children }: IncomeFieldsProps) {
  const { monthly, extra, share } = income.form.fields
  return (
    <div class={css.earner}>
      {children && <div class={css.words}>{children}</div>}
      <Fields>
        <TextField
          field={monthly}
          {...words('monthly')}
          {...keys.monthly}
          typing={typings.satang}
        />
        <TextField field={extra} {...words('extra')} {...keys.extra} typing={typings.satang} />
        <TextField field={share} {...words('share')} {...keys.share} typing={percent} />
      </Fields>
    </div>
  )
}
