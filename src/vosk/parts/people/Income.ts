import { Form } from '../../../ui/form/Form'
import { readAmount } from '../readAmount'
import { wrongShare } from '../wrongShare'

interface Earner {
  /** "SA" for who is employed; everybody else has a business. */
  occupationGroup: string | undefined
  monthlyIncome: string | undefined
  extraMonthlyIncome: string | undefined
  /** How much of the business is theirs, in percent. */
  shareholder: string | undefined
}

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
  readonly form
  private readonly start

  constructor(earner: Earner, whose: 'own' | 'other') {
    const salaried = earner.occupationGroup === 'SA'
    const { salary, sales, share } = words[whose]
    this.salaried = salaried
    this.start = {
      monthly: readAmount(earner.monthlyIncome),
      extra: readAmount(earner.extraMonthlyIncome),
      share: readAmount(earner.shareholder),
    }
    this.form = new Form(
      this.start,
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
  }

  /** Whether the customer has changed something. */
  get touched() {
    const { values } = this.form
    return Object.entries(this.start).some(([name, value]) => values[name as 'monthly'] !== value)
  }

  /** What isn't asked is empty. */
  get answers() {
    const { monthly = '', extra = '', share = '' } = this.form.answers
    return { monthly, extra, share }
  }
}
