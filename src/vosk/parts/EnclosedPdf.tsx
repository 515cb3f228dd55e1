import { useContext, useState } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { DocumentView } from '../../ui/document/DocumentView'
import { EmptyState } from './EmptyState'

interface EnclosedPdfProps {
  label: string
  /** Nothing when there's none to read. */
  pdf: Uint8Array<ArrayBuffer> | undefined
  /** Runs when it turns out to be none. */
  onFail?(): void
  keys: { document?: string; picture: string; title: string; description?: string }
}

/** A document that came inside a reply, or that there's none. */
export function EnclosedPdf({ label, pdf, onFail, keys }: EnclosedPdfProps) {
  const journey = useContext(JourneyContext)
  const [unreadable, giveUp] = useState(false)
  if (!pdf || unreadable) {
    return (
      <EmptyState title="ไม่สามารถแสดงข้อมูลได้ในขณะนี้" description="กรุณาเข้ามาอีกครั้งภายหลัง" keys={keys} />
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
