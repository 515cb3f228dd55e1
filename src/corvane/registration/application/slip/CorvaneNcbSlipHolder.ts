import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import { savePicture } from '../../../../journey/savePicture'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneDrawdownInputPage, CorvaneSubmissionStatusPage } from '../../../doors'
import { galleryQuestion } from '../../../parts/galleryQuestion'
import type { Application } from '../../application'
import type { Confirmation } from '../../password/CorvaneOtpHolder'
import { getApplicationSummary } from './operations'

export interface SlipInput {
  application: Application
  /** The package of a loan that the customer has already. */
  productId: string
  /** How the customer has answered the credit bureau's consent; nothing where the bank has an answer from before. */
  accepted?: boolean
  /** What the bank handed back for the answer. */
  result: Partial<Confirmation>
  done(): void
}

const popupKey = 'ncb_slip.button.generic_error_confirm'
const received = {
  title: 'ธนาคารได้รับคำตอบแล้ว',
  description: 'ไม่สามารถแสดงรายละเอียดได้ในขณะนี้ คุณไปต่อได้เลย',
}

function linesOf({ ncbJpegInfo }: SlipInput['result']) {
  const { template = [], data = [] } = ncbJpegInfo ?? {}
  return [template, data].every((list) => list.some(({ value }) => value)) ? ncbJpegInfo : undefined
}

/** Shows what the customer has consented to, or else what they apply for without consent. */
export class CorvaneNcbSlipHolder extends PageHolder<CorvaneJourney, SlipInput> {
  override readonly screen = 'loan_registration_ncb_slip'
  readonly loaded = signal(false)
  private readonly summary = signal<DataOf<typeof getApplicationSummary.data> | undefined>(
    undefined,
  )
  readonly applicant = computed(() => {
    const { title = '', customerName, customerLastName } = this.summary.value ?? {}
    return customerName === undefined ? '-' : `${title}${customerName} ${customerLastName}`
  })
  readonly loanTypes = computed(() => {
    const names = this.summary.value?.productNcbNameLists ?? []
    return names.length === 1 ? names[0] : names.map((name, at) => `${at + 1}.${name}`).join(' ')
  })
  /** The answer that the bank has, as far as it tells. There is a picture only of a consent. */
  readonly accepted = computed(() => {
    const { accepted, result } = this.input
    return accepted ?? this.summary.value?.ncbAcceptFlag ?? (result.ncbJpeg ? true : undefined)
  })
  /** The slip in words. Without any the bank's picture of it holds. */
  readonly lines = linesOf(this.input.result)
  /** Whether there is no slip to show, nor to keep. */
  readonly missed = signal(false)
  private readonly migrates = this.input.application.flow === 'migrateProduct'

  override async start() {
    this.track('cvn_regis_app_ncb_slip_load', { entry_point: this.journey.entryPoint })
    if (!this.migrates) await this.loadSummary()
    this.loaded.value = true
    const { result } = this.input
    const shown = this.accepted.value ? result.ncbJpeg || this.lines : this.summary.value
    if (!shown) return this.missSlip()
  }

  /** The answer is given with or without a summary: a missing one holds nobody up. */
  private async loadSummary() {
    const { applicationDraftId, custInfoDraftId, productGroup } = this.input.application
    const ids = { applicationDraftId, custInfoDraftId, productGroup }
    const reply = await this.patiently(() => this.journey.api.call(getApplicationSummary, ids))
    if (reply?.ok) this.summary.value = reply.data
  }

  /** What the customer should see can't be shown. Their answer counts all the same. */
  missSlip() {
    this.missed.value = true
    return this.tell(received, popupKey)
  }

  /** Nothing is said of a picture that can't be saved. */
  async save(take: () => Promise<Uint8Array>) {
    const { journey } = this
    const outcome = await savePicture(journey, take, {
      name: 'RecieptNumber',
      question: galleryQuestion({
        allow: 'ncb_slip.button.galleryBtnPrimary',
        refuse: 'ncb_slip.button.galleryBtnSecondary',
      }),
      insists: true,
    })
    if (outcome !== 'saved') return
    journey.overlay.showToast('บันทึกภาพข้อมูลนี้ลงบนมือถือของคุณแล้ว', false, {
      toast: 'ncb_slip.toastOtp',
      text: 'ncb_slip.toastOtp.text',
    })
  }

  next() {
    const { application, productId: prodPackageId, result } = this.input
    const { navigator } = this.journey
    const accepted = this.accepted.value
    if (this.migrates) return void navigator.replace(CorvaneDrawdownInputPage, { prodPackageId })
    if (accepted) this.track('cvn_regis_app_ncb_slip_next')
    const required = this.summary.value?.isPreApproveRequired
    const decided = required ? 'preApproveRegis' : 'postSubmissionRegis'
    const { applicationId, preApplicationId, pollingInterval, pollingTimes } = result
    void navigator.replace(CorvaneSubmissionStatusPage, {
      flow: required === undefined ? application.flow : decided,
      applicationId,
      preApplicationId,
      pollingInterval,
      pollingTimes,
      ncbAccepted: accepted,
    })
  }
}
