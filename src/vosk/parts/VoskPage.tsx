import type { ComponentProps } from 'preact'
import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { Page } from '../../ui/Page'
import type { VoskJourney } from '../VoskJourney'
import { ChatButton } from './ChatButton'
import { Steps } from './Steps'

/** How the keys of a page's own parts end, where it has no other ones. */
const usualKeys = {
  frame: 'appBar',
  title: 'pageTitle',
  back: 'backButton',
  chat: 'liveChatButton',
  steps: 'progressBar',
}

interface VoskPageProps extends ComponentProps<typeof Page> {
  /** `page` is what the keys begin with. */
  keys?: { page: string } & Partial<typeof usualKeys>
  /** How the chat calls the page. Without a name it can't be opened from here. */
  chat?: string
  /** How far the application is, counted from 0. */
  step?: 0 | 1 | 2 | 3
}

/** The frame of the home loan's pages. */
export function VoskPage({ keys, chat, step, ...page }: VoskPageProps) {
  const journey = useContext(JourneyContext) as VoskJourney
  const key = (part: keyof typeof usualKeys) =>
    keys && `${keys.page}.${keys[part] ?? usualKeys[part]}`
  return (
    <Page
      dataKey={key('frame')}
      headingKey={key('title')}
      {...page}
      back={page.back && { key: key('back'), ...page.back }}
      actions={
        page.actions ??
        (chat && journey.offersChat.value && <ChatButton screen={chat} dataKey={key('chat')} />)
      }
      steps={
        step !== undefined && (
          <Steps step={step} together={journey.isCoBorrower} dataKey={key('steps')} />
        )
      }
    />
  )
}
