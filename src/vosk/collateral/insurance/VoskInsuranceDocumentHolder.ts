import { signal } from '@preact/signals'
import { keepFile } from '../../../journey/keepFile'
import { PageHolder } from '../../../journey/PageHolder'
import { bangkok } from '../../../text/today'
import { decodeFile } from '../../parts/decodeFile'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { galleryQuestion } from '../../parts/saveToGallery'
import type { VoskJourney } from '../../VoskJourney'

export interface InsuranceDocumentInput {
  /** A PDF in Base64. Nothing, or what isn't one, is told. */
  file: string | undefined
  done(): void
}

export class VoskInsuranceDocumentHolder extends PageHolder<VoskJourney, InsuranceDocumentInput> {
  private readonly file = decodeFile(this.input.file)
  /** For the view, which takes its bytes away with it. */
  readonly pdf = this.file?.slice()
  /** Whether there's something worth keeping. */
  readonly readable = signal(this.file !== undefined)

  /** Keeps the document on the phone, if the customer allows it. */
  async save() {
    const { journey, file } = this
    if (!file) return
    const type = 'application/pdf'
    const make = async () => ({ name: `${timeStamp()}.pdf`, type, bytes: file })
    const outcome = await this.heard(
      keepFile(journey, 'downloads', make, { question: galleryQuestion }),
    )
    if (outcome === 'failed') return this.fail({}, dialogTextKeys('errorDialog'))
    if (outcome !== 'saved') return
    journey.overlay.showToast('บันทึกเอกสารนี้เรียบร้อยแล้ว', false, {
      toast: 'flushBarLabel',
      text: 'flushBarMessage',
    })
  }
}

/** Such as "30_12_2026_09_05_03". */
function timeStamp() {
  const [year, month, day, ...time] = new Date(Date.now() + bangkok).toISOString().split(/\D/)
  return [day, month, year, ...time.slice(0, 3)].join('_')
}
