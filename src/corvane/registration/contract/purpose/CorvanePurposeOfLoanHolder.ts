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

type Businesses = DataOf<typeof getTypeOfBusinessLists.data>['typeOfBusinessList']

interface Answers {
  /** A code. */
  purpose: string
  business: Businesses[number] | undefined
}

const popupKey = 'purpose_of_loan.btnPopupPrimary.button'

/** Asks what the money is for, and what business the customer runs. */
export class CorvanePurposeOfLoanHolder extends PageHolder<CorvaneJourney, PurposeInput> {
  override readonly screen = 'loan_registration_purpose_of_loan'
  /** Nothing until the bank has told what can be answered. */
  readonly form = signal<Form<Answers> | undefined>(undefined)
  purposes: NonNullable<DataOf<typeof getPurposeOfLoanLists.data>>['purposeOfLoanList'] = []
  private businesses: Businesses = []

  override async start() {
    this.track('cvn_regis_app_declarepurpose_load', { entry_point: this.journey.entryPoint })
    const { preApplicationId, productType } = this.input
    const { api } = this.journey
    const [saved, businesses] = await this.during(() =>
      Promise.all([
        api.call(getCustomerPurposeOfLoan, { preApplicationId }),
        api.call(getTypeOfBusinessLists, { productType }),
      ]),
    )
    if (!saved.ok) return this.giveUp(saved)
    if (!businesses.ok) return this.giveUp(businesses)
    const { purposeOfLoanCode, typeOfBusinessCode } = saved.data ?? {}
    const purposes = await this.ask(getPurposeOfLoanLists, { purposeOfLoanCode, productType })
    if (!purposes.ok) return this.giveUp(purposes)

    const { purposeOfLoanList = [] } = purposes.data ?? {}
    // Two stay as the bank sends them.
    this.purposes =
      purposeOfLoanList.length > 2
        ? inOrder(purposeOfLoanList, (one) => one.sortSequence)
        : purposeOfLoanList
    this.businesses = inOrder(businesses.data.typeOfBusinessList, (one) => one.sortSequence)
    this.form.value = new Form<Answers>(
      {
        purpose: purposeOfLoanCode ?? '',
        business: this.businesses.find(({ code }) => code === typeOfBusinessCode),
      },
      {
        purpose: {
          // Who takes this product isn't asked.
          shown: () => productType !== 'SSME',
          // One of old may not be offered any more.
          rules: [(code) => !this.purposes.some((one) => one.code === code) && 'กรุณาเลือกวัตถุประสงค์'],
        },
        business: { required: 'กรุณาเลือกประเภทธุรกิจ' },
      },
    )
  }

  private async giveUp(reply: { refused?: Status }) {
    await this.fail(reply, popupKey)
    this.input.done()
  }

  chooseBusiness({ fields }: Form<Answers>) {
    const options = this.businesses.map((value) => ({
      value,
      label: value.description,
      dataKey: `purpose_of_loan.txtBusinessSectionSearch_${value.description}`,
    }))
    return searchField(this.journey.navigator, fields.business, 'ประเภทธุรกิจ', options)
  }

  async confirm({ values: { purpose, business } }: Form<Answers>) {
    this.track('cvn_regis_app_declarepurpose_next')
    const { preApplicationId, productType } = this.input
    const reply = await this.ask(getCustomerPurposeOfLoanSelection, {
      purposeInfo: {
        preApplicationId,
        productType,
        purposeOfLoanCode: purpose,
        typeOfBusinessCode: business?.code ?? '',
      },
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    void this.journey.navigator.push(CorvaneReviewSubmissionPage, { preApplicationId })
  }
}
