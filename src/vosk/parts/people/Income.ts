import { Form } from '../../../ui/form/Form'
import { readAmount, readExtra } from '../readAmount'
import { wrongShare } from '../wrongShare'

interface Earner {
  /** "SA" for who is employed; everybody else has a business. */
  occupationGroup: string | undefined
  monthlyIncome: string | undefined
  extraMonthlyIncome: string | undefined
  /** How much of the business is theirs, in percent. */
  shareholder: string | undefined
}

type Figures = Record<'monthly' | 'extra' | 'share', string>

const words = {
  own: { salary: 'กรุณาใส่เงินเดือน', sales: 'กรุณาใส่ยอดขายต่อเดือน', share: 'กรุณาใส่เปอร์เซ็นต์หุ้นที่คุณถือ' },
  other: {
    salary: 'กรุณาใส่เงินเดือนของผู้กู้ร่วม',
    sales: 'กรุณาใส่ยอดขายต่อเดือนของผู้กู้ร่วม',
    share: 'กรุณาใส่เปอร์เซ็นต์หุ้นที่ผู้กู้ร่วมถือ',
  },
}

/** What one of the borrowers earns. Amounts enter by their value: "30000" is 30,000.00. */
export class Income {
  readonly salaried
  readonly form: Form<Figures>
  /** The figures that aren't asked for: of the customer's own none, and of others what the bank has. */
  private readonly unasked

  /** Goes on with what was typed before. */
  constructor(earner: Partial<Earner>, whose: 'own' | 'other', before?: Income) {
    const salaried = earner.occupationGroup === 'SA'
    const { salary, sales, share } = words[whose]
    this.salaried = salaried
    const has = (figure: string | undefined) =>
      (whose === 'other' && figure?.replaceAll(',', '')) || ''
    this.unasked = { extra: has(earner.extraMonthlyIncome), share: has(earner.shareholder) }
    this.form = new Form<Figures>(
      {
        monthly: readAmount(earner.monthlyIncome),
        extra: readExtra(earner.extraMonthlyIncome),
        share: readAmount(earner.shareholder),
      },
      {
        monthly: { required: salaried ? salary : sales },
        extra: { shown: () => salaried },
        share: {
          shown: () => !salaried,
          required: share,
          rules: [wrongShare],
        },
      },
      { strict: true },
    )
    if (before) this.form.resume(before.form)
  }

  /** Whether the customer has changed something. */
  get touched() {
    return Object.values(this.form.fields).some(({ changed }) => changed)
  }

  get answers() {
    return { monthly: '', ...this.unasked, ...this.form.answers }
  }
}
