/*
 * Offers camera, gallery and files as buttons on a sheet, and passes the chosen source to the
 * holder, which does the picking.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Sheet } from '../../../../ui/Sheet'
import { FilePickerHolder, type FilePickerInput } from './FilePickerHolder'
import css from './FilePickerSheet.module.css'

/** The ways to the files of a document. */
export function FilePickerSheet(input: FilePickerInput) {
  // One holder serves all three buttons, so files from different sources add up. Cancelling and
  // closing both call done without files.
  const holder = useStateHolder(FilePickerHolder, input)
  return (
    <Sheet label="อัปโหลดเอกสาร" done={() => input.done()}>
      <div class={css.ways}>
        <button type="button" onClick={() => holder.pick('camera')}>
          ถ่ายรูป
        </button>
        <button type="button" onClick={() => holder.pick('gallery')}>
          เลือกรูปภาพ
        </button>
        <button type="button" onClick={() => holder.pick('files')}>
          เลือกไฟล์
        </button>
        <button type="button" onClick={() => input.done()}>
          ยกเลิก
        </button>
      </div>
    </Sheet>
  )
}
