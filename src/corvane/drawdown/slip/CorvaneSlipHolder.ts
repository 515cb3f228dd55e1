import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage } from '../../doors'
import { type Drawdown, getDrawdownData } from '../details/getDrawdownData'
import { openHistory } from '../order/openHistory'

export interface SlipInput {
  prodPackageId: string
  /** Empty when the bank drew the money without saying under which number. */
  drawdownId: string
}

/** Without these a slip would tell the customer something wrong. */
const needed = [
  'trxnDate',
  'transactionId',
  'drawdownAmt',
  'totalInterest',
  'installment',
  'totalPeriods',
] as const

export class CorvaneSlipHolder extends PageHolder<CorvaneJourney, SlipInput> {
  override readonly screen = 'corvane_drawdown_confirm'
  /** What the slip shows; nothing until the bank has answered. */
  readonly drawdown = signal<Drawdown | undefined>(undefined)

  /** The money is drawn already: whatever happens to the slip, the customer reads that it worked. */
  override async start() {
    const drawdown = await this.load()
    if (drawdown && needed.every((name) => drawdown[name] !== undefined)) {
      this.drawdown.value = drawdown
      return
    }
    await this.heard(
      this.journey.overlay.ask({
        title: 'เบิกใช้วงเงินสำเร็จ',
        description:
          'QZ ไม่สามารถออกสลิปยืนยันธุรกรรมนี้ได้\nคุณสามารถดูรายละเอียดการเบิกใช้วงเงินได้ที่ ประวัติการใช้ QZ',
        primary: {
          label: 'ดูประวัติการใช้ QZ',
          key: 'draw_down_confirmation.button.error_dialog_button_title',
        },
      }),
    )
    openHistory(this.journey, this.input.prodPackageId)
  }

  private async load() {
    const { prodPackageId, drawdownId } = this.input
    if (!drawdownId) return
    const { tilesVersion } = this.journey
    const reply = await this.ask(getDrawdownData, {
      Drawdown: { drawdownTrxnSeq: drawdownId, prodPackageId, tilesVersion },
    })
    return reply.ok ? reply.data : undefined
  }

  leave() {
    const { prodPackageId } = this.input
    void this.journey.navigator.reset(CorvaneLandingPage, { prodPackageId })
  }
}
