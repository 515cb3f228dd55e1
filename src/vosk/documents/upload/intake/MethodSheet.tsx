import { Sheet } from '../../../../ui/Sheet'
import type { Document } from '../documents'
import css from './sheets.module.css'

export type Method = 'camera' | 'gallery' | 'storage'

const title = 'เลือกวิธีแนบเอกสาร'
const key = 'VOSKUploadDocPageKey'

interface MethodInput {
  document: Document
  done(method?: Method): void
}

/** The ways in which the bank takes a document. */
export function MethodSheet({ document, done }: MethodInput) {
  const { uploadMethodCamera, uploadMethodgallery, uploadMethodfileStorage } = document
  const way = (offered: boolean, method: Method, label: string, name: string) =>
    offered && (
      <button type="button" onClick={() => done(method)} data-key={`${key}.${name}Button`}>
        {label}
      </button>
    )
  return (
    <Sheet label={title} done={() => done()}>
      <div class={css.methods}>
        <h2 data-key={`${key}.chooseMethodText`}>{title}</h2>
        {way(/^[12]$/.test(uploadMethodCamera ?? ''), 'camera', 'ถ่ายรูปจากมือถือ', 'takePhoto')}
        {way(uploadMethodgallery === '1', 'gallery', 'เลือกภาพจากอัลบั้มภาพ', 'chooseFromGallery')}
        {way(uploadMethodfileStorage === '1', 'storage', 'เลือกไฟล์ PDF', 'chooseFileFromStorage')}
      </div>
    </Sheet>
  )
}
