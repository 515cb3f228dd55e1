import css from './Notice.module.css'

interface NoticeProps {
  title: string
  text?: string
  onClose?(): void
}

/** What the customer reads when there is no journey to show. */
export function Notice({ title, text, onClose }: NoticeProps) {
  return (
    <main class={css.notice}>
      <h1>{title}</h1>
      {text && <p>{text}</p>}
      {onClose && (
        <button type="button" onClick={onClose}>
          ตกลง
        </button>
      )}
    </main>
  )
}
