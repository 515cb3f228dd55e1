import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { VoskNcbConsentPage, VoskWaitCoborrowerPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import { FormHolder } from '../../parts/FormHolder'
import { waitsForOthers } from '../../parts/findStatus'
import { labelIn } from '../../parts/labels'
import { decimalText, inquiryLoanCalculation } from '../../parts/loan/details'
import { findPeople } from '../../parts/people/findPeople'
import { VoskCreditLineIncreasePage } from '../credit/VoskCreditLineIncreasePage'
import { Agreement, type LoanInformation } from './Agreement'
import { durationsOf, fieldsOf, type LoanForm, loanForm, type Plan } from './loanForm'
import { inquiryLoanInformation, postLoanInformation } from './operations'

export interface Loan extends ReturnType<typeof fieldsOf> {
  /** What the bank was asked about: all that follows is about the same. */
  application: { applicationId: string; productType: string; isReferral: string }
  /** What the bank offers. */
  information: LoanInformation
  /** What the customer chooses of it. */
  form: LoanForm
  agreement: Agreement
}

/** Chooses how much to borrow for how long. What is applied for was calculated, and stands on the screen. */
export class VoskLoanInformationHolder extends FormHolder<{ done(): void }> {
  protected readonly popupKeys = dialogKeys('LoanInfoPageKey.singleActionDialog')
  readonly loan = signal<Loan | undefined>(undefined)
  private readonly calculated = signal<
    { plan: Plan; data: DataOf<typeof inquiryLoanCalculation.data> } | undefined
  >(undefined)
  /** What the present choice costs; nothing until the bank has said so. */
  readonly calculation = computed(() => {
    const { plan, data } = this.calculated.value ?? {}
    return plan === this.loan.value?.form.values.plan ? data : undefined
  })
  readonly ready = computed(() => this.calculation.value && this.loan.value?.agreement.complete)

  /** As the customer came: somebody who is added from here changes nothing of it. */
  private readonly isReferral = this.journey.application.flowType === 'MORTGAGE' ? '1' : '0'

  override start() {
    this.track('VOSK_6_1_loan_info')
    return super.start()
  }

  protected async load() {
    const { journey } = this
    const { applicationId, productType } = journey.application
    const application = { applicationId, productType, isReferral: this.isReferral }
    const consentType = ['MODEL_CONSENT']
    const reply = await this.ask(inquiryLoanInformation, { ...application, consentType })
    if (!reply.ok) return reply
    const form = loanForm(reply.data)
    // Without an amount and a duration to choose, nothing can be applied for.
    if (!form.values.plan.amount || !durationsOf(reply.data.offers).length) return {}
    journey.resume('loan', form.fields.plan)
    journey.resume('needMoreLine', form.fields.needMoreLine)
    this.loan.value = {
      application,
      information: reply.data,
      form,
      agreement: journey.resume('agreement', new Agreement(reply.data)),
      ...fieldsOf(form.fields.plan),
    }
    await Promise.all([this.calculate(), this.findOthers(form)])
  }

  /** Who was to borrow too may have been taken away on another page. */
  private async findOthers({ fields: { needMoreLine } }: LoanForm) {
    if (needMoreLine.tidied !== 'C') return
    const people = await this.during(() => findPeople(this.journey))
    if (people?.length !== 0) return
    needMoreLine.value = 'N'
    // The bank says so, and not the customer: whoever is added later counts.
    needMoreLine.settle()
  }

  /** How the bank calls a part of the page. */
  label(section: string, code: string) {
    return labelIn(this.loan.value?.information.labelList, section, code)
  }

  /** Asks what the chosen loan costs. */
  async calculate() {
    const loan = this.loan.value
    const plan = loan?.form.values.plan
    if (!loan || !plan?.years) return
    const reply = await this.ask(inquiryLoanCalculation, {
      ...loan.application,
      duration: Number(plan.years.code),
      loanAmount: plan.amount,
    })
    if (reply.ok) {
      this.calculated.value = { plan, data: reply.data }
      return
    }
    // The same duration can be chosen again.
    loan.years.value = undefined
    await this.fail(reply, this.popupKeys)
  }

  async raise({ form }: Loan) {
    const { needMoreLine } = form.fields
    const { api, navigator } = this.journey
    await this.goOn(async () => {
      const option = needMoreLine.tidied
      const before = api.taken
      const chosen = await navigator.push(VoskCreditLineIncreasePage, { option })
      // Who has told more income keeps it, also when they leave without a choice.
      if (!chosen && option !== 'I') return
      needMoreLine.value = chosen ?? option
      // It lies over whatever the bank says by now: once somebody was added, that is "C".
      if (api.taken !== before) needMoreLine.settle('')
      // A bank that names no way means "N", too.
      else if (!option) needMoreLine.settle('N')
    })
  }

  async submit({ application, form, agreement }: Loan) {
    if (!this.ready.value) return
    if (this.stale) return this.reload()
    const { journey } = this
    const { plan, needMoreLine } = form.values
    const together = needMoreLine === 'C'
    this.track('VOSK_6_2_loan_info_submit', {
      email_statement: agreement.eDocument.value ? 'Yes' : 'No',
    })
    const args = {
      ...application,
      loanAmount: decimalText(plan.amount),
      duration: plan.years?.code,
      needMoreLine,
      ...agreement.request,
    }
    const outcome = await this.send(postLoanInformation, args, async () => {
      // Whoever borrows alone may choose as often as they like.
      const waits = together && (await waitsForOthers(journey))
      return waits && { coborrowerType: 'ETB' }
    })
    if (outcome.is !== 'done') return tellMiss(journey, outcome, this.popupKeys)
    form.settle()
    // Somebody else has to answer first.
    if (together && outcome.data?.coborrowerType === 'ETB') {
      return journey.navigator.reset(VoskWaitCoborrowerPage, {})
    }
    return this.goOn(() => journey.navigator.push(VoskNcbConsentPage, {}))
  }
}
