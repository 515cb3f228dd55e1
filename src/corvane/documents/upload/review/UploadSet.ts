import { signal } from '@preact/signals'
import type { DocumentFile } from '../../../../journey/files/DocumentFile'

export interface Upload {
  file: DocumentFile
  state: 'waiting' | 'sending' | 'sent' | 'failed'
  /** What the bank calls a file that it has. */
  documentId?: string
}

/** The files of a document on their way to the bank: one after the other, so that each has the whole line. */
export class UploadSet {
  readonly uploads = signal<Upload[]>([])

  /** `send` gives what the bank calls the file, and nothing when the bank didn't get it. */
  constructor(
    files: DocumentFile[],
    private readonly send: (file: DocumentFile) => Promise<string | undefined>,
  ) {
    this.uploads.value = files.map((file) => ({ file, state: 'waiting' }))
  }

  /** Sends what waits. */
  async run(): Promise<void> {
    const uploads = this.uploads.value
    const next = uploads.find(({ state }) => state === 'waiting')
    if (!next || uploads.some(({ state }) => state === 'sending')) return
    this.change(next.file, { state: 'sending' })
    const documentId = await this.send(next.file)
    this.change(next.file, documentId ? { state: 'sent', documentId } : { state: 'failed' })
    return this.run()
  }

  again(file: DocumentFile) {
    this.change(file, { state: 'waiting' })
    return this.run()
  }

  remove(file: DocumentFile) {
    this.uploads.value = this.uploads.value.filter((upload) => upload.file !== file)
  }

  /** What the bank calls the files; nothing until it has every one of them. */
  get documentIds() {
    const ids = this.uploads.value.map(({ documentId }) => documentId)
    return ids.every((id) => id !== undefined) ? ids : undefined
  }

  private change(file: DocumentFile, change: Partial<Upload>) {
    this.uploads.value = this.uploads.value.map((upload) =>
      upload.file === file ? { ...upload, ...change } : upload,
    )
  }
}
