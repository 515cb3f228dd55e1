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
  DOCUMENT_APPRAISAL: { title: 'titleAppraisal', link: 'textLinkAppraisal' },
  DOCUMENT_PERSONAL: { title: 'titlePersonal', link: 'textPersonalList' },
  DOCUMENT_INCOME: { title: 'titleIncome', link: 'textLinkIncome' },
}

export function VoskReviewAttachedDocumentPage(input: ReviewInput) {
  const holder = useStateHolder(VoskReviewAttachedDocumentHolder, input)
  return (
    <VoskPage
      title="ตรวจสอบเอกสาร"
      titleKey={`${key}.pageTitle`}
      back={{ key: `${key}.backButton`, run: () => input.done() }}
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
            <h2 data-key={`${key}.${keys[code].title}`}>{groupTitles[code]}</h2>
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
                  <li>{line}</li>
                ))}
              </ul>
            </div>
          ))}
        </section>
      ))}
    </VoskPage>
  )
}
