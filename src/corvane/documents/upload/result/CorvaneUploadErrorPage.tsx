import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import { FileName } from '../files/FileName'
import css from './result.module.css'

interface ErrorInput {
  /** The file that the bank wouldn't take. */
  fileName: string
  leave(changed: boolean): void
  done(): void
}

/** Tells what a file has to be. The way on leads to the form, the way back to the kinds of documents. */
export function CorvaneUploadErrorPage({ fileName, leave, done }: ErrorInput) {
  return (
    <Page
      title="อัปโหลดไม่สำเร็จ"
      back={{ run: () => leave(false) }}
      footer={<Button label="อัปโหลดเอกสารอีกครั้ง" onClick={done} />}
    >
      <div class={css.result}>
        <img
          src={loyaltyPicture('upload_error_illustration')}
          width={200}
          height={153}
          alt=""
          data-key="loyalty.uploadError.imageWidget"
        />
        <div data-key="loyalty.uploadError.textWidget">
          <h2>โอ้...อัปโหลดเอกสารไม่สำเร็จ</h2>
          <p>ลองตรวจสอบและแก้ไขไฟล์ตามนี้นะ</p>
          <p class={css.name}>
            <FileName name={fileName} />
          </p>
          <ul>
            <li>ต้องเป็นไฟล์ JPG หรือ PDF เท่านั้น</li>
            <li>ขนาดไม่เกินไฟล์ละ 9 MB</li>
            <li>หากเป็นไฟล์ PDF ต้องไม่เกิน 5 หน้าต่อไฟล์</li>
          </ul>
        </div>
      </div>
    </Page>
  )
}
