import { signal } from '@preact/signals'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { labelIn } from '../../parts/labels'
import { decimalText } from '../../parts/loan/details'
import { Income } from '../../parts/people/Income'
import {
  type Borrowers,
  type Coborrower,
  inquiryCreditLineIncrease,
} from '../../parts/people/operations'
import { PeopleHolder } from '../../parts/people/PeopleHolder'
import { postCreditLineIncrease } from './operations'

export type Way = 'C' | 'I' | 'N'

export interface MoreLineInput {
  /** The way that was chosen before, if any. */
  option: string
  done(way?: Way): void
}

/** What the customer earns, and those who have agreed to borrow with them. */
export interface Earners {
  own: Income
  others: { person: Coborrower; income: Income }[]
}

/** A higher limit, with somebody who borrows too or by more income. Leaving is saving. */
export class VoskCreditLineIncreaseHolder extends PeopleHolder<MoreLineInput> {
  readonly data = signal<(Borrowers & Earners) | undefined>(undefined)
  readonly way = signal<Way>(/^[CI]$/.test(this.input.option) ? (this.input.option as Way) : 'N')
  protected readonly popups = {
    failure: dialogTextKeys('CreditLineIncrease.errorDialog'),
    removal: 'CreditLineIncrease.onDeleteDialog',
  }
  protected readonly origin = { entry_point: 'loan_information_addCoborrower' }

  protected override async load() {
    const { applicationId, productType } = this.journey.application
    const contentType = ['VoskProductIntroduction', 'VoskCommonConfiguration']
    const args = { contentType, getContentFlag: true, productType, applicationId }
    const reply = await this.ask(inquiryCreditLineIncrease, args)
    if (!reply.ok) return reply
    // Which income is asked for depends on the customer's work.
    if (!reply.data) return {}
    const { data } = reply
    const earning = data.coborrower?.filter(
      ({ acceptFlag, type }) => acceptFlag === 'Y' && type === 'ETB',
    )
    const before = this.data.value
    const own = new Income(data, 'own', before?.own)
    const others = byOrder(earning, ({ sortSequence }) => sortSequence).map((person) => {
      const same = before?.others.find((one) => one.person.coborrowerId === person.coborrowerId)
      return { person, income: new Income(person, 'other', same?.income) }
    })
    this.data.value = { ...data, own, others }
    this.people.value = data.coborrower ?? []
  }

  label(section: string, code: string) {
    const found = labelIn(this.data.value?.labelList, section, code)
    return { label: found?.label ?? '', hint: found?.labelPlaceholder }
  }

  text(name: string) {
    return this.data.value?.voskCommonConfiguration?.find(({ keyName }) => keyName === name)
  }

  override add() {
    // From now on the events of the entry tell this one.
    this.journey.entry = this.origin.entry_point
    return super.add()
  }

  /** By the arrow and by the gesture alike. */
  override leave() {
    const [data, way] = [this.data.value, this.way.value]
    // Nothing has been shown yet.
    if (!data) return this.input.done()
    if (way === 'I') return this.save(data)
    if (way === 'C' && !this.together) return this.leaveAlone()
    this.input.done(way)
  }

  private async leaveAlone() {
    const more = await this.remind('กลับไปหน้าสินเชื่อ', 'CreditLineIncrease.onBackDialog')
    if (more) return this.add()
    // Who had a co-borrower has deleted them.
    this.input.done(this.input.option === 'C' ? 'N' : undefined)
  }

  private save({ own, others }: Earners) {
    const incomes = [own, ...others.map(({ income }) => income)]
    // Each shows what is wrong with it.
    if (incomes.map(({ form }) => form.check()).includes(false)) return
    const { monthly, extra, share } = own.answers
    const touched = others.some(({ income }) => income.touched)
    const request = {
      applicationId: this.journey.application.applicationId,
      monthlyIncome: monthly,
      extraMonthlyIncome: own.salaried ? extra : null,
      shareholder: own.salaried ? null : share,
      coborrower: touched
        ? others.map(({ person, income }) => ({
            coborrowerId: person.coborrowerId ?? '',
            monthlyIncome: income.answers.monthly,
            extraMonthlyIncome: income.salaried ? income.answers.extra : null,
            shareholder: income.salaried ? null : decimalText(Number(income.answers.share)),
          }))
        : [],
    }
    return this.closeWith(postCreditLineIncrease, request, 'I')
  }
}
