import { DocumentHolder } from '../../../../document/DocumentHolder'
import { logIn } from '../../../../journey/logIn'
import { findSent } from '../../../../statement/standing'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneTessavoRequestStatusPage } from '../../../doors'
import { getTessavoLanding } from '../introduction/operations'
import { leaveRequest } from '../leave'
import type { StatementRequest } from '../request'
import { getTessavoRequestResult } from '../status/operations'
import { getDocumentDetail, submitTessavoRequest } from './operations'

export type TermsInput = StatementRequest & {
  /** The terms of the national identity check, or those of the statement service. */
  documentType: 'NDID_TC' | 'QMT_TC'
  done(accepted?: boolean): void
}

export class CorvaneTessavoTermsHolder extends DocumentHolder<CorvaneJourney, TermsInput> {
  override readonly screen = 'corvane_terms_conditon'
  protected readonly popupKey = 'btPopupPrimary'
  /** Who accepts the identity check's terms sends the request; other answers go to whoever opened the terms. */
  private readonly sends = this.input.documentType === 'NDID_TC'
  private readonly event = this.sends ? 'cvn_tessavo_ndid_tandc' : 'cvn_tessavo_tandc'

  override start() {
    this.track(`${this.event}_load`)
    return super.start()
  }

  protected load() {
    const { documentType, productId } = this.input
    const productType = this.sends ? '' : productId
    return this.ask(getDocumentDetail, { productType, documentType })
  }

  accept() {
    this.track(`${this.event}_accept`, { key: 'accept' })
    return this.sends ? this.request() : this.input.done(true)
  }

  async decline() {
    this.track(`${this.event}_accept`, { key: 'decline' })
    if (!this.sends) return this.input.done(false)
    const button = await this.askCustomer({
      title: 'กรุณายอมรับข้อกำหนดและเงื่อนไข',
      description: 'คุณจำเป็นต้องยอมรับข้อกำหนดและเงื่อนไข เพื่อดำเนินการขอรายการเดินบัญชี',
      primary: { label: 'ยอมรับข้อกำหนดและเงื่อนไข', key: 'btnDialogPrimary' },
      secondary: { label: 'ไม่ยอมรับ และออกจากการทำรายการ', key: 'btnSecondaryKey' },
      // Neither button leads back to the terms.
      closable: true,
    })
    if (button === 'secondary') return leaveRequest(this.journey, this.input)
    this.track('cvn_tessavo_ndid_tandc_popup_accept')
    return this.request()
  }

  /** The customer logs in once more, and the request goes out with the new token. */
  private async request() {
    const { api, navigator, tilesVersion } = this.journey
    const { requestId, productId, flow } = this.input
    if (!(await this.heard(logIn(this.journey)))) return
    const outcome = await this.send(
      submitTessavoRequest,
      { requestId, ndidTcAcceptFlag: true },
      async () => {
        const found = await findSent(
          () => api.call(getTessavoRequestResult, { requestId, tilesVersion }),
          () => api.call(getTessavoLanding, { requestId, productId }),
        )
        return found && true
      },
    )
    if (outcome.is === 'refused') return this.fail(outcome, this.popupKey)
    // Also when the bank can't be asked: the next page goes on asking, and sends nothing.
    void navigator.reset(CorvaneTessavoRequestStatusPage, { requestId, productId, flow })
  }
}
