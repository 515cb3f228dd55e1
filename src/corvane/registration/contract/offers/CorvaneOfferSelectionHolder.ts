/*
 * Loads the loans that the bank offers for one pre-application and carries out what the customer
 * does with them. The first request fills one signal, which the page draws from and the texts are
 * looked up in. Choosing a loan goes to the bank first, and the next page opens after it agrees:
 * the purpose page when the offer demands a purpose, else the review. A refused choice leads to
 * applying again.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneConsentDocumentPage } from '../../../doors'
import { applyAgain } from '../../applyAgain'
import { CorvaneReviewSubmissionPage } from '../contract/CorvaneReviewSubmissionPage'
import { CorvanePurposeOfLoanPage } from '../purpose/CorvanePurposeOfLoanPage'
import { getLoanOfferResult, getLoanOfferSelection } from './operations'

export interface OfferSelectionInput {
  preApplicationId: string
  done(): void
}

type Offers = DataOf<typeof getLoanOfferResult.data>
export type Offer = Offers['offers'][number]

const popupKey = 'offer_selection_page_key.dialog_primary_button'

/** Lets a customer choose among the loans that the bank offers them. */
export class CorvaneOfferSelectionHolder extends PageHolder<CorvaneJourney, OfferSelectionInput> {
  override readonly screen = 'loan_registration_offer_selection'
  /**
   * Stays undefined until the bank has answered well, so readers must cope with a missing value.
   */
  readonly offers = signal<Offers | undefined>(undefined)

  override async start() {
    const { entryPoint, tilesVersion } = this.journey
    this.track('cvn_regis_app_recommendation_load', { entry_point: entryPoint })
    const { preApplicationId } = this.input
    const reply = await this.ask(getLoanOfferResult, { preApplicationId, tilesVersion })
    if (!reply.ok) {
      // Awaited, so that the journey is left after the failure has been dealt with and not
      // underneath it.
      await this.fail(reply, popupKey)
      return this.leave()
    }
    this.offers.value = reply.data
  }

  /** One of the bank's texts; empty when it sent none for the key. */
  textOf(key: string) {
    // Before the offers are there, the optional chain gives undefined and the caller gets an empty
    // text. With a key sent twice, the first entry counts.
    const texts = this.offers.value?.offerDisplaySection.details
    return texts?.find((text) => text.key === key)?.displayLabel ?? ''
  }

  leave() {
    return this.journey.leave()
  }

  readSalesSheet({ productType, productName }: Offer) {
    this.track('cvn_regis_app_recommendation_salesheet', { product_type: productType })
    const document = { documentCode: 'SALE_SHEET', productType, title: productName } as const
    void this.journey.navigator.push(CorvaneConsentDocumentPage, document)
  }

  async choose({ productType, requiredPurposeOfLoan }: Offer) {
    this.track('cvn_regis_app_recommendation_submit', { product_type: productType })
    const { preApplicationId } = this.input
    // Does double duty: it is what the bank is asked, and it is spread into the input of the
    // purpose page.
    const offerInfo = { preApplicationId, productType }
    const { navigator } = this.journey
    const reply = await this.ask(getLoanOfferSelection, { offerInfo })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      // Only the bank takes an offer back: after a lost answer it can be chosen again.
      if (reply.failed) return
      return applyAgain(this.journey, this.offers.value?.productGroup)
    }
    // An offer of product type NANO that requires a purpose opens the purpose page with that type
    // and two texts looked up here; without the requirement, the review gets just the
    // pre-application's id.
    if (requiredPurposeOfLoan) {
      void navigator.push(CorvanePurposeOfLoanPage, {
        ...offerInfo,
        detail: this.textOf('SUB_HEADER'),
        highlight: this.textOf('REMARK_HEADER'),
      })
    } else {
      void navigator.push(CorvaneReviewSubmissionPage, { preApplicationId })
    }
  }
}
