import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { Heading } from '../../../parts/Heading'
import { VoskPage } from '../../../parts/VoskPage'
import { groupTitles, sectionsByPerson } from '../documents'
import { VoskUploadDocumentListHolder } from './VoskUploadDocumentListHolder'
import css from './VoskUploadDocumentListPage.module.css'

const key = 'VOSKUploadDocListPageKey'

/** How the page's keys begin, group by group. */
const names = {
  DOCUMENT_APPRAISAL: 'appraisalDoc',
  DOCUMENT_PERSONAL: 'personalDoc',
  DOCUMENT_INCOME: 'incomeDoc',
}

export function VoskUploadDocumentListPage(input: { done(): void }) {
  const holder = useStateHolder(VoskUploadDocumentListHolder, input)
  const { needed, isFollowUp, groups } = holder
  const heading = needed.value?.labelList?.find(
    ({ labelCode }) => labelCode === 'DOCUMENT_LIST_SECTION',
  )
  return (
    <VoskPage
      title="เอกสารที่ต้องส่ง"
      keys={{ page: key }}
      back={{ run: () => input.done() }}
      chat="upload_document_list"
      grey
      footer={
        needed.value && (
          <Button label="ถัดไป" onClick={() => holder.next()} dataKey={`${key}.nextButton`} />
        )
      }
    >
      {heading && <Heading text={heading.label} dataKey={`${key}.sectionTitle`} />}
      {groups.map((code) => {
        const name = `${key}.${names[code]}`
        const documents = holder.documentsOf(code)
        const personal = code === 'DOCUMENT_PERSONAL'
        const sections = personal
          ? sectionsByPerson(documents)
          : [{ title: '', owner: '', documents }]
        return (
          <section class={css.group}>
            <h3 data-key={personal ? `${key}.personalDocGroupHeader` : `${name}Header`}>
              {groupTitles[code]}
            </h3>
            {sections.map(({ title, owner, documents }, place) => (
              <>
                {title && !(isFollowUp && title === sections[place - 1]?.title) && (
                  <h4 data-key={`${name}Header`}>{title}</h4>
                )}
                {owner && <p data-key={`${name}Name`}>{owner}</p>}
                <ul class={isFollowUp ? css.reasons : css.names}>
                  {documents.map(({ documentName, documentReason, sortSequence, documentCode }) =>
                    isFollowUp ? (
                      <li>
                        <span data-key={`${name}Name_${sortSequence}_${documentCode}`}>
                          {keepWords(documentName)}
                        </span>
                        <span data-key={`${name}Reason_${sortSequence}_${documentCode}`}>
                          {keepWords(documentReason)}
                        </span>
                      </li>
                    ) : (
                      <li data-key={`${name}Detail_${sortSequence}`}>{documentName}</li>
                    ),
                  )}
                </ul>
              </>
            ))}
          </section>
        )
      })}
    </VoskPage>
  )
}
