import { useContext, useEffect } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { VoskLiveChatPage } from '../doors'
import type { VoskJourney } from '../VoskJourney'
import css from './ChatButton.module.css'

interface ChatButtonProps {
  /** The chat's name for the page that the customer comes from. */
  screen: string
}

function useChat(screen: string) {
  const journey = useContext(JourneyContext) as VoskJourney
  useEffect(() => {
    void beginChat(journey)
  }, [journey])
  const news = journey.chat.value?.hasNews(screen === 'landing_page')
  return {
    onClick: async () => {
      await journey.navigator.push(VoskLiveChatPage, { screen })
      // The host may have stopped telling meanwhile.
      void beginChat(journey)
    },
    'aria-label': news ? 'สอบถาม มีข้อความใหม่' : 'สอบถาม',
    'data-news': news,
  }
}

/** The page is there first; what the bank has written meanwhile comes after it. */
async function beginChat(journey: VoskJourney) {
  await new Promise((resolve) => requestIdleCallback(resolve))
  try {
    const { chatOf } = await import('../chat/Chat')
    if (!journey.ended) chatOf(journey)
  } catch (error) {
    journey.log.error('The chat could not be loaded.', String(error))
  }
}

/** Opens the chat with the bank, from a page's bar. */
export function ChatButton({ screen, dataKey }: ChatButtonProps & { dataKey?: string }) {
  return <button type="button" class={css.button} {...useChat(screen)} data-key={dataKey} />
}

/** The same where a page has no bar. */
export function ChatPill({ screen }: ChatButtonProps) {
  return (
    <button type="button" class={css.pill} {...useChat(screen)}>
      สอบถาม
    </button>
  )
}
