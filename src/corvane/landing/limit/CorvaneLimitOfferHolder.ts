/*
 * Finds out how a limit offer stands, lets the customer choose among the open ones and sends their
 * acceptance. Starting asks for the state first, and only an offer that is neither used, frozen
 * nor expired leads on to the list. The list then fills the choice, which toggling changes and
 * accepting sends. If the result stays unknown, the holder looks the list up again to see which
 * limits were raised.
 */
import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { earlierChoice } from '../../../journey/earlierChoice'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { closePage } from '../../closePage'
import { payBill } from '../../payBill'
import { acceptCreditLimitOfferList, getLimitOfferData, getLimitOfferList } from './operations'
import { TermsSheet } from './TermsSheet'

type OfferList = DataOf<typeof getLimitOfferList.data>
export type Offer = NonNullable<OfferList['offer']>[number]

export interface LimitOfferInput {
  prodPackageId: string
  previousScreen: string
  done(): void
}

const popupKey = 'loan_limit.button.error_dialog_button_title'
const view = 'cvn_limit_offer_view'
const doubt = {
  title: 'ยังไม่ทราบผลการรับวงเงินเพิ่ม',
  description: 'กรุณาตรวจสอบวงเงินของคุณในหน้าหลัก QZ ก่อนทำรายการอีกครั้ง',
}

export class CorvaneLimitOfferHolder extends PageHolder<CorvaneJourney, LimitOfferInput> {
  override readonly screen = 'corvane_loan_limit_screen'
  /** When the offer ran out, in the bank's writing; nothing while it holds. */
  readonly expired = signal<string | undefined>(undefined)
  readonly list = signal<OfferList | undefined>(undefined)
  /** What the customer wants to accept, in the order of the list. */
  readonly chosen = signal<Offer[]>([])
  readonly agreed = signal(false)
  readonly accepted = signal(false)
  /**
   * Agreement alone isn't enough, since the customer can toggle every offer off after agreeing.
   */
  readonly complete = computed(() => this.agreed.value && this.chosen.value.length > 0)

  private get request() {
    const { tilesVersion } = this.journey
    return { LimitOffer: { prodPackageId: this.input.prodPackageId, tilesVersion } }
  }

  override async start() {
    const reply = await this.ask(getLimitOfferData, this.request)
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.leave()
    }
    // A reply can succeed without data. All three are undefined then, no case below applies, and
    // the list is loaded.
    const { creditOfferStatus, limitStatus, offerExpiryDate } = reply.data ?? {}
    if (creditOfferStatus === 'Active') {
      this.track(view, {
        entry_point: this.input.previousScreen,
        product_code: this.input.prodPackageId,
      })
    }
    // Has to come before the check for a frozen limit, or who has already accepted would be sent
    // to pay for an offer they can't take again.
    if (creditOfferStatus === 'Used') return this.sendHome()
    if (limitStatus === 'Frozen') return this.sendToPay()
    // The fallback keeps the signal defined when the bank gives no date, because the page takes
    // undefined to mean that the offer still holds.
    if (creditOfferStatus === 'Expired') this.expired.value = offerExpiryDate ?? ''
    else await this.loadList()
  }

  private async sendHome() {
    await this.explain(
      'คุณยืนยันรับวงเงินนี้ไปแล้ว',
      'สามารถดูช่องทางเพื่อเพิ่มโอกาสรับวงเงินที่สูงขึ้นได้ในหน้าหลัก QZ',
      'กลับหน้าหลัก QZ',
    )
    this.leave()
  }

  private async sendToPay() {
    await this.explain('ไม่สามารถรับวงเงินเพิ่มได้', 'กรุณาจ่ายยอดที่เกินกำหนดก่อนรับวงเงินเพิ่ม', 'จ่ายเลย')
    if (await this.heard(payBill(this.journey, this.input.prodPackageId))) this.leave()
  }

  private explain(title: string, description: string, label: string) {
    const primary = { label, key: 'loan_limit.confirm_popup_frozen.error_button' }
    return this.askCustomer({ title, description, primary })
  }

  private async loadList() {
    const reply = await this.ask(getLimitOfferList, this.request)
    // The bank also lists what the customer has accepted, and refuses whoever wants that again.
    const offer = reply.data?.offer?.filter((one) => !isAccepted(one))
    // Tells two empty results apart: three listed and all three accepted goes home, while a list
    // that came empty goes on to the check of the terms.
    if (reply.ok && reply.data.offer?.length && !offer?.length) return this.sendHome()
    // Nobody agrees to terms that say nothing.
    if (!reply.ok || !reply.data.termAndCond.description.trim()) {
      await this.fail({}, popupKey)
      return this.leave()
    }
    // List and choice share the same objects, and toggling as well as the page compare them by
    // identity. Copies in one of them would never match.
    this.list.value = { ...reply.data, offer }
    this.chosen.value = offer ?? []
  }

  /** Adds an offer to the chosen ones, or takes it away. */
  toggle(offer: Offer) {
    const chosen = this.chosen.value
    const offers = this.list.value?.offer ?? []
    // Keeps an offer if it was chosen or is the toggled one, but not both. With 1 and 3 chosen,
    // toggling 2 gives 1, 2, 3 and toggling 3 gives 1. Filtering the whole list is what keeps its
    // order.
    this.chosen.value = offers.filter((one) => chosen.includes(one) !== (one === offer))
  }

  readTerms() {
    const { header = '', description = '' } = this.list.value?.termAndCond ?? {}
    void this.journey.navigator.sheet(TermsSheet, { header, description })
  }

  async accept() {
    // The capital matters: the shorthand below turns this name into the field of the request.
    const Offer = this.chosen.value.map(({ prodPackageId, creditOfferId }) => {
      return { prodPackageId, creditOfferId }
    })
    const outcome = await this.send(acceptCreditLimitOfferList, { LimitOffer: { Offer } }, () => {
      return this.isRaised()
    })
    // Stays on the page with choice and agreement untouched, so the customer can try again.
    if (outcome.is === 'refused') return this.fail({}, popupKey)
    // Leaves, unlike a refusal, since the limits may already be raised and a second try from here
    // could ask for them again.
    if (outcome.is === 'unknown') {
      await this.tell(outcome.earlier ? earlierChoice : doubt, popupKey)
      return this.leave()
    }
    this.track('cvn_limit_offer_accept', { entry_point: view })
    this.accepted.value = true
  }

  /** Whether the bank has raised every limit that the customer has chosen. It can't tell of an offer that is gone. */
  private async isRaised() {
    const reply = await this.journey.api.call(getLimitOfferList, this.request)
    const chosen = this.chosen.value.map(({ creditOfferId }) => creditOfferId)
    const now = reply.data?.offer?.filter(({ creditOfferId }) => chosen.includes(creditOfferId))
    // Also catches a reply without a list. With two chosen and one found, 1 differs from 2 and the
    // result stays unknown.
    if (now?.length !== chosen.length) return undefined
    if (now.every(isAccepted)) return true
    // Some alone are raised since an earlier choice, and the bank would refuse them with the others.
    return now.some(isAccepted) ? undefined : false
  }

  decideLater() {
    this.track('cvn_limit_offer_later', { entry_point: view })
    this.leave()
  }

  leave() {
    closePage(this.journey, this.input.done, this.input.prodPackageId)
  }
}

/**
 * Either sign is enough. The same test hides offers from the list and confirms an acceptance, so a
 * change here affects both.
 */
function isAccepted({ isAcceptedOffer, creditOfferStatus }: Offer) {
  return isAcceptedOffer || creditOfferStatus === 'Used'
}
