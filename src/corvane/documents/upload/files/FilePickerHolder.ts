/*
 * Collects up to three files for one document over any number of picks. pick fetches and reads the
 * files, adds them to those already held, and then either hands them to done or asks for more;
 * from there the customer may pick again, finish, or return to the sheet to use another source.
 * Too many files empty the collection, and an unfit file ends the choice with an error page.
 */
import type { DocumentFile } from '../../../../journey/files/DocumentFile'
import { readPickedFile } from '../../../../journey/files/readPickedFile'
import { PageHolder } from '../../../../journey/PageHolder'
import { HostError } from '../../../../platform/bridge'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { CorvaneUploadErrorPage } from '../result/CorvaneUploadErrorPage'

export interface FilePickerInput {
  leave(changed: boolean): void
  /**
   * Called without files when the choice ends with nothing to upload.
   */
  done(files?: DocumentFile[]): void
}

type Source = 'camera' | 'gallery' | 'files'

/**
 * Also appears in the message about too many files.
 */
const mostFiles = 3
const mostBytes = 9 * 1024 * 1024

/** What the customer reads who doesn't let the app get at their files. */
const refusals: Record<Source, { title: string; reason: string }> = {
  camera: { title: 'ไม่สามารถถ่ายรูปเอกสารได้', reason: 'เข้าถึงกล้อง' },
  gallery: { title: 'ไม่สามารถอัปโหลดรูปเอกสารได้', reason: 'เข้าถึงคลังภาพบนมือถือ' },
  files: { title: 'ไม่สามารถอัปโหลดไฟล์เอกสารได้', reason: 'เข้าถึงไฟล์บนมือถือ' },
}

/** Gathers the files of one document, from wherever the customer has them. */
export class FilePickerHolder extends PageHolder<CorvaneJourney, FilePickerInput> {
  /**
   * Outlives a single pick, so a cancelled or denied one loses nothing gathered before.
   */
  private files: DocumentFile[] = []

  async pick(source: Source): Promise<void> {
    const { journey, input } = this
    try {
      const picked = await this.during(() => {
        return journey.platform.pickFiles(source, source !== 'camera', [
          'image/jpeg',
          'application/pdf',
        ])
      })
      // Checked before reading, so no content is loaded for a pick that is refused: 2 held and 2
      // picked make 4.
      if (this.files.length + picked.length > mostFiles) return this.startOver(source)
      const read = await this.during(() => {
        return Promise.all(
          picked.map((file) =>
            readPickedFile(journey.platform, file, ['jpg', 'jpeg', 'pdf'], mostBytes),
          ),
        )
      })
      // indexOf gives -1 when all files were read, and picked[-1] is undefined, so wrong is set
      // only for a refused file.
      const wrong = picked[read.indexOf(undefined)]
      if (wrong) {
        // Ends the picker before the error page is pushed.
        input.done()
        return void journey.navigator.push(CorvaneUploadErrorPage, {
          fileName: wrong.name,
          leave: input.leave,
        })
      }
      this.files = [...this.files, ...read.filter((file) => file !== undefined)]
    } catch (error) {
      // Goes on below afterwards, so files from earlier picks still lead to the question for more.
      await this.explain(source, error)
    }
    // The check above keeps the count from passing three, so equality is enough.
    if (this.files.length === mostFiles) return input.done(this.files)
    if (this.files.length) await this.askForMore(source)
  }

  private async askForMore(source: Source) {
    const answer = await this.askCustomer({
      title: 'ถ่ายรูปเพิ่มไหม',
      description: 'คุณต้องการถ่ายรูปอื่นเพื่ออัปโหลดอีกไหม',
      primary: { label: 'ถ่ายรูปเพิ่ม', key: 'dd' },
      secondary: { label: 'พอแล้ว ไปยังขั้นตอนถัดไป', key: 'sd' },
      link: { label: 'อัปโหลดเพิ่มด้วยวิธีอื่น' },
      closable: true,
    })
    // The link and closing the popup do nothing here: the sheet stays open with the files kept,
    // ready for another source.
    if (answer === 'primary') await this.pick(source)
    if (answer === 'secondary') this.input.done(this.files)
  }

  private async startOver(source: Source) {
    this.files = []
    const answer = await this.askCustomer({
      title: 'คุณเลือกรูปภาพเกินจำนวนที่กำหนด',
      description: `คุณสามารถเลือกรูปภาพเอกสารได้\nไม่เกิน ${mostFiles} รูปภาพ`,
      primary: { label: 'เลือกรูปภาพใหม่', key: 'dd' },
      secondary: { label: 'เลือกวิธีอัปโหลดอื่น', key: 'sd' },
    })
    if (answer === 'primary') await this.pick(source)
  }

  private explain(source: Source, error: unknown) {
    const denied = error instanceof HostError && error.code === 'denied'
    // Errors other than a denied permission get the journey's general explanation.
    if (!denied) return this.heard(this.journey.explain({}))
    const { title, reason } = refusals[source]
    return this.askCustomer({
      title,
      description: `เนื่องจากคุณไม่อนุญาตให้${reason}\nกรุณาเลือกอัปโหลดด้วยวิธีอื่นแทน`,
      primary: { label: 'อัปโหลดด้วยวิธีอื่น' },
    })
  }
}
