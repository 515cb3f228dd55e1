import { useRef, useState } from 'preact/hooks'
import { Icon } from '../../ui/Icon'
import { picture } from '../parts/pictures'
import css from './ChatInput.module.css'
import { cleanText } from './cleanText'

interface ChatInputProps {
  /** Read once: from then on the field owns its text. */
  draft: string
  enabled: boolean
  sending: boolean
  onChange(text: string): void
  /** Resolves with whether the text was taken. */
  onSend(text: string): Promise<boolean>
}

export function ChatInput({ draft, enabled, sending, onChange, onSend }: ChatInputProps) {
  const ref = useRef<HTMLTextAreaElement>(null)
  const [first] = useState(draft)
  const composing = useRef(false)
  const sent = useRef('')
  /** The text as it was last put in order. */
  const before = useRef(draft)

  /** Puts the text in order, unless the phone's keyboard is still at work on it. */
  const tidy = () => {
    const field = ref.current
    if (!field || composing.current) return
    const gone = field.value.startsWith(sent.current) ? sent.current.length : 0
    sent.current = ''
    const caret = Math.max(0, field.selectionEnd - gone)
    const [front, behind] = cleanText(field.value.slice(gone), caret, before.current)
    const text = front + behind
    before.current = text
    if (text !== field.value) {
      field.value = text
      field.setSelectionRange(front.length, front.length)
    }
    onChange(text)
  }

  const send = async () => {
    const field = ref.current
    if (!field) return
    if (composing.current) {
      // The keyboard hands over its word, and stays.
      field.blur()
      field.focus()
    }
    const { value } = field
    if (!(await onSend(value))) return
    sent.current = value
    tidy()
  }

  return (
    <footer class={css.bar}>
      <div class={css.box}>
        <textarea
          ref={ref}
          rows={1}
          class={css.text}
          placeholder="พิมพ์ข้อความ"
          aria-label="พิมพ์ข้อความ"
          autocapitalize="sentences"
          defaultValue={first}
          disabled={!enabled}
          onInput={tidy}
          onCompositionStart={() => {
            composing.current = true
          }}
          onCompositionEnd={() => {
            composing.current = false
            tidy()
          }}
        />
        <button
          type="button"
          class={css.send}
          aria-label="ส่ง"
          disabled={!enabled}
          aria-disabled={sending}
          // The keyboard stays where it is, which it wouldn't for a disabled button.
          onMouseDown={(event) => event.preventDefault()}
          onClick={send}
        >
          <Icon src={picture('send_live_chat')} />
        </button>
      </div>
    </footer>
  )
}
