/*
 * Adds to the shared StatusHolder what this request needs: the questions to the bank, the
 * analytics event for each known status, and the ways out. The latest result is shared state: the
 * months, the resting flag, the name of the success event and the fallback product are all read
 * from it. Pages reach the holder through its signals and public methods, while the protected ones
 * serve the base class.
 */
import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import type { Unanswered } from '../../../../journey/Journey'
import { allArrived, describeDelivery } from '../../../../statement/status/requestResult'
import { StatusHolder } from '../../../../statement/status/StatusHolder'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneTessavoIntroPage } from '../../../doors'
import { getTessavoLanding } from '../introduction/operations'
import { leaveRequest, openLanding } from '../leave'
import type { StatementStatusInput } from '../request'
import { HelpSheet } from './HelpSheet'
import { getTessavoRequestResult } from './operations'

type Result = DataOf<typeof getTessavoRequestResult.data>

export class CorvaneTessavoStatusHolder extends StatusHolder<
  CorvaneJourney,
  StatementStatusInput,
  Result
> {
  override readonly screen = 'corvane_tessavo_request_status'
  protected readonly popupKey = 'btPopupPrimary'
  /** Who has seen the request wait for them may leave it by the arrow; others by a button alone. */
  readonly leavable = signal(false)
  /** Whether the bank is only asked when the customer pulls the page. */
  readonly resting = computed(
    () => this.exhausted.value && this.result.value.requestStatus === 'IDP_AUTHEN_PASS',
  )
  /** After how many months the customer may ask again. */
  readonly months = computed(() => {
    // Reads a number and a one-character unit: "180D" gives 180 / 30 = 6, "20D" gives 0, and "6M"
    // stays 6, as any unit but D is taken as months. Without a match the count is missing and the
    // result is 0, which makes the views leave out the sentence about months.
    const [, count, unit] = /^(\d+)(\w)$/.exec(this.result.value.reRequestAllowPeriod ?? '') ?? []
    return unit === 'D' ? Math.floor(Number(count) / 30) : Number(count ?? 0)
  })

  protected load() {
    const { api, tilesVersion } = this.journey
    const { requestId } = this.input
    return api.call(getTessavoRequestResult, { requestId, tilesVersion })
  }

  protected findLanding() {
    const { requestId } = this.input
    const { productId = '' } = this
    return this.journey.api.call(getTessavoLanding, { requestId, productId })
  }

  protected trackResult(result: Result) {
    const product = { product_code: result.productId ?? null }
    const tile = { entry_point: 'tessavo_tile', ...product }
    // A source in the input means that a link brought the customer.
    const entry = this.input.source ? { entry_point: 'inbox', ...product } : tile
    switch (result.requestStatus) {
      case 'REQUESTED_PRIVATE':
        return this.track('cvn_tessavo_private_idp_load')
      case 'IDP_AUTHEN_FAILED':
        return this.track('cvn_tessavo_private_idp_error')
      case 'IDP_AUTHEN_PASS':
        // Nothing in this class sets it back, so the arrow stays when a later status follows.
        this.leavable.value = true
        return this.track(
          (result.requestExpiredInSec ?? 0) > 0
            ? 'cvn_tessavo_waiting_load'
            : 'cvn_tessavo_buffer_load',
          tile,
        )
      case 'STATEMENT_SUCCESS':
        // The name depends on the stored result and not on the argument, so the result has to be
        // stored before this call.
        return this.track(`${this.success}_load`, { ...entry, ...describeDelivery(result) })
      case 'STATEMENT_TIMEOUT':
      case 'STATEMENT_FAILED':
        return this.track('cvn_tessavo_unsuccess_result_load', entry)
    }
  }

  private get success() {
    return `cvn_tessavo_${allArrived(this.result.value) ? 'all' : 'part'}_success_result`
  }

  /** The customer wants to know now. */
  refresh() {
    // Asks once, outside the timed repeats.
    void this.poller.ask()
  }

  /** The customer wants to know what to do in the other banks' apps. */
  explain() {
    void this.journey.navigator.sheet(HelpSheet, {})
  }

  protected endUnproved() {
    return this.giveUp()
  }

  protected endRefused() {
    return this.leave()
  }

  protected override giveUp(reply?: Unanswered) {
    this.track('cvn_tessavo_private_idp_system_error')
    return super.giveUp(reply)
  }

  /** Trying again at once wouldn't help here. */
  protected override fail({ refused }: Unanswered, key: string) {
    // A refusal with a headline is told in the bank's own words. Everything else, such as a broken
    // line, gets the fixed text below.
    if (refused?.head) return super.fail({ refused }, key)
    const title = 'ไม่สามารถดำเนินการต่อได้'
    return this.tell({ title, description: 'ระบบไม่สามารถทำรายการได้ในขณะนี้' }, key)
  }

  override requestAgain() {
    this.track('cvn_tessavo_unsuccess_result_click')
    return super.requestAgain()
  }

  startOver() {
    // The flow from the input wins; the one in the result fills in only when the input has none.
    const { flow = this.result.value.flow } = this.input
    const { productId } = this
    const entry = { productId, flow, entryPoint: 'unsuccess_result' }
    void this.journey.navigator.reset(CorvaneTessavoIntroPage, entry)
  }

  leave() {
    // Unlike `startOver`, this looks at the input's flow alone, so a request opened without one
    // ends at the landing page.
    leaveRequest(this.journey, { flow: this.input.flow, productId: this.productId })
  }

  /** The button below a result. */
  goHome() {
    const delivered = this.view.value === 'delivered'
    // For example "cvn_tessavo_part_success_result_back" when some banks have delivered and others
    // haven't.
    this.track(`${delivered ? this.success : 'cvn_tessavo_unsuccess_result'}_back`)
    openLanding(this.journey, this.productId)
  }

  private get productId() {
    // Stays undefined until a result names a product, if the input has none.
    return this.input.productId || this.result.value.productId
  }
}
