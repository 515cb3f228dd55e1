import type { ComponentChildren } from 'preact'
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
  /** The page keys of the fields. */
  keys: Record<'monthly' | 'extra' | 'share', string>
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
          typing={typings.satang}
          dataKey={keys.monthly}
        />
        <TextField field={extra} {...words('extra')} typing={typings.satang} dataKey={keys.extra} />
        <TextField field={share} {...words('share')} typing={percent} dataKey={keys.share} />
      </Fields>
    </div>
  )
}
