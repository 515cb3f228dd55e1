import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { VoskPage } from '../../../parts/VoskPage'
import { groupTitles } from '../documents'
import {
  type ReviewInput,
  VoskReviewAttachedDocumentHolder,
} from './VoskReviewAttachedDocumentHolder'
import css from './VoskReviewAttachedDocumentPage.module.css'

const key = 'reviewAttachedDoc'

const keys = {
  DOCUMENT_APPRAISAL: { name: 'Appraisal', link: 'textLinkAppraisal' },
  DOCUMENT_PERSONAL: { name: 'Personal', link: 'textPersonalList' },
  DOCUMENT_INCOME: { name: 'Income', link: 'textLinkIncome' },
}

/** The page keys count the lines of a group through. */
const placeOf = (line: string, sections: { lines: string[] }[]) =>
  sections.flatMap(({ lines }) => lines).indexOf(line)

export function VoskReviewAttachedDocumentPage(input: ReviewInput) {
  const holder = useStateHolder(VoskReviewAttachedDocumentHolder, input)
  return (
    <VoskPage
      title="ตรวจสอบเอกสาร"
      keys={{ page: key }}
      back={{ run: () => input.done() }}
      chat="review_attached_document"
      grey
      footer={
        holder.wanted.value && (
          <Button
            label="ส่งเอกสาร"
            onClick={() => holder.submit()}
            dataKey={`${key}.sendButtonTitle`}
          />
        )
      }
    >
      {holder.groups.map(({ code, sections }) => (
        <section class={css.group}>
          <header>
            <h2 data-key={`${key}.title${keys[code].name}`}>{groupTitles[code]}</h2>
            <button
              type="button"
              onClick={() => holder.edit(code)}
              data-key={`${key}.${keys[code].link}`}
            >
              แนบเพิ่ม / แก้ไข
            </button>
          </header>
          {sections.map(({ title, owner, lines }, place) => (
            <div class={css.card} data-key={`${key}.documentsListType${place}`}>
              {title && <h3 data-key={`${key}.documentsListType_title_${place}`}>{title}</h3>}
              {owner && <p data-key={`${key}.documentsListType_sub_title_${place}`}>{owner}</p>}
              <ul data-key={`${key}.documentsListType_text_list_title_${place}`}>
                {lines.map((line) => (
                  <li data-key={`${key}.text${keys[code].name}List${placeOf(line, sections)}`}>
                    {line}
                  </li>
                ))}
                {!lines.length && <li>ไม่มีไฟล์แนบ</li>}
              </ul>
            </div>
          ))}
        </section>
      ))}
    </VoskPage>
  )
}
