import { readLink } from '../text/readLink'
import type { Navigator, Page } from '../ui/Navigator'
import { QmtPrivateIdpLandingPage, QmtPublicIdpLandingPage, QmtRequestStatusPage } from './doors'
import type { QmtJourney } from './QmtJourney'

/** Opens the page that a link names, in the place of the one that is shown. */
export function openDeepLink({ navigator, analytics }: QmtJourney, link: string) {
  const { query, open } = readDeepLink(link)
  if (query.size) analytics.enter(query.get('source') ?? '')
  open(navigator)
}

/** Follows a link of a reply: to a page of this journey, or out of it. */
export function followLink(journey: QmtJourney, link?: string) {
  if (link?.startsWith('dizavavuzi://tessavo-common')) openDeepLink(journey, link)
  else void journey.leave(link)
}

function readDeepLink(link: string) {
  const { path, query } = readLink(link)
  const value = (name: string) => query.get(name) ?? ''

  const target = <Props extends object>(page: Page<Props>, input: Omit<Props, 'done'>) => ({
    query,
    open: (navigator: Navigator) => void navigator.replace(page, input),
  })
  const [requestId, source] = [value('id'), value('source')]
  switch (path) {
    case '/tessavo_publicidp_landing':
      return target(QmtPublicIdpLandingPage, { requestId: value('Id') })
    case '/request_status':
      return target(QmtRequestStatusPage, { requestId, source, channelId: '' })
    default:
      return target(QmtPrivateIdpLandingPage, {
        requestId,
        source,
        channelId: value('channelId'),
        chProdId: value('chProdId'),
      })
  }
}
