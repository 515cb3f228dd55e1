import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { IncomeSources } from '../profile'
import { draftOf, updateCustomerProfileDraft } from '../updateDraft'
import { type Bounds, incomeForm, type Source } from './incomeForm'

export interface IncomeInput extends Bounds {
  custInfoDraftId: string
  /** What the customer has told before. */
  sources: IncomeSources
  done(sources?: IncomeSources): void
}

/** Asks where the customer's income comes from, and how much it is. */
export class CorvaneIncomeHolder extends PageHolder<CorvaneJourney, IncomeInput> {
  readonly form = incomeForm(this.input.sources, this.input)

  toggle(source: Source) {
    const { ticked } = this.form.fields
    ticked.value = ticked.value.includes(source)
      ? ticked.value.filter((other) => other !== source)
      : [...ticked.value, source]
  }

  async confirm() {
    if (!this.form.check()) return
    const { salary, business, freelance } = this.form.answers
    const sources = {
      salary: salary ? Number(salary) : undefined,
      business: business ? Number(business) : undefined,
      freelance: freelance ? Number(freelance) : undefined,
    }
    const { custInfoDraftId } = this.input
    const incomeInfo = { incomeFlag: 1, sourceOfIncome: sources }
    const reply = await this.ask(
      updateCustomerProfileDraft,
      draftOf({ custInfoDraftId, incomeInfo }),
    )
    if (!reply.ok) return this.fail(reply, 'income_selection.btnPopupPrimary')
    this.input.done(sources)
  }
}
