import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { Status } from '../../../api/readReply'
import { untilBack } from '../../../platform/untilBack'
import type { Page } from '../../../ui/Navigator'
import { hasPageBelow } from '../../closePage'
import { codes } from '../../codes'
import {
  CorvaneBillDetailsPage,
  CorvaneContractPage,
  CorvaneDocumentUploadEntryPage,
  CorvaneDrawdownInputPage,
  CorvaneIntroductionPage,
  CorvaneLimitOfferPage,
  CorvaneLoanSummaryPage,
  CorvaneMyCoinsPage,
  CorvaneQuestionnairePage,
  CorvaneRepaymentDetailPage,
  CorvaneTessavoIntroPage,
  CorvaneWelcomePage,
} from '../../doors'
import type { LandingInput } from '../../entry'
import { CoinUsageSheet } from '../../parts/CoinUsageSheet'
import { getLanding } from '../../parts/getLanding'
import { payBill } from '../../payBill'
import { defaultProduct, productOf } from '../../products'
import { DebtHolder } from '../DebtHolder'
import { toastKeys } from '../toastKeys'
import { blockOf } from './blocks'
import { getProductInfo, validateLandingDrawdown } from './operations'
import { showCoachMarks } from './showCoachMarks'

export type Landing = DataOf<typeof getLanding.data>
type Mission = Landing['mission'][number]

const popupKey = 'landing.popup_api_error_primary_btn'

export class CorvaneLandingHolder extends DebtHolder<LandingInput & { done(): void }> {
  override readonly screen = 'corvane_landing'
  /** What is shown; nothing until the bank has answered. */
  readonly landing = signal<Landing | undefined>(undefined)
  /** The customer's picture, when there is one that can be loaded. */
  readonly portrait = signal('')
  /** The product that is shown. */
  readonly product = computed(() => this.account.value?.prodPackageId ?? '')
  readonly account = computed(() => this.landing.value?.creditAccounts[0])
  readonly drawdown = computed(() => this.landing.value?.drawdown[0])
  /** Where the slider stands: on the product that is shown, whatever a finger did to it. */
  readonly place = computed(() => {
    const { sortedProducts = [], productSequence = 0 } = this.landing.value ?? {}
    const place = sortedProducts.findIndex(({ productId }) => productId === this.product.value)
    return place < 0 ? productSequence : place
  })
  /** Counts the loads that have ended: the slider then goes back to its place. */
  readonly loads = signal(0)
  private toastIsDue = this.input.isSetUp

  /** Counts the loads that have begun: only the last one is shown, whichever answer comes last. */
  private begun = 0
  /** How many products are loaded to which the customer has turned. */
  private turning = 0
  /** The customer comes back from reading how to get a loan. */
  private introduced = false

  override start() {
    return this.load(this.linked)
  }

  /** The product that the customer came for. */
  private get linked() {
    return this.input.prodPackageId || defaultProduct
  }

  /** The customer wants to see the latest. */
  refresh() {
    return this.load(this.product.value || this.linked)
  }

  protected override async latest() {
    const reply = await this.fetch(this.product.value || this.linked)
    if (reply.ok && reply.data.repaymentSelected) this.landing.value = reply.data
  }

  /**
   * A finger has moved the slider to another product, which is shown once its data is there. What was pressed while it
   * still glided is about the one that is shown.
   */
  async swipe(place: number) {
    if (this.journey.overlay.covers && !this.turning) return void this.loads.value++
    const productId = this.landing.value?.sortedProducts[place]?.productId
    this.turning++
    await this.load(productId || this.product.value, 'cvn_landing')
    this.turning--
  }

  private async load(product: string, entryPoint = this.journey.entryPoint) {
    this.track('cvn_landing', { entry_point: entryPoint, product_code: product })
    void this.loadPortrait()
    const turn = ++this.begun
    const reply = await this.fetch(product)
    if (turn !== this.begun) return
    this.loads.value++
    if (reply.ok) this.show(reply.data)
    else void this.explainFailure(reply, product)
  }

  private fetch(prodPackageId: string) {
    const { tilesVersion } = this.journey
    return this.ask(getLanding, { tilesVersion, prodPackageId })
  }

  private async loadPortrait() {
    const { portrait, files } = this.journey
    if (!portrait || this.portrait.value) return
    this.portrait.value = await this.heard(files.picture(portrait).catch(() => ''))
  }

  /** Shows the loan, or leads to what a newly approved customer has to do first. */
  private show(landing: Landing) {
    const { navigator } = this.journey
    const { newlyApproved, repaymentSelected, creditAccounts, productName = '' } = landing
    const [account] = creditAccounts
    const next = {
      ...this.entry,
      prodPackageId: account?.prodPackageId ?? defaultProduct,
    }
    if (repaymentSelected) {
      this.landing.value = landing
      void this.explainPage(landing)
    } else if (newlyApproved) {
      void navigator.reset(CorvaneWelcomePage, {
        ...next,
        firstName: landing.firstNameTh,
        creditLimit: account?.totalCreditLimit ?? 0,
        productName,
        logoPath: landing.welcomeLogo,
      })
    } else {
      void navigator.replace(CorvaneRepaymentDetailPage, next)
    }
  }

  /** What brought the customer here, for the pages that lead on. */
  private get entry() {
    const {
      done: _close,
      isSetUp: _told,
      prodPackageId: _linked,
      failure: _words,
      ...entry
    } = this.input
    const shown = this.product.value
    if (shown) return { ...entry, entryAction: 'SWIPED', entryProduct: shown }
    const { entryAction = 'DEEPLINK', entryProduct = this.linked } = entry
    return { ...entry, entryAction, entryProduct }
  }

  /** Explains the page once, with pictures if there are any, and tells that the repayment is set up. */
  private async explainPage({ coachMark }: Landing) {
    const { toastIsDue } = this
    this.toastIsDue = false
    const due = await showCoachMarks(this.journey, coachMark, this.product.value)
    if (due && toastIsDue) {
      this.journey.overlay.showToast('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว', false, toastKeys)
    }
  }

  private async explainFailure({ refused }: { refused?: Status }, product: string) {
    const { journey } = this
    if (refused?.code === codes.noLoan) return this.introduce(product)
    // What the customer has just done is told once, and not at every later failure.
    const own = !this.landing.value && !refused?.head && this.input.failure
    await this.tell(own || journey.wordsFor({ refused }), popupKey)
    if (refused?.code === codes.closed) return journey.leave()
    if (!this.landing.value) journey.close()
  }

  /** A customer without such a loan reads how to get it. Who comes back without one wants to leave. */
  private async introduce(product: string) {
    if (this.introduced) return this.input.done()
    const reply = await this.ask(getProductInfo, { prodPackageId: product })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      if (this.landing.value) return
      return reply.refused ? this.leave() : this.journey.close()
    }
    this.introduced = true
    await this.visit(CorvaneIntroductionPage, { productGroup: reply.data.productGroup })
    this.introduced = false
  }

  /** Opens a page over this one, and shows the latest when it's closed. */
  private async visit<Props extends object>(page: Page<Props>, input: Omit<Props, 'done'>) {
    await this.heard(this.journey.navigator.push(page, input))
    await this.refresh()
  }

  openSummary() {
    this.track('cvn_landing_loan_summary_entry', this.code)
    return this.visit(CorvaneLoanSummaryPage, this.shown)
  }

  openLimitOffer() {
    this.track('cvn_landing_credit_limit_offer', this.code)
    return this.visit(CorvaneLimitOfferPage, { ...this.shown, previousScreen: this.screen })
  }

  openBill() {
    const { analytics } = this.journey
    this.track('cvn_landing_loan_repayment_entry', this.code)
    analytics.track('cvn_bill_detail_landing', 'corvane_loan_summary', {
      entry_point: 'cvn_landing_bill_detail',
      ...this.code,
    })
    return this.visit(CorvaneBillDetailsPage, { ...this.shown, billNumber: '' })
  }

  openCoins() {
    this.track('cvn_landing_coin_summary_entry')
    return this.visit(CorvaneMyCoinsPage, {})
  }

  explainCoins() {
    void this.journey.navigator.sheet(CoinUsageSheet, {})
  }

  openMission({ parameter }: Mission) {
    const landing = this.landing.value
    if (!landing) return
    const { navigator } = this.journey
    const { customerId } = landing
    switch (parameter) {
      case 'QUESTIONNAIRE':
        this.track('cvn_landing_questionnaire_entry')
        return navigator.push(CorvaneQuestionnairePage, { ...this.shown, customerId })
      case 'UPLOAD_DOCUMENTS':
        this.track('cvn_landing_documents_upload_entry')
        return this.visit(CorvaneDocumentUploadEntryPage, {
          customerId,
          productId: this.product.value,
          customerName: englishName(landing),
        })
      case 'TESSAVO':
        this.track('cvn_landing_tessavo', this.code)
        return navigator.push(CorvaneTessavoIntroPage, {
          productId: this.product.value,
          entryPoint: 'tessavo_tile',
          flow: 'LANDINGPAGE',
        })
    }
  }

  pay() {
    this.track('cvn_landing_pay', this.code)
    return this.heard(payBill(this.journey, this.product.value))
  }

  /** The customer wants money: the bank says whether they may, and whether there is a contract to accept. */
  async drawMoney() {
    const reply = await this.ask(validateLandingDrawdown, {
      prodPackageId: this.product.value,
      tilesVersion: this.journey.tilesVersion,
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    if (reply.data?.isTncRequired) return this.visit(CorvaneContractPage, { ...this.shown })
    this.track('cvn_landing_drawdown', this.code)
    return this.visit(CorvaneDrawdownInputPage, this.shown)
  }

  /** Tells why no money can be drawn, and leads to what helps. */
  async explainBlock() {
    const drawdown = this.drawdown.value
    if (!drawdown) return
    const { popupHeader = '', popupDescription = '', popupButton } = drawdown
    const { warning, remedy, onlyOverdue } = blockOf(drawdown.parameter ?? '')
    this.track('cvn_landing_warning', { ...this.code, cvn_warning_message: warning })
    const helps = !onlyOverdue || this.landing.value?.payment[0]?.isOverdue
    await this.askCustomer({
      title: popupHeader,
      description: popupDescription,
      primary: {
        label: (helps && popupButton) || 'ตกลง',
        key: 'landing.loan_summary_card.modal_primary_button',
      },
    })
    if (!helps) return
    if (remedy === 'pay') return this.pay()
    if (remedy === 'openAccount') {
      const { platform } = this.journey
      void untilBack(platform.state).then(() => this.update())
      return platform.openLink('dizavavuzi://accountsummary')
    }
  }

  /** Whether coins and levels belong to the product. */
  get hasCoins() {
    return productOf(this.product.value).coins
  }

  /** Goes back to where the customer came from. */
  leave() {
    const { journey, input } = this
    const { entryPoint = '' } = journey
    if (hasPageBelow(journey)) return input.done()
    if (/^pelliqa_(account_summary|loan_detail)$/.test(entryPoint)) return journey.close()
    return journey.leave()
  }

  private get shown() {
    return { prodPackageId: this.product.value }
  }

  private get code() {
    return { product_code: this.product.value }
  }
}

function englishName({ firstNameEn = '', middleNameEn, lastNameEn = '' }: Landing) {
  return [firstNameEn, ...(middleNameEn ? [middleNameEn] : []), lastNameEn].join(' ')
}
