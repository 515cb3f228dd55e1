/*
 * Collects what the customer and each co-borrower earn and sends it all in one request. `start`
 * loads the known figures, turns each person into an `Income` with its own form, and publishes
 * everything in `data`. The page reads its labels through `words` and enables saving through
 * `ready`. `save` checks `ready` again, and settles the forms only when the bank has accepted the
 * request.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { byOrder } from '../../parts/byOrder'
import { dialogKeys } from '../../parts/dialogKeys'
import { Income } from '../../parts/people/Income'
import { AdviceHolder } from '../AdviceHolder'
import { inquiryPreautoAdviceIncreaseIncome, postPreautoAdviceIncreaseIncome } from './operations'

type Data = DataOf<typeof inquiryPreautoAdviceIncreaseIncome.data>
type Earner = NonNullable<Data['adviceInfo']>[number]

const popupKeys = dialogKeys('VOSKPreautoIncreaseIncomePageKey.singleActionDialog')

/**
 * `Partial` lets `start` pass an empty object when the reply names no main borrower; the form then
 * begins without known values.
 */
const incomeOf = (earner: Partial<Earner>, whose: 'own' | 'other') =>
  new Income(
    {
      occupationGroup: earner.selectedOccupationGroup,
      monthlyIncome: earner.selectedIncome,
      extraMonthlyIncome: earner.selectedExtraIncome,
      shareholder: earner.selectedPercentageOfShareholder,
    },
    whose,
  )

/** The customer, and those who borrow with them. */
interface Earners {
  own: Income
  /** What the bank calls the customer's kind of work. */
  group: string
  /**
   * The earner stays beside the form because `save` must send back the name, birthdate and ids,
   * which aren't part of the income answers.
   */
  others: { earner: Earner; income: Income }[]
}

/** More income makes the loan possible. All borrowers tell what they earn. */
export class VoskPreautoAdviceOptionsIncreaseIncomeHolder extends AdviceHolder {
  readonly data = signal<(Data & Earners) | undefined>(undefined)

  override async start() {
    const reply = await this.ask(inquiryPreautoAdviceIncreaseIncome, this.application)
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    const { adviceInfo = [] } = reply.data
    // Whoever isn't marked "C" counts as the customer, even with no `borrowerType` at all. If
    // there are several, the first one is taken.
    const main = adviceInfo.find(({ borrowerType }) => borrowerType !== 'C')
    const group = main?.selectedOccupationGroup ?? ''
    const others = byOrder(
      adviceInfo.filter(({ borrowerType }) => borrowerType === 'C'),
      ({ sortSequence }) => sortSequence,
    ).map((earner) => ({ earner, income: incomeOf(earner, 'other') }))
    const own = incomeOf(main ?? {}, 'own')
    this.journey.resume('income', own.form)
    for (const { earner, income } of others) {
      const { coborrowerId, sortSequence } = earner
      // The id and the sequence together keep the co-borrowers' forms apart: id 7 with sequence 2
      // is kept as "income 7 2".
      this.journey.resume(`income ${coborrowerId} ${sortSequence}`, income.form)
    }
    this.report('VOSK_9_2_2_pre_auto_advice_add_income', { occupation_group: group })
    // Set last, so that the page doesn't draw the fields before the forms have been through
    // `resume`.
    this.data.value = { ...reply.data, own, group, others }
  }

  /** The bank tells some of its words apart by their order alone. */
  words(code: string, order?: string) {
    // Without an `order` the label's own order is compared with itself, so the first label with
    // the code wins. `words('TITLE')` takes the first title, `words('TITLE', '2')` the one with
    // order "2".
    const found = this.data.value?.labelList?.find(({ labelCode, labelOrder }) => {
      return (
        labelCode === `PRE_AUTO_ADVICE_INCREASE_INCOME_${code}` &&
        labelOrder === (order ?? labelOrder)
      )
    })
    return { label: found?.label ?? '', hint: found?.labelPlaceholder }
  }

  /**
   * Not ready while nothing is loaded. Without co-borrowers `every` is true, so the customer's own
   * form decides alone.
   */
  get ready() {
    const { own, others = [] } = this.data.value ?? {}
    return own?.form.right && others.every(({ income }) => income.form.right)
  }

  async save() {
    const data = this.data.value
    if (!data || !this.ready) return
    const { own, group, others } = data
    this.report('VOSK_9_2_2_1_pre_advice_add_income_save', {
      occupation_group: own.salaried ? 'SA' : 'SE',
    })
    // The share is typed as text but sent as a number: "25.5" becomes 25.5. Text with no leading
    // number gives NaN, which is turned into null because the mutation takes a number or null.
    const told = ({ answers: { monthly, extra, share } }: Income) => {
      const percent = Number.parseFloat(share)
      return {
        monthlyIncome: monthly,
        extraMonthlyIncome: extra,
        shareholder: Number.isNaN(percent) ? null : percent,
      }
    }
    const reply = await this.ask(postPreautoAdviceIncreaseIncome, {
      leadsAppId: this.application.leadsAppId,
      ...told(own),
      selectedOccupationGroup: group,
      coborrower: others.map(({ earner, income }) => ({
        coborrowerId: earner.coborrowerId,
        sortSequence: earner.sortSequence,
        selectedOccupationGroup: earner.selectedOccupationGroup,
        title: earner.title,
        firstName: earner.firstName,
        lastName: earner.lastName,
        birthdate: earner.birthdate,
        mobileNumber: earner.mobileNumber,
        citizenId: earner.citizenId,
        ...told(income),
      })),
    })
    if (!reply.ok) return this.fail(reply, popupKeys)
    // A failed save returns before this, so the forms aren't settled while the bank doesn't have
    // the answers.
    for (const { form } of [own, ...others.map(({ income }) => income)]) form.settle()
    this.input.done()
  }
}
