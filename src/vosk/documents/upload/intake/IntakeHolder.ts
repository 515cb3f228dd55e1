import { type DocumentFile, extensionOf } from '../../../../journey/files/DocumentFile'
import { readPickedFile } from '../../../../journey/files/readPickedFile'
import type { PopupKeys } from '../../../../journey/Journey'
import { PageHolder } from '../../../../journey/PageHolder'
import { HostError } from '../../../../platform/bridge'
import { fitPicture } from '../../../../ui/fitPicture'
import { wantGallery } from '../../../parts/saveToGallery'
import type { VoskJourney } from '../../../VoskJourney'
import { newFilesOf, type Request, type Wanted } from '../documents'
import { findWanted } from '../findWanted'
import { postUploadDocument } from '../operations'
import { askForPermission } from './askForPermission'
import { PdfPasswordSheet } from './PdfPasswordSheet'

const megabyte = 1024 * 1024
const title = 'ไม่สามารถดำเนินการต่อได้'
const tooLarge = 'มีขนาดใหญ่เกินไป กรุณาปรับขนาดให้เล็กลงและลองใหม่อีกครั้ง'

const doubt = {
  title: 'ยังไม่ทราบผลการส่งข้อมูล',
  description: 'ธนาคารอาจได้รับไฟล์นี้แล้ว กรุณาตรวจสอบรายการไฟล์ก่อนส่งอีกครั้ง',
}

/** What the customer may choose, and reads when they choose something else. */
const sources = {
  gallery: {
    types: ['image/jpeg', 'image/png'],
    kinds: ['jpg', 'jpeg', 'png'],
    wrong: 'กรุณาเลือกรูปภาพที่เป็นไฟล์ JPG หรือ PNG',
  },
  files: { types: ['application/pdf'], kinds: ['pdf'], wrong: 'กรุณาเลือกไฟล์ PDF' },
} as const

interface Position {
  latitude: string
  longitude: string
}

/** What became of a file. The bank may have an `open` one: its answer is lost, or the customer waited no longer. */
export type Outcome = 'sent' | 'open'

/** A page from which documents go to the bank. All ways to a file end in one. */
export abstract class IntakeHolder<I> extends PageHolder<VoskJourney, I> {
  /** The page keys of the popup about a failed upload. */
  protected abstract readonly popupKeys: PopupKeys
  /** The file whose answer came when the customer waited no longer. */
  private left?: string

  /** Lets the customer choose a picture, and sends it. Nothing comes back when the bank surely hasn't got any. */
  protected async sendPicture(request: Request) {
    const file = await this.pick('gallery')
    return file && this.sendFitting(request, file)
  }

  /** The same for a PDF file, which may need a password. After a failure both are as they were. */
  protected async sendPdf(request: Request) {
    const file = await this.pick('files', limitOf(request.wanted))
    let outcome: Outcome | undefined
    let password: string | undefined
    while (file && !outcome) {
      const { navigator } = this.journey
      password = await this.heard(navigator.sheet(PdfPasswordSheet, { password }))
      if (password === undefined) break
      outcome = await this.post(request, file, { filePassword: password })
    }
    return outcome
  }

  /** Sends a picture, smaller if it's larger than the bank takes. */
  protected async sendFitting(request: Request, file: DocumentFile, position?: Position) {
    const mostBytes = limitOf(request.wanted) ?? 9 * megabyte
    if (file.bytes.length <= mostBytes) return this.post(request, file, position)
    const bytes = await this.during(() => fitPicture(file.bytes, mostBytes).catch(() => undefined))
    if (!bytes) return this.refuse(`รูปนี้${tooLarge}`)
    const name = `${file.name.slice(0, file.name.lastIndexOf('.'))}.jpg`
    return this.post(request, { name, bytes }, position)
  }

  private async post(
    request: Request,
    { name, bytes }: DocumentFile,
    more: Partial<Position> & { filePassword?: string } = {},
  ): Promise<Outcome | undefined> {
    const { document, groupCode, wanted } = request
    const { application } = this.journey
    const extension = extensionOf(name).toLowerCase()
    const arrived = async () => {
      const reply = await findWanted(this.journey, request)
      if (!reply.ok) return undefined
      const files = newFilesOf(request, reply.data)
      if (files.some(({ fileName }) => fileName === name)) return true
      // Another name is an earlier file's, or the bank's own for this one.
      return files.length ? undefined : false
    }
    const file = [name, bytes.length, more.filePassword].join()
    const outcome = await this.patiently(async () => {
      if (this.left === file && (await arrived())) return { is: 'done' as const }
      const answer = await this.journey.sender.send(
        postUploadDocument,
        {
          documentFile: {
            fileName: name,
            contentType: extension === 'pdf' ? 'application/pdf' : `image/${extension}`,
            bytes,
          },
          applicationId: application.applicationId,
          documentCode: document.documentCode ?? '',
          filePassword: '',
          productType: wanted.productType ?? application.productType,
          groupCode: [groupCode],
          isReferral: wanted.isReferral ?? '',
          latitude: '',
          longitude: '',
          typeSequence: document.typeSequence ?? 0,
          type: document.type ?? '',
          refNo: document.refNo ?? '',
          ...more,
        },
        arrived,
      )
      this.left = file
      return answer
    })
    if (outcome) this.left = undefined
    if (outcome?.is === 'done') return 'sent'
    if (outcome?.is === 'refused') {
      await this.fail(outcome, this.popupKeys)
      return undefined
    }
    if (outcome) await this.tell(doubt, this.popupKeys)
    return 'open'
  }

  /** Lets the customer choose a file, and reads it. Where there is none they know why. */
  private async pick(from: keyof typeof sources, mostBytes = Number.MAX_VALUE) {
    const { platform } = this.journey
    const { types, kinds, wrong } = sources[from]
    const again = from === 'files' || wantGallery(this.journey)
    try {
      const [picked] = await this.during(() => platform.pickFiles(from, false, types))
      if (!picked) return undefined
      if (picked.size > mostBytes) return this.refuse(`ไฟล์นี้${tooLarge}`)
      const file = await this.during(() => readPickedFile(platform, picked, kinds, mostBytes))
      return file ?? this.refuse(wrong)
    } catch (error) {
      const denied = error instanceof HostError && error.code === 'denied'
      if (!denied) await this.fail({}, this.popupKeys)
      // Who has just refused for the first time knows why nothing happens.
      else if (again || (await platform.permission('photos', false)) === 'settings') {
        await this.heard(askForPermission(this.journey))
      }
      return undefined
    }
  }

  /** Says why a file isn't sent. */
  private async refuse(description: string) {
    const key = 'VOSKUploadDocPageKey.ImageErrorDialog'
    await this.tell(
      { title, description },
      { title: `${key}.title`, description: `${key}.content`, button: `${key}.action` },
    )
    return undefined
  }
}

/** In bytes; nothing when the bank names no limit. */
function limitOf({ maxFileSize }: Wanted) {
  return Number(maxFileSize) > 0 ? Number(maxFileSize) * megabyte : undefined
}
