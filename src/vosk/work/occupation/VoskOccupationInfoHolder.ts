import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { Form } from '../../../ui/form/Form'
import { once } from '../../../ui/form/options'
import { SuggestHolder } from '../../../ui/form/SuggestHolder'
import { typings } from '../../../ui/form/typings'
import { VoskAddressPage } from '../../address/VoskAddressPage'
import { VoskCollateralInfoPage } from '../../doors'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { isComplete } from '../../parts/isComplete'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryPackageLoan, type PackageLoan } from '../packageLoan/operations'
import { EmployerLoan } from './EmployerLoan'
import { findCompanies, findJobs } from './lists'
import {
  type Answers,
  kindOf,
  type Occupation,
  occupationForm,
  wrongTradeName,
} from './occupationForm'
import { occupationRequest } from './occupationRequest'
import { inquiryOccupationInformation, postOccupationInformation } from './operations'

const popupKeys = dialogTextKeys('OccupationInfo.errorDialog')

export interface Worker {
  known: Occupation
  /** What the bank knew. */
  before: Answers
  form: Form<Answers>
  loan: EmployerLoan
  job: SuggestHolder
  company: SuggestHolder
}

/** What the applicant does for a living, and what they earn by it. */
export class VoskOccupationInfoHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** Nothing until the bank has answered. */
  readonly worker = signal<Worker | undefined>(undefined)

  override async start() {
    this.track('VOSK_4_1_occ_info')
    const { applicationId, productType } = this.journey.application
    const reply = await this.ask(inquiryOccupationInformation, { applicationId, productType })
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    const { journey } = this
    const form = occupationForm(reply.data, () => this.asksIncome)
    const before = form.values
    journey.resume('work', form)
    const jobs = {
      SA: once(() => this.heard(findJobs(journey, 'SA'))),
      SE: once(() => this.heard(findJobs(journey, 'SE'))),
    }
    const worker: Worker = {
      known: reply.data,
      before,
      form,
      loan: new EmployerLoan(journey, reply.data),
      job: new SuggestHolder(form.fields.job, {
        choices: () => jobs[kindOf(form.values)](),
        listOnly: true,
        wrong: wrongTradeName,
        onChoose: () => this.notice(worker),
      }),
      company: new SuggestHolder(form.fields.company, {
        choices: once(() => this.heard(findCompanies(journey))),
        wrong: wrongTradeName,
        // Who takes the name away may be about to type it again.
        onChoose: (name) => (name || !worker.company.visit.value) && this.notice(worker),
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

  changeGroup(worker: Worker) {
    // Each group has professions of its own.
    worker.form.fields.job.value = undefined
    this.notice(worker)
  }

  /** Who has other work than the bank knows is asked for their income like everybody else, from now on. */
  notice({ before, form: { values, fields } }: Worker) {
    const place = ({ address }: Answers) => address?.addressFormatted?.join('').replace(/\s/g, '')
    const otherWork =
      kindOf(values) !== kindOf(before) ||
      (values.job?.code && values.job.code !== before.job?.code) ||
      values.company?.label !== before.company?.label
    if (!otherWork && place(values) === place(before)) return
    if (otherWork && !this.asksIncome) {
      // It was earned elsewhere, and the applicant hasn't seen it.
      for (const field of [fields.income, fields.extraIncome, fields.share]) field.value = ''
    }
    this.journey.turnIntoReferral()
  }

  async next(worker: Worker) {
    const { known, form } = worker
    // A name may have been typed quicker than its list came.
    await this.during(() => Promise.all([worker.job.settle(), worker.company.settle()]))
    this.notice(worker)
    if (!(await this.heard(isComplete(this.journey, form)))) return
    const company = form.values.company?.code ?? ''
    const offer = await this.findOffer(company)
    if (!offer) return
    const { applicationId, isReferral } = this.journey.application
    const request = occupationRequest(known, form)
    this.track('VOSK_4_2_occ_info_next', {
      occupation_group: request.occupation.groupCode,
      job_title: request.occupation.code,
      income: typings.satang.show(form.values.income),
      source_of_income: request.sourceOfIncomeCountryCode,
    })
    const reply = await this.ask(postOccupationInformation, {
      applicationId,
      isReferral,
      ...request,
    })
    if (!reply.ok) return this.fail(reply, popupKeys)
    const { navigator, isCoBorrower } = this.journey
    if (isCoBorrower) return navigator.push(VoskCollateralInfoPage, {})
    return worker.loan.goOn(company, offer)
  }

  /** What the employer offers; nothing when the bank doesn't tell. */
  private async findOffer(companyCode: string): Promise<PackageLoan | undefined> {
    if (!companyCode || this.journey.isCoBorrower) return {}
    const { applicationId, productType } = this.journey.application
    const args = { applicationId, companyCode, productType }
    const reply = await this.ask(inquiryPackageLoan, args)
    if (reply.ok) return reply.data ?? {}
    await this.fail(reply, popupKeys)
  }
}
