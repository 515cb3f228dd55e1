import type { ComponentProps } from 'preact'
import { useContext } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { Page } from '../../ui/Page'
import type { VoskJourney } from '../VoskJourney'
import { ChatButton } from './ChatButton'
import { Steps } from './Steps'

interface VoskPageProps extends ComponentProps<typeof Page> {
  /** How the chat calls the page. Without a name it can't be opened from here. */
  chat?: string
  /** How far the application is, counted from 0. */
  step?: 0 | 1 | 2 | 3
}

/** The frame of the home loan's pages. */
export function VoskPage({ chat, step, ...page }: VoskPageProps) {
  const journey = useContext(JourneyContext) as VoskJourney
  return (
    <Page
      {...page}
      actions={page.actions ?? (chat && journey.offersChat.value && <ChatButton screen={chat} />)}
      steps={step !== undefined && <Steps step={step} together={journey.isCoBorrower} />}
    />
  )
}
