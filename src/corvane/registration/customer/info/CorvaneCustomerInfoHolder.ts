import { signal } from '@preact/signals'
import { PageHolder } from '../../../../journey/PageHolder'
import type { Form } from '../../../../ui/form/Form'
import { searchField } from '../../../../ui/form/searchField'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneConsentDocumentPage, CorvaneReviewPage } from '../../../doors'
import type { Application } from '../../application'
import { CorvaneAddressInputPage } from '../address/CorvaneAddressInputPage'
import { fetchList } from '../fetchList'
import { CorvaneIncomeSelectionPage } from '../income/CorvaneIncomeSelectionPage'
import { updateCustomerProfileDraft } from '../updateDraft'
import { customerDraft, type Titles } from './customerDraft'
import { type Answers, customerForm } from './customerForm'
import { type Known, loadCustomer } from './loadCustomer'
import { getTitleList } from './operations'

/** What the bank knows of a customer, and what they make of it. */
export interface Customer {
  known: Known
  form: Form<Answers>
}

const popupKey = 'loan_customer_info.popup_primary_button'

/** Asks a new customer who they are. */
export class CorvaneCustomerInfoHolder extends PageHolder<
  CorvaneJourney,
  { application: Application; done(): void }
> {
  override readonly screen = 'loan_registration_customer_information'
  /** Nothing until the bank has answered. */
  readonly customer = signal<Customer | undefined>(undefined)
  private titles: Titles = []
  private application = this.input.application

  private get custInfoDraftId() {
    return this.input.application.custInfoDraftId
  }

  override async start() {
    this.track('cvn_regis_input_cust_info_load')
    const known = await this.during(() => loadCustomer(this.journey, this.custInfoDraftId))
    if (!known) {
      await this.fail({}, popupKey)
      return this.input.done()
    }
    const form = this.journey.resume(`customer ${this.custInfoDraftId}`, customerForm(known))
    this.customer.value = { known, form }
    // A list that doesn't come is asked for again when it's wanted.
    await this.loadTitles()
  }

  private async findTitles() {
    if (!this.titles.length) await this.during(() => this.loadTitles())
    return this.titles
  }

  private async loadTitles() {
    const gender = this.customer.value?.known.profile.gender.toLowerCase().replace(/[^a-z]/g, '')
    const reply = await fetchList(this.journey, `title-${gender}`, getTitleList)
    if (reply.ok) this.titles = reply.data.titleList
  }

  async chooseTitle({ form }: Customer) {
    const titles = await this.findTitles()
    if (!titles.length) return this.fail({}, popupKey)
    const options = titles.map((value, place) => ({
      value,
      label: value.longPrefixTh,
      dataKey: String(place),
    }))
    return searchField(this.journey.navigator, form.fields.title, 'คำนำหน้าชื่อ', options)
  }

  chooseOccupation({ known, form }: Customer) {
    const options = known.lists.occupations.map((value) => ({
      value,
      label: value.occupationDescTh,
      dataKey: `loan_customer_info.occupation_${value.occupationDescTh}`,
    }))
    return searchField(this.journey.navigator, form.fields.occupation, 'อาชีพ', options)
  }

  chooseBusinessType({ known, form }: Customer) {
    const options = known.lists.businessTypes.map((value) => ({
      value,
      label: value.businessDescTh,
      dataKey: `loan_customer_info.business_type_${value.businessDescTh}`,
    }))
    return searchField(this.journey.navigator, form.fields.businessType, 'ประเภท', options)
  }

  async editAddress({ form }: Customer, kind: 'workAddress' | 'contactAddress') {
    const field = form.fields[kind]
    const address = await this.journey.navigator.push(CorvaneAddressInputPage, {
      custInfoDraftId: this.custInfoDraftId,
      kind,
      address: field.value,
    })
    if (address) field.value = address
  }

  async editIncome({ known, form }: Customer) {
    const field = form.fields.income
    const sources = await this.journey.navigator.push(CorvaneIncomeSelectionPage, {
      custInfoDraftId: this.custInfoDraftId,
      sources: field.value ?? {},
      minIncome: known.profile.incomeInfo?.minIncome,
      maxIncome: known.profile.incomeInfo?.maxIncome,
    })
    if (sources) field.value = sources
  }

  countryChanged({ known }: Customer) {
    this.track('cvn_regis_input_cust_info_next', {
      source_of_income: known.profile.occupation.countrySourceOfIncome,
    })
  }

  readPrivacyNotice() {
    void this.journey.navigator.push(CorvaneConsentDocumentPage, {
      documentCode: 'PRIVACY_NOTICE_FULL',
    })
  }

  /** The customer goes on to the review once the bank has taken what they told. */
  async confirm({ known, form }: Customer) {
    const { occupation, businessType, country } = form.values
    this.track('cvn_regis_input_cust_info_next', {
      entry_point: this.journey.entryPoint,
      job_title: occupation?.occupationCode ?? '',
      business_type: businessType?.businessCode ?? '',
      source_of_income: country?.countryCode,
    })
    if (!form.check()) return
    const draft = customerDraft(known, form, await this.findTitles())
    const reply = await this.ask(updateCustomerProfileDraft, draft)
    if (!reply.ok) return this.fail({}, popupKey)
    form.settle()
    void this.review()
  }

  private async review() {
    const { application } = this
    const applicationDraftId = await this.journey.navigator.push(CorvaneReviewPage, { application })
    // The bank may keep the application under another id by now.
    if (applicationDraftId) this.application = { ...application, applicationDraftId }
  }
}
