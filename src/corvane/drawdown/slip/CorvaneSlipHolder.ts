import { signal } from '@preact/signals'
import { outlastTwoTaps } from '../../../journey/outlastTwoTaps'
import { PageHolder } from '../../../journey/PageHolder'
import { savePicture } from '../../../journey/savePicture'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage } from '../../doors'
import { galleryQuestion } from '../../parts/galleryQuestion'
import { type DrawdownDetails, getDrawdownData } from '../details/getDrawdownData'
import { failure, openHistory } from '../order/openHistory'

export interface SlipInput {
  prodPackageId: string
  /** Empty when the bank drew the money without saying under which number. */
  drawdownId: string
}

interface Input extends SlipInput {
  /** The slip as a PNG file. */
  takePicture(drawdown: DrawdownDetails): Promise<Uint8Array>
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

export class CorvaneSlipHolder extends PageHolder<CorvaneJourney, Input> {
  override readonly screen = 'corvane_drawdown_confirm'
  /** What the slip shows; nothing until the bank has answered. */
  readonly drawdown = signal<DrawdownDetails | undefined>(undefined)

  /** The money is drawn already: whatever happens to the slip, the customer reads that it worked. */
  override async start() {
    const drawdown = await this.load()
    if (drawdown && needed.every((name) => drawdown[name] !== undefined)) {
      this.drawdown.value = drawdown
      // The customer has asked the host to keep every slip.
      if (this.journey.session.autoSaveSlip) await this.keep(drawdown)
      return
    }
    await this.askCustomer({
      title: 'เบิกใช้วงเงินสำเร็จ',
      description:
        'QZ ไม่สามารถออกสลิปยืนยันธุรกรรมนี้ได้\nคุณสามารถดูรายละเอียดการเบิกใช้วงเงินได้ที่ ประวัติการใช้ QZ',
      primary: {
        label: 'ดูประวัติการใช้ QZ',
        key: 'draw_down_confirmation.button.error_dialog_button_title',
      },
    })
    openHistory(this.journey, this.input.prodPackageId)
  }

  private async load() {
    const { prodPackageId, drawdownId } = this.input
    if (!drawdownId) return
    const { api, tilesVersion } = this.journey
    const reply = await this.patiently(() =>
      api.call(getDrawdownData, {
        Drawdown: { drawdownTrxnSeq: drawdownId, prodPackageId, tilesVersion },
      }),
    )
    return reply?.ok ? reply.data : undefined
  }

  /** The customer wants the slip in their gallery. */
  save(drawdown: DrawdownDetails) {
    this.track('cvn_dd_slip_save', this.code)
    return this.keep(drawdown)
  }

  private async keep(drawdown: DrawdownDetails) {
    const { journey, input } = this
    const screenshot = 'draw_down_confirmation_screenshot'
    const button = 'draw_down_confirmation_slip.button'
    const outcome = await savePicture(journey, () => input.takePicture(drawdown), {
      name: 'RecieptNumber',
      question: galleryQuestion(
        { allow: `${button}.primaryButton`, refuse: `${button}.secondaryButton` },
        'เมื่อคุณอนุญาต เราจะพาคุณไปหน้าการตั้งค่า',
      ),
    })
    if (outcome === 'settings') return
    const saved = outcome === 'saved'
    journey.overlay.showToast(saved ? 'บันทึกภาพสลิปสำเร็จ' : 'ไม่สามารถบันทึกภาพสลิปได้', !saved, {
      toast: `${screenshot}.saveSlipToast`,
      text: `${screenshot}.saveSlipText`,
    })
  }

  async share(drawdown: DrawdownDetails) {
    const { journey } = this
    this.track('cvn_dd_slip_share', { entry_point: 'cvn_dd_review_confirm', ...this.code })
    const share = async () => {
      const slip = await this.input.takePicture(drawdown)
      // The next customer mustn't see it.
      if (!journey.ended) await journey.platform.shareFile('image/png', slip)
    }
    try {
      await this.patiently(() => outlastTwoTaps(share()))
    } catch (error) {
      journey.log.error('The slip could not be shared.', String(error))
    }
  }

  private get code() {
    return { product_code: this.input.prodPackageId }
  }

  leave() {
    const { prodPackageId } = this.input
    void this.journey.navigator.reset(CorvaneLandingPage, { prodPackageId, failure })
  }
}
