/*
 * Gives the shared BanksHolder what is particular to this flow: the query that loads the banks,
 * the mutation that sends the choice, the tracking events and the way on. Loading goes by the
 * product, choosing by the request. Both the terms link and the step after the choice open the
 * same terms page, told apart by the document type.
 */
import { BanksHolder, describeChoice } from '../../../../statement/BanksHolder'
import type { Bank } from '../../../../statement/bank'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import type { StatementRequest } from '../request'
import { CorvaneTessavoTermsPage } from '../terms/CorvaneTessavoTermsPage'
import { getTessavoASList, updateTessavoRequest } from './operations'

export type BanksInput = StatementRequest & { done(): void }

export class CorvaneTessavoBanksHolder extends BanksHolder<CorvaneJourney, BanksInput> {
  override readonly screen = 'corvane_tessavo_select_as'
  protected readonly popupKey = 'btPopupPrimary'

  override start() {
    this.track('entry_point')
    this.track('cvn_tessavo_bank_selection_load')
    return super.start()
  }

  protected load() {
    return this.ask(getTessavoASList, { productId: this.input.productId })
  }

  protected choose(banks: Bank[]) {
    this.track('cvn_tessavo_bank_selection_next')
    return this.ask(updateTessavoRequest, describeChoice(this.input.requestId, banks))
  }

  /**
   * Doesn't wait for the terms page, unlike `openTerms`, which hands its promise to the caller.
   */
  protected goOn() {
    void this.readDocument('NDID_TC')
  }

  protected openTerms() {
    return this.readDocument('QMT_TC')
  }

  private readDocument(documentType: 'QMT_TC' | 'NDID_TC') {
    // `done` belongs to this page, so it's taken out before the request's values go on to the next
    // one.
    const { done: _close, ...request } = this.input
    return this.journey.navigator.push(CorvaneTessavoTermsPage, { ...request, documentType })
  }

  protected trackDetails({ asAbbrevNameTh }: Bank) {
    this.track('cvn_tessavo_bank_selection_url', { bank_name: asAbbrevNameTh })
  }

  protected trackAccepted() {
    this.track('cvn_tessavo_tandc_check')
  }
}
