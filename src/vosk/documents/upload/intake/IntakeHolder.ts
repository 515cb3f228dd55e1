import { isInDoubt } from '../../../../api/readReply'
import { type DocumentFile, extensionOf } from '../../../../journey/files/DocumentFile'
import { readPickedFile } from '../../../../journey/files/readPickedFile'
import { PageHolder } from '../../../../journey/PageHolder'
import { HostError } from '../../../../platform/bridge'
import { fitPicture } from '../../../../ui/fitPicture'
import type { VoskJourney } from '../../../VoskJourney'
import type { Request, Wanted } from '../documents'
import { postUploadDocument } from '../operations'
import { askForPermission } from './askForPermission'
import { PdfPasswordSheet } from './PdfPasswordSheet'

const megabyte = 1024 * 1024
const title = 'ไม่สามารถดำเนินการต่อได้'
const tooLarge = 'มีขนาดใหญ่เกินไป กรุณาปรับขนาดให้เล็กลงและลองใหม่อีกครั้ง'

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

/** A page from which documents go to the bank. All ways to a file end in one. */
export abstract class IntakeHolder<Input> extends PageHolder<VoskJourney, Input> {
  /** What the keys of the popup about a failed upload begin with. */
  protected abstract readonly popupKey: string

  /** Lets the customer choose a picture, and sends it. True when the bank has it, or may have it. */
  protected async sendPicture(request: Request) {
    const file = await this.pick('gallery')
    return file !== undefined && this.sendFitting(request, file)
  }

  /** The same for a PDF file, which may need a password. */
  protected async sendPdf(request: Request) {
    const file = await this.pick('files', limitOf(request.wanted))
    if (!file) return false
    const password = await this.heard(this.journey.navigator.sheet(PdfPasswordSheet, {}))
    return password !== undefined && this.post(request, file, { filePassword: password })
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
    { document, groupCode, wanted }: Request,
    { name, bytes }: DocumentFile,
    more: Partial<Position> & { filePassword?: string } = {},
  ) {
    const { application } = this.journey
    const extension = extensionOf(name).toLowerCase()
    const reply = await this.ask(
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
      // A slow line carries some 30 bytes in a millisecond.
      { timeout: 30_000 + Math.round(bytes.length / 30) },
    )
    if (reply.ok) return true
    await this.fail(reply, this.popupKey)
    return isInDoubt(reply)
  }

  /** Lets the customer choose a file, and reads it. Where there is none they know why. */
  private async pick(from: keyof typeof sources, mostBytes = Number.MAX_VALUE) {
    const { platform } = this.journey
    const { types, kinds, wrong } = sources[from]
    try {
      const [picked] = await this.during(() => platform.pickFiles(from, false, types))
      if (!picked) return undefined
      if (picked.size > mostBytes) {
        await this.refuse(`ไฟล์นี้${tooLarge}`)
        return undefined
      }
      const file = await this.during(() => readPickedFile(platform, picked, kinds, mostBytes))
      if (!file) await this.refuse(wrong)
      return file
    } catch (error) {
      const denied = error instanceof HostError && error.code === 'denied'
      if (!denied) await this.fail({}, this.popupKey)
      // Who has just refused knows why nothing happens.
      else if (from === 'files' || (await platform.permission('photos', false)) === 'settings') {
        await this.heard(askForPermission(this.journey))
      }
      return undefined
    }
  }

  /** Says why a file isn't sent. */
  private async refuse(description: string) {
    const { overlay } = this.journey
    const key = 'VOSKUploadDocPageKey.ImageErrorDialog'
    await this.heard(
      overlay.ask({
        title,
        description,
        keys: { title: `${key}.title`, description: `${key}.content` },
        primary: { label: 'ตกลง', key: `${key}.action` },
      }),
    )
    return false
  }
}

/** In bytes; nothing when the bank names no limit. */
function limitOf({ maxFileSize }: Wanted) {
  return Number(maxFileSize) > 0 ? Number(maxFileSize) * megabyte : undefined
}
