/*
 * Fills in what the shared BanksHolder leaves to this journey: the two calls to the bank, the way
 * on, the terms page and the events. A submission tells the chosen banks, sends them, and leads on
 * to the identity request once the bank has taken them. What is ticked and accepted is kept by the
 * base class, not here.
 */
import { BanksHolder, describeChoice } from '../../statement/BanksHolder'
import type { Bank } from '../../statement/bank'
import { QmtIdentityRequestPage, QmtTermsAndConditionsPage } from '../doors'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { getTessavoASList, submitASSelectedList } from './operations'

export class QmtSelectAsStateHolder extends BanksHolder<QmtJourney, QmtRequest & { done(): void }> {
  override readonly screen = 'qmtcm_tessavo_select_as'
  protected readonly popupKey = 'qmt.tessavo.popup.primary'

  override start() {
    // Told before the list is asked for, so the visit counts even when loading fails.
    this.trackPage()
    return super.start()
  }

  protected load() {
    return this.ask(getTessavoASList, { productId: this.input.productId })
  }

  protected choose(banks: Bank[]) {
    this.track('common_tessavo_bank_selection_next', {
      bank_name: banks.map(({ asAbbrevNameEn }) => asAbbrevNameEn).join(', '),
    })
    return this.ask(submitASSelectedList, describeChoice(this.input.requestId, banks))
  }

  protected goOn() {
    const { requestId, entryPoint, channelId, chProdId } = this.input
    const request = { requestId, entryPoint, channelId, chProdId }
    void this.journey.navigator.push(QmtIdentityRequestPage, request)
  }

  protected async openTerms() {
    // The way to close this page is taken out, because the terms page gets its own done, through
    // which its answer comes back.
    const { done: _close, ...request } = this.input
    const terms = { ...request, documentCode: 'QMT_TC' as const }
    const accepted = await this.journey.navigator.push(QmtTermsAndConditionsPage, terms)
    // This page is visible again whatever the answer was, even undefined, so it is told as a new
    // visit.
    this.trackPage()
    return accepted
  }

  protected trackDetails({ asAbbrevNameEn }: Bank) {
    this.track('common_tessavo_bank_selection_url', { bank_name: asAbbrevNameEn })
  }

  protected trackAccepted() {
    this.track('common_tessavo_tandc_check')
  }

  private trackPage() {
    this.track('common_tessavo_bank_selection_page', { entry_point: 'Product_Selection_page' })
  }
}
