import { signal } from '@preact/signals'
import { tidyText } from '../../../text/tidyText'
import type { Form } from '../../../ui/form/Form'
import { fetchOnce } from '../../../ui/form/options'
import { SuggestHolder } from '../../../ui/form/SuggestHolder'
import { typings } from '../../../ui/form/typings'
import { VoskAddressPage } from '../../address/VoskAddressPage'
import { VoskCollateralInfoPage } from '../../doors'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { FormHolder } from '../../parts/FormHolder'
import { isComplete } from '../../parts/isComplete'
import { answeredLoan } from '../packageLoan/answeredLoan'
import { inquiryPackageLoan, type PackageLoan } from '../packageLoan/operations'
import { VoskPackageLoanAcceptancePage } from '../packageLoan/VoskPackageLoanAcceptancePage'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { findCompanies, findJobs } from './lists'
import {
  type Answers,
  forgetIncome,
  kindOf,
  type Occupation,
  occupationForm,
  turnToOther,
  wrongWorkName,
} from './occupationForm'
import { occupationRequest } from './occupationRequest'
import { inquiryOccupationInformation, postOccupationInformation } from './operations'

export interface Worker {
  known: Occupation
  /** What the bank knew. */
  before: Answers
  /** What the applicant has told so far, when the page last looked at it. */
  noticed: Answers
  form: Form<Answers>
  job: SuggestHolder
  company: SuggestHolder
}

/** What the applicant does for a living, and what they earn by it. */
export class VoskOccupationInfoHolder extends FormHolder<{ done(): void }> {
  protected readonly popupKeys = dialogTextKeys('OccupationInfo.errorDialog')
  /** Nothing until the bank has answered. */
  readonly worker = signal<Worker | undefined>(undefined)
  private readonly jobs = {
    SA: fetchOnce(() => this.heard(findJobs(this.journey, 'SA'))),
    SE: fetchOnce(() => this.heard(findJobs(this.journey, 'SE'))),
  }
  private readonly companies = fetchOnce(() => this.heard(findCompanies(this.journey)))

  override start() {
    this.track('VOSK_4_1_occ_info')
    return super.start()
  }

  protected async load() {
    const { journey } = this
    const { applicationId, productType } = journey.application
    const reply = await this.ask(inquiryOccupationInformation, { applicationId, productType })
    if (!reply.ok) return reply
    const { packageLoanFlag, company } = reply.data
    if (packageLoanFlag === 'Y') answeredLoan(journey).value ??= { company: company?.code ?? '' }
    const form = occupationForm(reply.data, () => this.asksIncome)
    const before = form.values
    journey.resume('work', form)
    if (form.values.isReferral) journey.turnIntoReferral()
    const worker: Worker = {
      known: reply.data,
      before,
      noticed: form.values,
      form,
      job: new SuggestHolder(form.fields.job, {
        choices: () => this.jobs[kindOf(form.values)](),
        listOnly: true,
        wrong: wrongWorkName,
        onChoose: () => this.notice(worker),
      }),
      company: new SuggestHolder(form.fields.company, {
        choices: this.companies,
        wrong: wrongWorkName,
        // What is being typed may still become another name, or the same one again.
        onChoose: () => !worker.company.isOpen.value && this.notice(worker),
      }),
    }
    this.worker.value = worker
  }

  /** The bank knows already what some of its customers earn. */
  private get asksIncome() {
    return this.journey.application.flowType !== 'NON_REFERRAL_MORTGAGE'
  }

  async editAddress(worker: Worker, title: string) {
    const { address: field } = worker.form.fields
    const address = await this.journey.navigator.push(VoskAddressPage, {
      title,
      address: field.value,
    })
    if (!address) return
    field.value = address
    this.notice(worker)
  }

  /**
   * What hangs on the work goes with it. Who has other work than the bank knows is asked for their income like
   * everybody else, from now on.
   */
  notice(worker: Worker) {
    const { before, noticed, form } = worker
    if (kindOf(form.values) !== kindOf(noticed)) turnToOther(form, before)
    else if (employerOf(noticed) && employerOf(noticed) !== employerOf(form.values)) {
      forgetIncome(form)
    }
    const { values } = form
    worker.noticed = values
    const otherWork =
      kindOf(values) !== kindOf(before) ||
      (values.job?.code && values.job.code !== before.job?.code) ||
      employerOf(values) !== employerOf(before)
    // The applicant hasn't seen what they earned elsewhere.
    if (otherWork && !this.asksIncome) forgetIncome(form)
    if (otherWork || placeOf(values) !== placeOf(before)) {
      form.fields.isReferral.value = true
      this.journey.turnIntoReferral()
    }
  }

  async next(worker: Worker) {
    if (this.stale) return this.reload()
    const { form } = worker
    // A name may have been typed quicker than its list came.
    await this.during(() => Promise.all([worker.job.settle(), worker.company.settle()]))
    this.notice(worker)
    if (!(await this.heard(isComplete(this.journey, form)))) return
    const company = form.answers.company?.code ?? ''
    const offer = await this.findOffer(company)
    if (!offer) return
    const { applicationId, isReferral } = this.journey.application
    const request = occupationRequest(form.answers)
    this.track('VOSK_4_2_occ_info_next', {
      occupation_group: request.occupation.groupCode,
      job_title: request.occupation.code,
      income: typings.satang.show(request.monthlyIncome),
      source_of_income: request.sourceOfIncomeCountryCode,
    })
    const reply = await this.ask(postOccupationInformation, {
      applicationId,
      isReferral,
      ...request,
    })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    // From now on the bank knows this work.
    form.fields.isReferral.value = undefined
    form.settle()
    return this.goOn(() => this.leadOn(company, offer))
  }

  /** What the employer offers; nothing when the bank doesn't tell. */
  private async findOffer(companyCode: string): Promise<PackageLoan | undefined> {
    if (!companyCode || this.journey.isCoBorrower) return {}
    const { applicationId, productType } = this.journey.application
    const args = { applicationId, companyCode, productType }
    const reply = await this.ask(inquiryPackageLoan, args)
    if (reply.ok) return reply.data ?? {}
    await this.fail(reply, this.popupKeys)
  }

  private leadOn(company: string, offer: PackageLoan) {
    const { navigator, isCoBorrower } = this.journey
    if (isCoBorrower) return navigator.push(VoskCollateralInfoPage, {})
    if (offer.offerPackageLoan === 'Y') {
      return navigator.push(VoskPackageLoanAcceptancePage, { company, offer })
    }
    const answer = answeredLoan(this.journey).value
    const accepted = answer?.company === company && answer.flag !== 'N'
    return navigator.push(VoskRepaymentMethodPage, { packageLoan: accepted ? offer : undefined })
  }
}

const employerOf = ({ company }: Answers) => company && tidyText(company.label).toLowerCase()

const placeOf = ({ address }: Answers) =>
  tidyText(address?.addressFormatted?.join('') ?? '').replace(/\s/g, '')
