import { PageHolder } from '../../../../journey/PageHolder'
import { formatAmount } from '../../../../text/formatAmount'
import { Form } from '../../../../ui/form/Form'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { IncomeSources } from '../profile'
import { draftOf, updateCustomerProfileDraft } from '../updateDraft'

export interface IncomeInput {
  custInfoDraftId: string
  /** What the customer has told before. */
  sources: IncomeSources
  /** What a source has to bring in a month, in baht. */
  minIncome?: number
  maxIncome?: number
  done(sources?: IncomeSources): void
}

type Source = keyof IncomeSources

interface Answers extends Record<Source, string> {
  ticked: readonly Source[]
}

/** Satang are only written where there are some. */
const digits = (amount: number) => (Number.isInteger(amount) ? 0 : 2)
const write = (amount?: number) => (amount ? amount.toFixed(digits(amount)) : '')

/** Asks where the customer's income comes from, and how much it is. */
export class CorvaneIncomeHolder extends PageHolder<CorvaneJourney, IncomeInput> {
  readonly form: Form<Answers>

  constructor(journey: CorvaneJourney, input: IncomeInput) {
    super(journey, input)
    const { sources, minIncome = 0, maxIncome = 10_000_000 } = input
    const all: Source[] = ['salary', 'business', 'freelance']
    const amount = (source: Source) => ({
      shown: ({ ticked }: Answers) => ticked.includes(source),
      required: 'กรุณาใส่รายได้ต่อเดือน',
      rules: [
        (value: string) =>
          Number(value) <= minIncome &&
          `รายได้ต่อเดือนต้องมากกว่า ${formatAmount(minIncome, digits(minIncome))} บาท`,
        (value: string) =>
          Number(value) > maxIncome &&
          `รายได้ต่อเดือนต้องไม่เกิน ${formatAmount(maxIncome, digits(maxIncome))} บาท`,
      ],
      tidy: (value: string) => (Number(value) ? write(Number(value)) : value),
    })
    this.form = new Form<Answers>(
      {
        ticked: all.filter((source) => sources[source]),
        salary: write(sources.salary),
        business: write(sources.business),
        freelance: write(sources.freelance),
      },
      {
        ticked: { rules: [(ticked) => !ticked.length && 'เลือกอย่างน้อย 1 รายการ'] },
        salary: amount('salary'),
        business: amount('business'),
        freelance: amount('freelance'),
      },
    )
    // An amount from before may not be allowed any more.
    for (const source of all) this.form.fields[source].leave()
  }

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
