import { useContext } from 'preact/hooks'
import { NavigatorContext } from '../../ui/NavigatorContext'
import { VoskLiveChatPage } from '../doors'
import css from './ChatButton.module.css'

interface ChatButtonProps {
  /** The chat's name for the page that the customer comes from. */
  screen: string
}

function useChat(screen: string) {
  const navigator = useContext(NavigatorContext)
  return () => void navigator?.push(VoskLiveChatPage, { screen })
}

/** Opens the chat with the bank, from a page's bar. */
export function ChatButton({ screen }: ChatButtonProps) {
  return <button type="button" class={css.button} aria-label="สอบถาม" onClick={useChat(screen)} />
}

/** The same where a page has no bar. */
export function ChatPill({ screen }: ChatButtonProps) {
  return (
    <button type="button" class={css.pill} onClick={useChat(screen)}>
      สอบถาม
    </button>
  )
}
