/*
 * Lays out a document form: the caller's fields on top, then the papers needed and the button that
 * goes on to the files. Going back runs the done of the holder's input. The button follows the
 * holder's complete, and upload checks the form once more before it opens the picker.
 */
import type { ComponentChildren } from 'preact'
import { Button } from '../../../../ui/Button'
import { Fields } from '../../../../ui/form/Fields'
import { Page } from '../../../../ui/Page'
import type { DocumentFormHolder } from './DocumentFormHolder'
import css from './DocumentFormPage.module.css'

interface DocumentFormPageProps<Answers extends object> {
  holder: DocumentFormHolder<Answers>
  title: string
  /** The papers that the bank needs. */
  needed: ComponentChildren
  neededKey?: string
  children: ComponentChildren
}

/** The fields of a form about a document, above what its files have to be. */
export function DocumentFormPage<Answers extends object>(props: DocumentFormPageProps<Answers>) {
  const { holder, title, needed, neededKey, children } = props
  // The 9 MB and 3 files below are written out as text, so they have to change together with
  // mostBytes and mostFiles in FilePickerHolder.
  return (
    <Page title={title} back={{ run: () => holder.input.done() }} scrollKey="loyalty.listView">
      <Fields>{children}</Fields>
      <section class={css.needed} data-key={neededKey}>
        <h2>เอกสารที่ต้องใช้</h2>
        <ul>
          <li>{needed}</li>
          <li>
            ขนาดไม่เกินไฟล์ละ <b>9 MB</b>
          </li>
          <li>
            อัปโหลดเอกสารได้สูงสุด <b>3 ไฟล์</b>
          </li>
          <li>
            ประเภทไฟล์ที่รองรับคือ <b>PDF, JPG</b>
          </li>
        </ul>
        <Button
          label="อัปโหลดเอกสาร"
          disabled={!holder.complete}
          onClick={() => holder.upload()}
          dataKey="loyalty.common.ctaButton"
        />
      </section>
    </Page>
  )
}
