/*
 * Loads the customer's earlier answers and the choices for this product, builds a form from them,
 * and sends the result to the bank. The loads come in two rounds, since the list of purposes is
 * requested with the code saved before. Any failed load ends the page through done, while a failed
 * confirmation leaves it open. The questions are published once, when everything is there, and the
 * page hands them back to the methods that need them.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import type { Status } from '../../../../api/readReply'
import { PageHolder } from '../../../../journey/PageHolder'
import { Form } from '../../../../ui/form/Form'
import { searchField } from '../../../../ui/form/searchField'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { inOrder } from '../../inOrder'
import { CorvaneReviewSubmissionPage } from '../contract/CorvaneReviewSubmissionPage'
import {
  getCustomerPurposeOfLoan,
  getCustomerPurposeOfLoanSelection,
  getPurposeOfLoanLists,
  getTypeOfBusinessLists,
} from './operations'

export interface PurposeInput {
  preApplicationId: string
  productType: string
  /** What the bank says about the offer, and the words of it that stand out. */
  detail: string
  highlight: string
  done(): void
}

type Purposes = NonNullable<DataOf<typeof getPurposeOfLoanLists.data>>['purposeOfLoanList']
type Businesses = NonNullable<DataOf<typeof getTypeOfBusinessLists.data>>['typeOfBusinessList']

interface Answers {
  /** A code. */
  purpose: string
  /**
   * The whole entry and not just its code, so that the page can show the description.
   */
  business: Businesses[number] | undefined
}

interface Questions {
  form: Form<Answers>
  /** What can be answered. */
  purposes: Purposes
  businesses: Businesses
  /** The code of the business that the bank has from before. */
  before?: string
}

const popupKey = 'purpose_of_loan.btnPopupPrimary.button'

/** Asks what the money is for, and what business the customer runs. */
export class CorvanePurposeOfLoanHolder extends PageHolder<CorvaneJourney, PurposeInput> {
  override readonly screen = 'loan_registration_purpose_of_loan'
  /** Nothing until the bank has told what can be answered. */
  readonly questions = signal<Questions | undefined>(undefined)

  override async start() {
    this.track('cvn_regis_app_declarepurpose_load', { entry_point: this.journey.entryPoint })
    const { preApplicationId, productType } = this.input
    const { api } = this.journey
    // These two don't need each other's result and run side by side. The purposes have to wait for
    // the saved code.
    const [saved, offered] = await this.during(() =>
      Promise.all([
        api.call(getCustomerPurposeOfLoan, { preApplicationId }),
        api.call(getTypeOfBusinessLists, { productType }),
      ]),
    )
    // Checked one after the other, so two failures lead to a single message and a single done.
    if (!saved.ok) return this.giveUp(saved)
    if (!offered.ok) return this.giveUp(offered)
    const { purposeOfLoanCode, typeOfBusinessCode } = saved.data ?? {}
    // Who takes this product isn't asked what for.
    const reply =
      productType === 'SSME'
        ? undefined
        : await this.ask(getPurposeOfLoanLists, { purposeOfLoanCode, productType })
    // No reply means that the purposes weren't requested, which is no failure.
    if (reply && !reply.ok) return this.giveUp(reply)

    // Covers both a request that wasn't made and a reply without data: the list is empty and the
    // question stays hidden.
    const { purposeOfLoanList = [] } = reply?.data ?? {}
    // Two stay as the bank sends them.
    const purposes =
      purposeOfLoanList.length > 2
        ? inOrder(purposeOfLoanList, (one) => one.sortSequence)
        : purposeOfLoanList
    // Sorted whatever their number, unlike the purposes.
    const businesses = inOrder(offered.data?.typeOfBusinessList ?? [], (one) => one.sortSequence)
    // Old answers are treated differently. A purpose code is kept even if it is no longer offered,
    // and its rule then rejects it. A business is looked up in the list, so one that is gone
    // becomes undefined and fails as required. With C1 saved and C1, C2 offered, the purpose is
    // answered from the start.
    const form = new Form<Answers>(
      {
        purpose: purposeOfLoanCode ?? '',
        business: businesses.find(({ code }) => code === typeOfBusinessCode),
      },
      {
        purpose: {
          // What has no answer isn't asked.
          shown: () => purposes.length > 0,
          // One of old may not be offered any more.
          rules: [(code) => !purposes.some((one) => one.code === code) && 'กรุณาเลือกวัตถุประสงค์'],
        },
        business: { shown: () => businesses.length > 0, required: 'กรุณาเลือกประเภทธุรกิจ' },
      },
    )
    // Set last, because the page draws the questions as soon as this has a value.
    this.questions.value = { form, purposes, businesses, before: typeOfBusinessCode }
  }

  /**
   * Tells of the failure first and closes the page afterwards; the other way round the message
   * would outlive its page.
   */
  private async giveUp(reply: { refused?: Status }) {
    await this.fail(reply, popupKey)
    this.input.done()
  }

  chooseBusiness({ form, businesses }: Questions) {
    const options = businesses.map((value) => ({
      value,
      label: value.description,
      dataKey: `purpose_of_loan.txtBusinessSectionSearch_${value.description}`,
    }))
    return searchField(this.journey.navigator, form.fields.business, 'ประเภทธุรกิจ', options)
  }

  /**
   * The questions come in as an argument, so this can't be called before they have been loaded.
   */
  async confirm({ form, before = '' }: Questions) {
    const { purpose, business } = form.values
    this.track('cvn_regis_app_declarepurpose_next')
    const { preApplicationId, productType } = this.input
    // What isn't asked must not be wiped at the bank. With no businesses offered and C8 saved,
    // business is undefined and C8 goes back; with nothing saved, an empty text does. A hidden
    // purpose still holds the code it started with.
    const purposeInfo = {
      preApplicationId,
      productType,
      purposeOfLoanCode: purpose,
      typeOfBusinessCode: business?.code ?? before,
    }
    const reply = await this.ask(getCustomerPurposeOfLoanSelection, { purposeInfo })
    // The form is left untouched, so the customer can confirm again.
    if (!reply.ok) return this.fail(reply, popupKey)
    void this.journey.navigator.push(CorvaneReviewSubmissionPage, { preApplicationId })
  }
}
