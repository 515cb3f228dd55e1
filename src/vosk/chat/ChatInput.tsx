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

  /** Puts the text in order, unless the phone's keyboard is still at work on it. */
  const tidy = () => {
    const field = ref.current
    if (!field || composing.current) return
    const rest = field.value.startsWith(sent.current)
      ? field.value.slice(sent.current.length)
      : field.value
    sent.current = ''
    const text = cleanText(rest)
    if (text !== field.value) {
      const behind = field.value.length - field.selectionEnd
      const caret = cleanText(rest.slice(0, Math.max(0, rest.length - behind))).length
      field.value = text
      field.setSelectionRange(caret, caret)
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
          disabled={!enabled || sending}
          // The keyboard stays where it is.
          onMouseDown={(event) => event.preventDefault()}
          onClick={send}
        >
          <Icon src={picture('send_live_chat')} />
        </button>
      </div>
    </footer>
  )
}
