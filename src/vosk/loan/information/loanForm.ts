import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { limitsOf } from '../../parts/loan/details'
import { numberOf } from '../../parts/readAmount'
import type { LoanInformation } from './Agreement'

/** How much the customer borrows, for how long. */
export interface Plan {
  amount: number
  /** Whether the customer has chosen the amount. Otherwise it's what the bank proposes. */
  own?: boolean
  years?: Choice
}

interface Choices {
  plan: Plan
  /** How the customer gets a higher limit: "C" with a co-borrower, "I" by more income, "N" not at all. */
  needMoreLine: string
}

export type LoanForm = Form<Choices>

/** What the customer chooses of what the bank offers. */
export function loanForm(offered: LoanInformation): LoanForm {
  const { offers, needMoreLineType = '', needMoreLineFlag } = offered
  const { min, max } = limitsOf(offers)
  const durations = durationsOf(offers)
  const proposed = numberOf(offers?.defaultCreditLimit)
  return new Form<Choices>(
    { plan: { amount: proposed }, needMoreLine: needMoreLineType },
    {
      plan: {
        untold: true,
        // The bank may offer less than before, or propose something else.
        tidy(plan) {
          const { own } = plan
          const amount = Math.min(max, Math.max(min, own ? plan.amount : proposed))
          const lasts = durations.some(({ code }) => code === plan.years?.code)
          return amount === plan.amount && lasts ? plan : { amount, own }
        },
      },
      needMoreLine: { tidy: (way) => (needMoreLineFlag === '1' ? way : needMoreLineType) },
    },
  )
}

/** The two fields in which the customer chooses. */
export function fieldsOf(plan: LoanForm['fields']['plan']) {
  return {
    /** Another amount needs another calculation, and so the duration anew. */
    amount: {
      get value() {
        return plan.tidied.amount
      },
      set value(amount) {
        if (amount !== plan.tidied.amount) plan.value = { amount, own: true }
      },
    },
    years: {
      get value() {
        return plan.tidied.years
      },
      set value(years: Choice | undefined) {
        plan.value = { ...plan.tidied, years }
      },
    },
  }
}

export function durationsOf(offers: LoanInformation['offers']): Choice[] {
  const { minimumDuration, maximumDuration = 0 } = offers ?? {}
  const count = minimumDuration === undefined ? 0 : maximumDuration - minimumDuration + 1
  // More than 99 are a slip of the bank's.
  return Array.from({ length: Math.min(99, count) }, (_, place) => {
    const code = String((minimumDuration ?? 0) + place)
    return { code, label: `${code} ปี` }
  })
}
