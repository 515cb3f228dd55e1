/*
 * Lists the document's details and its files, each with the state of its upload. The holder owns
 * the state: the page reads the set's signal while it renders, so it's drawn again whenever an
 * upload changes. Pressing the button hands the ids to `holder.submit`, and leaving goes through
 * `holder.back`, which knows where to go.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { useInSight } from '../../../../ui/useInSight'
import { FileName } from '../files/FileName'
import { CorvaneUploadReviewHolder, type ReviewInput } from './CorvaneUploadReviewHolder'
import css from './CorvaneUploadReviewPage.module.css'
import { Thumbnail } from './Thumbnail'
import type { Upload } from './UploadSet'

/**
 * The keys are the states of an `Upload`, and they also name the classes in the style module. A
 * new state needs an entry in both.
 */
const states = {
  waiting: 'รอเตรียมไฟล์',
  sending: 'กำลังเตรียมไฟล์...',
  sent: 'พร้อมส่ง',
  failed: 'เตรียมไฟล์ไม่สำเร็จ',
}

/** Shows what the bank is about to get. Its files travel ahead, but only the button submits them. */
export function CorvaneUploadReviewPage(input: ReviewInput) {
  const holder = useStateHolder(CorvaneUploadReviewHolder, input)
  const { set } = holder
  // The getter gives a list only when no file lacks an id, so one failed file keeps the button
  // disabled until it's sent again or removed.
  const { documentIds } = set
  return (
    <Page
      title="ตรวจสอบ"
      back={{ run: () => holder.back() }}
      scrollKey="loyalty.documentUpload.ScrollKey"
      grey
      footer={
        <Button
          label="ส่งข้อมูลและอัปโหลดเอกสาร"
          disabled={!documentIds}
          onClick={() => documentIds && holder.submit(documentIds)}
          dataKey="loyalty.fileReview.submitInfoButton"
        />
      }
    >
      <div data-key="loyalty.documentUpload.usecaseKey">
        <h2 class={css.head}>มาตรวจสอบข้อมูลก่อนส่งกัน</h2>
        <dl class={css.details}>
          {input.document.details.map(({ label, value }) => (
            <div>
              <dt>{label}</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
        <h3 class={css.title}>เอกสารที่อัปโหลด</h3>
        <ul class={css.files} aria-live="polite">
          {set.uploads.value.map((upload) => (
            <FileOnItsWay key={upload.file} holder={holder} upload={upload} />
          ))}
        </ul>
      </div>
    </Page>
  )
}

interface FileProps {
  holder: CorvaneUploadReviewHolder
  upload: Upload
}

/**
 * A retry goes straight to the set: if another file is being sent, the running loop picks this one
 * up later. Removal goes through the holder, because taking out the last file also leaves the
 * page.
 */
function FileOnItsWay({ holder, upload: { file, state } }: FileProps) {
  const failed = state === 'failed'
  // A hook has to run on every render, so it's called here with the condition and not inside the
  // branch that shows the buttons.
  const remedies = useInSight<HTMLDivElement>(failed)
  return (
    <li>
      <Thumbnail file={file} />
      <FileName name={file.name} />
      <span class={css[state]}>{states[state]}</span>
      {failed && (
        <div ref={remedies} class={css.remedies}>
          <button type="button" onClick={() => holder.set.again(file)}>
            ลองอีกครั้ง
          </button>
          <button type="button" onClick={() => holder.remove(file)}>
            นำออก
          </button>
        </div>
      )}
    </li>
  )
}
