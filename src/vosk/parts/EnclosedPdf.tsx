import { useContext, useState } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { DocumentView } from '../../ui/document/DocumentView'
import css from './EnclosedPdf.module.css'
import { picture } from './pictures'

interface EnclosedPdfProps {
  label: string
  /** Nothing when there's none to read. */
  pdf: Uint8Array<ArrayBuffer> | undefined
  /** Runs when it turns out to be none. */
  onFail?(): void
  /** Of the document, or of what stands in its place. */
  keys: { document?: string } & Record<'empty' | 'picture' | 'title' | 'description', string>
}

/** A document that came inside a reply, or that there's none. */
export function EnclosedPdf({ label, pdf, onFail, keys }: EnclosedPdfProps) {
  const journey = useContext(JourneyContext)
  const [unreadable, giveUp] = useState(false)
  if (!pdf || unreadable) {
    return (
      <div class={css.empty} role="status" data-key={keys.empty}>
        <img src={picture('empty_state')} width={60} height={55} alt="" data-key={keys.picture} />
        <b data-key={keys.title}>ไม่สามารถแสดงข้อมูลได้ในขณะนี้</b>
        <p data-key={keys.description}>กรุณาเข้ามาอีกครั้งภายหลัง</p>
      </div>
    )
  }
  return (
    <DocumentView
      document={{ pdf }}
      label={label}
      dataKey={keys.document}
      onEnd={() => undefined}
      onLink={(link) => journey?.visit(link)}
      onFail={() => {
        giveUp(true)
        onFail?.()
      }}
    />
  )
}
