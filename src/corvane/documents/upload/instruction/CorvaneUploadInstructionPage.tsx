/*
 * Shows what to prepare for one kind of document, with examples of what earns coins and what
 * doesn't, and a button that begins the upload. The title, the description and the points come
 * from the kind in the input. Its id names the pictures, so the id 'house' needs house_instruction
 * and house_accepted; the two pictures of rejected documents are the same for each kind. The back
 * button ends the page through done, while the start button goes through the holder to the form.
 */
import type { ComponentChildren } from 'preact'
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import css from './CorvaneUploadInstructionPage.module.css'
import { type InstructionInput, UploadInstructionHolder } from './UploadInstructionHolder'

/** Tells what to prepare. Hands back whether the bank has something new, or may have. */
export function CorvaneUploadInstructionPage(input: InstructionInput) {
  // Going back calls done() with no value, so no change is reported. After begin, it is the form
  // that reports, through the same done.
  const holder = useStateHolder(UploadInstructionHolder, input)
  // The id is also part of a data-key: 'house' gives
  // loyalty.documentUploadInstruction.houseDocumentInstructionKey. Changing an id therefore
  // changes that key as well as the pictures.
  const { id, title, description, accepted, rejected } = input.kind
  return (
    <Page
      title={title}
      back={{ key: 'document.upload.instruction.page.back.button', run: () => input.done() }}
    >
      <div class={css.page} data-key="loyalty.documentUploadInstructionKey">
        <img
          class={css.picture}
          src={loyaltyPicture(`${id}_instruction`)}
          width={200}
          height={200}
          alt=""
        />
        <h2>{keepWords('คุณต้องเตรียมเอกสารอะไรบ้าง')}</h2>
        <p>{keepWords(description)}</p>
        <p>คุณจะได้รับเหรียญเมื่อเอกสารผ่านการตรวจสอบ</p>
        <h3>ตัวอย่างเอกสาร</h3>
        <div
          class={css.examples}
          data-key={`loyalty.documentUploadInstruction.${id}DocumentInstructionKey`}
        >
          <Example title="คุณจะได้รับเหรียญ ถ้าเอกสาร..." points={accepted}>
            <img src={loyaltyPicture(`${id}_accepted`)} alt="" data-key="loyalty.acceptedImg" />
          </Example>
          <Example title="คุณจะไม่ได้รับเหรียญ ถ้าเอกสาร..." points={rejected}>
            <img src={loyaltyPicture('salary_rejected_1')} alt="" data-key="loyalty.rejectedImg1" />
            <img src={loyaltyPicture('salary_rejected')} alt="" data-key="loyalty.rejectedImg2" />
          </Example>
        </div>
        <Button
          label="เริ่มอัปโหลด"
          onClick={() => holder.begin()}
          dataKey="loyalty.uploadDocumentInstructionPageKey"
        />
      </div>
    </Page>
  )
}

/**
 * The pictures come as children because their number differs: one for accepted documents, two for
 * rejected ones.
 */
interface ExampleProps {
  title: string
  points: string[]
  children: ComponentChildren
}

/**
 * Puts the title and each point through keepWords itself, so callers hand in plain text.
 */
function Example({ title, points, children }: ExampleProps) {
  return (
    <section class={css.example}>
      <div class={css.pictures}>{children}</div>
      <div>
        <h4>{keepWords(title)}</h4>
        <ul>
          {points.map((point) => (
            <li>{keepWords(point)}</li>
          ))}
        </ul>
      </div>
    </section>
  )
}
