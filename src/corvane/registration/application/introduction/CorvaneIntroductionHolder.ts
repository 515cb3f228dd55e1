import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import type { Status } from '../../../../api/readReply'
import { PageHolder } from '../../../../journey/PageHolder'
import type { Arguments } from '../../../../platform/bridge'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { codes } from '../../../codes'
import {
  CorvaneConsentDocumentPage,
  CorvaneCustomerInfoPage,
  CorvaneSubmissionStatusPage,
} from '../../../doors'
import type { LoanEntry } from '../../../entry'
import { arrange, type Product } from './arrange'
import { ChannelSheet } from './ChannelSheet'
import { CorvaneHowToPage } from './CorvaneHowToPage'
import { CorvaneWaitingListPage } from './CorvaneWaitingListPage'
import { GuidelineSheet } from './GuidelineSheet'
import { checkWhitelist, getEligibilityV2, getIntroductionDetailV2 } from './operations'
import { type Help, refusals } from './refusals'

export type IntroductionInput = LoanEntry & { productGroup: string; refId?: string; done(): void }
type Detail = DataOf<typeof getIntroductionDetailV2.data>

const popupKey = 'introduction.dialog_primary_button'
/** Other pages of the host, which show the module over themselves. */
const openers = ['bnpl_billpay_input_apply', 'financialmall', 'productlist_financialmall']

/** Tells what a group of loans offers, and finds out whether the customer may apply. */
export class CorvaneIntroductionHolder extends PageHolder<CorvaneJourney, IntroductionInput> {
  override readonly screen = 'loan_registration_introduction'
  private readonly detail = signal<Detail | undefined>(undefined)
  readonly arranged = computed(() => this.detail.value && arrange(this.detail.value))
  /** The customer has joined the waiting list. */
  private readonly queued = signal(false)
  readonly tab = signal(0)
  readonly button = computed(() => {
    if (!this.detail.value) return
    if (this.arranged.value?.paysBills) return { label: 'จ่ายผ่าน WKR Pay Later' }
    if (this.queued.value) return { label: 'กำลังรอคิว', disabled: true }
    const { isUserInWhitelist, isFeatureAvailable } = this.detail.value
    if (!isUserInWhitelist) return { label: 'สนใจสมัคร' }
    return { label: 'สมัครเลย', disabled: !isFeatureAvailable, warning: !isFeatureAvailable }
  })

  override async start() {
    const { productGroup } = this.input
    this.trackEntry('cvn_regis_product_detail_load', { product_group: productGroup })
    const { tilesVersion } = this.journey
    const reply = await this.ask(getIntroductionDetailV2, { tilesVersion, productGroup })
    if (!reply.ok) {
      if (reply.refused?.code === codes.closed) this.trackEntry('cvn_regis_app_update')
      await this.fail(reply, popupKey)
      return this.leave()
    }
    this.detail.value = reply.data
    if (!reply.data.isUserInWhitelist) this.trackEntry('cvn_regis_not_invite')
  }

  private trackEntry(event: string, parameters?: Arguments) {
    this.track(event, { entry_point: this.journey.entryPoint, ...parameters })
  }

  /** Back to where the customer came from. */
  leave() {
    const { entryPoint = '' } = this.journey
    if (openers.includes(entryPoint)) return this.input.done()
    return this.journey.leave(entryPoint === 'wkr1' ? 'dizavavuzi://lending' : undefined)
  }

  /** The button at the bottom. */
  apply() {
    if (this.arranged.value?.paysBills) {
      return this.journey.leave(
        'dizavavuzi://billpayment?paymentServiceType=BNPL&entryPoint=loan_registration_introduction',
      )
    }
    return this.detail.value?.isUserInWhitelist ? this.checkEligibility() : this.queueUp()
  }

  private async queueUp() {
    const { productGroup } = this.input
    const reply = await this.ask(checkWhitelist, { productGroup })
    // A success brings nobody further than a refusal, and is told like one.
    const refused = reply.ok ? reply.told : reply.refused
    if (!refused) return this.giveUp()
    if (refused.code !== 2003) return this.fail({ refused }, popupKey)
    this.trackEntry('cvn_regis_waiting_list', { product_group: productGroup })
    const joined = await this.heard(this.journey.navigator.push(CorvaneWaitingListPage, {}))
    if (joined) this.queued.value = true
  }

  private async checkEligibility() {
    const { navigator, tilesVersion } = this.journey
    const { productGroup, refId, serviceNumber, serviceNumberType, ref1, ref2, ref3 } = this.input
    const service = { serviceNumber, refId, ref1, ref2, ref3, serviceNumberType }
    const reply = await this.ask(getEligibilityV2, { productGroup, ...service, tilesVersion })
    if (reply.ok) {
      const { custInfoDraftId, applicationDraftId } = reply.data ?? {}
      if (!custInfoDraftId || !applicationDraftId) return this.fail({}, popupKey)
      const application = { productGroup, custInfoDraftId, applicationDraftId }
      return void navigator.push(CorvaneCustomerInfoPage, { application })
    }
    if (!reply.refused) return this.giveUp()
    const { event, flow, help } = refusals[reply.refused.code] ?? {}
    if (event) this.trackEntry(event)
    if (flow) {
      const { applicationId, preApplicationId } = reply.data ?? {}
      const status = { flow, applicationId, preApplicationId }
      return void navigator.push(CorvaneSubmissionStatusPage, status)
    }
    return help ? this.offerHelp(reply.refused, help) : this.fail(reply, popupKey)
  }

  private async offerHelp(refused: Status, { label, link, event }: Help) {
    const button = await this.askCustomer({
      ...this.journey.wordsFor({ refused }),
      primary: { label, key: popupKey },
      secondary: { label: 'สมัครภายหลัง', key: 'introduction.secondary_button' },
    })
    if (button === 'secondary') return
    if (event) this.trackEntry(event)
    return this.journey.leave(link)
  }

  /** Nothing came from the bank. */
  private async giveUp() {
    await this.fail({}, popupKey)
    return this.leave()
  }

  explainSteps() {
    this.trackEntry('cvn_regis_product_howto')
    const { guideline } = this.arranged.value ?? {}
    if (guideline) void this.journey.navigator.sheet(GuidelineSheet, guideline)
  }

  /** What the loan can do besides: for its holder in a few words, for others step by step. */
  explainChannel() {
    const { productGroup } = this.input
    const { paysBills, products: [product] = [] } = this.arranged.value ?? {}
    const { navigator } = this.journey
    if (!paysBills) void navigator.push(CorvaneHowToPage, { productGroup })
    else if (product) {
      void navigator.sheet(ChannelSheet, { product, onLink: () => this.readSalesSheet(product) })
    }
  }

  /** The customer looks at a product. */
  trackProduct({ productType }: Product) {
    this.trackEntry('cvn_regis_product_detail', { product_type: productType })
  }

  /** The customer reads all about a product. */
  openSalesSheet(product: Product) {
    this.track('ApplyLoan_salesheet', { product_type: 'qz' })
    this.trackEntry('cvn_regis_sales_sheet')
    this.readSalesSheet(product)
  }

  private readSalesSheet({ productType, productName }: Product) {
    const document = { documentCode: 'SALE_SHEET', productType, title: productName } as const
    void this.journey.navigator.push(CorvaneConsentDocumentPage, document)
  }
}
