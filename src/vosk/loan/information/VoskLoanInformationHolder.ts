import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import type { Choice } from '../../../ui/form/options'
import { VoskNcbConsentPage, VoskWaitCoborrowerPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import { waitsForOthers } from '../../parts/findStatus'
import { labelIn } from '../../parts/labels'
import { decimalText, inquiryLoanCalculation } from '../../parts/loan/details'
import type { VoskJourney } from '../../VoskJourney'
import { VoskCreditLineIncreasePage } from '../credit/VoskCreditLineIncreasePage'
import { Agreement, type LoanInformation } from './Agreement'
import { inquiryLoanInformation, postLoanInformation } from './operations'

const popupKeys = dialogKeys('LoanInfoPageKey.singleActionDialog')

/** Chooses how much to borrow for how long. What is applied for was calculated, and stands on the screen. */
export class VoskLoanInformationHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** As the page began with it: a co-borrower who is added from here changes nothing of what the bank has offered. */
  private readonly isReferral = this.journey.application.flowType === 'MORTGAGE' ? '1' : '0'
  /** What the bank offers, and what the customer agrees to. */
  readonly loan = signal<{ information: LoanInformation; agreement: Agreement } | undefined>(
    undefined,
  )
  /** How the customer gets a higher limit: "C" with a co-borrower, "I" by more income, "N" not at all. */
  readonly needMoreLine = signal('')
  private readonly chosenAmount = signal(0)
  private readonly chosenYears = signal<Choice | undefined>(undefined)
  /** What the present choice costs; nothing until the bank has said so. */
  readonly calculation = signal<DataOf<typeof inquiryLoanCalculation.data> | undefined>(undefined)
  readonly ready = computed(() => this.calculation.value && this.loan.value?.agreement.complete)

  /** Another amount needs another calculation, and so the duration anew. */
  readonly amount = this.choice(this.chosenAmount, () => {
    this.chosenYears.value = undefined
  })
  readonly years = this.choice(this.chosenYears, () => this.calculate())

  private choice<Value>(chosen: { value: Value }, then: () => unknown) {
    const { calculation } = this
    return {
      get value() {
        return chosen.value
      },
      set value(value) {
        if (value === chosen.value) return
        chosen.value = value
        calculation.value = undefined
        void then()
      },
    }
  }

  private get application() {
    const { applicationId, productType } = this.journey.application
    return { applicationId, productType, isReferral: this.isReferral }
  }

  override async start() {
    this.track('VOSK_6_1_loan_info')
    const consentType = ['MODEL_CONSENT']
    const reply = await this.ask(inquiryLoanInformation, { ...this.application, consentType })
    // Without a duration to choose, nothing can be applied for.
    if (!reply.ok || !durationsOf(reply.data).length) {
      await this.fail(reply.ok ? {} : reply, popupKeys)
      return this.input.done()
    }
    this.chosenAmount.value = Number(reply.data.offers?.defaultCreditLimit) || 0
    this.needMoreLine.value = reply.data.needMoreLineType ?? ''
    this.loan.value = { information: reply.data, agreement: new Agreement(reply.data) }
  }

  /** How the bank calls a part of the page. */
  label(section: string, code: string) {
    return labelIn(this.loan.value?.information.labelList, section, code)
  }

  get durations() {
    return durationsOf(this.loan.value?.information)
  }

  private async calculate() {
    const [loanAmount, years] = [this.amount.value, this.years.value]
    if (!years) return
    const duration = Number(years.code)
    const reply = await this.ask(inquiryLoanCalculation, {
      ...this.application,
      duration,
      loanAmount,
    })
    // The customer may have chosen otherwise meanwhile.
    if (loanAmount !== this.amount.value || years !== this.years.value) return
    if (reply.ok) {
      this.calculation.value = reply.data
      return
    }
    // The same duration can be chosen again.
    this.chosenYears.value = undefined
    await this.fail(reply, popupKeys)
  }

  async raise() {
    const { navigator } = this.journey
    const option = this.needMoreLine.value
    const chosen = await this.heard(navigator.push(VoskCreditLineIncreasePage, { option }))
    if (chosen) this.needMoreLine.value = chosen
  }

  async submit() {
    const { journey } = this
    const { agreement } = this.loan.value ?? {}
    const years = this.years.value
    if (!agreement || !years || !this.ready.value) return
    const needMoreLine = this.needMoreLine.value
    const together = needMoreLine === 'C'
    this.track('VOSK_6_2_loan_info_submit', {
      email_statement: agreement.eDocument.value ? 'Yes' : 'No',
    })
    const args = {
      ...this.application,
      loanAmount: decimalText(this.amount.value),
      duration: years.code,
      needMoreLine,
      ...agreement.request,
    }
    const outcome = await this.send(postLoanInformation, args, async () => {
      // Whoever borrows alone may choose as often as they like.
      const waits = together && (await waitsForOthers(journey))
      return waits && { coborrowerType: 'ETB' }
    })
    if (outcome.is !== 'done') return tellMiss(journey, outcome, popupKeys)
    // Somebody else has to answer first.
    if (together && outcome.data?.coborrowerType === 'ETB') {
      return journey.navigator.reset(VoskWaitCoborrowerPage, {})
    }
    return journey.navigator.push(VoskNcbConsentPage, {})
  }
}

function durationsOf(information: LoanInformation | undefined): Choice[] {
  const { minimumDuration, maximumDuration = 0 } = information?.offers ?? {}
  const count = minimumDuration === undefined ? 0 : maximumDuration - minimumDuration + 1
  return Array.from({ length: Math.max(0, count) }, (_, place) => {
    const code = String((minimumDuration ?? 0) + place)
    return { code, label: `${code} ปี` }
  })
}
