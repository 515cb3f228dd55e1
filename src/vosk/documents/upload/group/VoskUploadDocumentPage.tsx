import { useEffect, useRef } from 'preact/hooks'
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { Icon } from '../../../../ui/Icon'
import { icon } from '../../../../ui/pictures'
import { Heading } from '../../../parts/Heading'
import { picture } from '../../../parts/pictures'
import { VoskPage } from '../../../parts/VoskPage'
import { type Document, filesOf, type Group } from '../documents'
import { type UploadGroupInput, VoskUploadDocumentHolder } from './VoskUploadDocumentHolder'
import css from './VoskUploadDocumentPage.module.css'

const key = 'VOSKUploadDocPageKey'

const titles = {
  DOCUMENT_APPRAISAL: 'แนบเอกสารการซื้อบ้าน',
  DOCUMENT_PERSONAL: 'แนบเอกสารยืนยันตัวตน',
  DOCUMENT_INCOME: 'แนบเอกสารรับรองรายได้',
}

export function VoskUploadDocumentPage(input: UploadGroupInput) {
  const holder = useStateHolder(VoskUploadDocumentHolder, input)
  const refusals = holder.refusals.value
  const list = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const missing = list.current?.querySelector('[role="alert"]')
    missing?.scrollIntoView({ block: 'center', behavior: 'smooth' })
  }, [refusals])
  return (
    <VoskPage
      title={titles[input.groupCode]}
      keys={{ page: key }}
      back={{ run: () => input.done() }}
      chat="upload_document"
      grey
      footer={
        holder.wanted.value && (
          <Button label="ถัดไป" onClick={() => holder.next()} dataKey={`${key}.nextButton`} />
        )
      }
    >
      <div ref={list}>
        {holder.groups.map((group) => {
          const missing = refusals ? holder.missingOf(group) : []
          return holder.sectionsOf(group).map(({ title, owner, documents }) => (
            <section>
              {title && <Heading text={title} dataKey={`${key}.sectionTitle_${title}`} />}
              {owner && (
                <p class={css.owner} data-key={`${key}.sectionTitle_${title}`}>
                  {owner}
                </p>
              )}
              {documents.map((document) => (
                <DocumentRow
                  holder={holder}
                  group={group}
                  document={document}
                  missing={missing.includes(document)}
                />
              ))}
            </section>
          ))
        })}
      </div>
    </VoskPage>
  )
}

interface DocumentRowProps {
  holder: VoskUploadDocumentHolder
  group: Group
  document: Document
  missing: boolean
}

function DocumentRow({ holder, group, document, missing }: DocumentRowProps) {
  const { documentCode: code, documentName } = document
  return (
    <div class={css.document} data-key={`${key}.documentList_${code}`}>
      <div class={css.name}>
        <span data-key={`${key}.documentListLabel_${code}`}>{documentName}</span>
        <button
          type="button"
          aria-label={`แนบ${documentName ?? 'เอกสาร'}`}
          onClick={() => holder.add(document)}
          data-key={`${key}.documentListAddButton_${code}`}
        >
          <Icon src={picture('add_circle_outline')} />
        </button>
      </div>
      {missing && (
        <p class={css.missing} role="alert" data-key={`${key}.documentListErrorMessage_${code}`}>
          กรุณาแนบเอกสารนี้ก่อนกดถัดไป
        </p>
      )}
      {filesOf(group, document).map(({ documentId = '', fileName }) => (
        <div class={css.file} data-key={`${key}.uploadedDoc_${documentId}`}>
          <Icon
            src={icon('check')}
            size={16}
            dataKey={`${key}.uploadedDocCheckIcon_${documentId}`}
          />
          <span data-key={`${key}.uploadedDocLabel_${documentId}`}>{fileName}</span>
          <button
            type="button"
            aria-label={`ลบ ${fileName}`}
            onClick={() => holder.remove(documentId)}
            data-key={`${key}.uploadedDocDeleteButton_${documentId}`}
          >
            <Icon src={picture('delete_icon')} />
          </button>
        </div>
      ))}
    </div>
  )
}
