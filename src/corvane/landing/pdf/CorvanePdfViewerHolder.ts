import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { storeFile } from '../../../journey/storeFile'
import type { ReadableDocument } from '../../../ui/document/DocumentView'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { toastKeys } from '../toastKeys'
import { documentAddress } from './documentAddress'
import { nameFile } from './nameFile'

export interface PdfInput {
  title: string
  /** Below the bank's files, where there is no full address. */
  url: string
  fullUrl: string
  isDownloadable: boolean
  done(): void
}

const popupKey = 'pdf_viewer.btnPopupPrimary'

export class CorvanePdfViewerHolder extends PageHolder<CorvaneJourney, PdfInput> {
  /** Nothing until there is a document to read. */
  readonly document = signal<ReadableDocument | undefined>(undefined)
  private readonly address = documentAddress(this.journey.settings.addresses.files, this.input)
  private file = new Uint8Array()

  /** A link can call a document anything: one that doesn't lie with the bank's is called by where it does. */
  get title() {
    const serverOf = (address = '') => (URL.canParse(address) ? new URL(address).host : '')
    const server = serverOf(this.address)
    const own = server === serverOf(this.journey.settings.addresses.files)
    return (own ? this.input.title : server) || 'เอกสาร'
  }

  override async start() {
    const { files } = this.journey
    const file = await this.during(async () => this.address && files.find(this.address))
    if (!file) return this.giveUp()
    this.file = file
    // The view keeps what it gets.
    this.document.value = { pdf: file.slice() }
  }

  async giveUp() {
    await this.tellFailure()
    this.input.done()
  }

  /** Keeps the document on the phone, if the customer allows it. */
  async save() {
    const { platform, overlay } = this.journey
    const outcome = await this.heard(
      storeFile(this.journey, 'downloads', async () => ({
        name: nameFile(this.address ?? ''),
        type: 'application/pdf',
        bytes: this.file,
      })),
    )
    if (outcome === 'saved') {
      return overlay.showToast('บันทึกเอกสารนี้เรียบร้อยแล้ว', false, toastKeys)
    }
    if (outcome === 'failed') return this.tellFailure()
    if (outcome !== 'settings') return
    const answer = await this.askCustomer({
      title: 'กรุณาอนุญาตให้เราเข้าถึงและบันทึกรูปภาพและไฟล์ลงในเครื่อง',
      description: 'ไปที่หน้าตั้งค่า เพื่ออนุญาตและกลับมาดำเนินการต่อ',
      primary: { label: 'กลับ', key: popupKey },
      secondary: { label: 'ไปที่หน้าตั้งค่า', key: 'pdf_viewer.btnPopupSecondary' },
    })
    if (answer === 'secondary') await platform.openSettings().catch(() => this.tellFailure())
  }

  private tellFailure() {
    return this.fail({}, popupKey)
  }
}
