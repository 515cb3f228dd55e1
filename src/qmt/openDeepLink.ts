import { QmtPrivateIdpLandingPage } from './privateIdpLanding/QmtPrivateIdpLandingPage'
import { QmtPublicIdpLandingPage } from './publicIdpLanding/QmtPublicIdpLandingPage'
import type { QmtJourney } from './QmtJourney'
import { QmtRequestStatusPage } from './requestStatus/QmtRequestStatusPage'

/** Opens the page that a link names, in the place of the one that is shown. */
export function openDeepLink({ navigator, analytics }: QmtJourney, link: string) {
  const { path, query } = parseDeepLink(link)
  if (query.size) analytics.enter(query.get('source') ?? '')
  const value = (name: string) => query.get(name) ?? ''
  switch (path) {
    case '/tessavo_publicidp_landing':
      void navigator.replace(QmtPublicIdpLandingPage, { requestId: value('Id') })
      break
    case '/request_status':
      void navigator.replace(QmtRequestStatusPage, {
        requestId: value('id'),
        source: value('source'),
        channelId: '',
      })
      break
    default:
      void navigator.replace(QmtPrivateIdpLandingPage, {
        requestId: value('id'),
        source: value('source'),
        channelId: value('channelId'),
        chProdId: value('chProdId'),
      })
  }
}

/** Follows a link of a reply: to a page of this journey, or out of it. */
export function followLink(journey: QmtJourney, link?: string) {
  if (link?.startsWith('dizavavuzi://tessavo-common')) openDeepLink(journey, link)
  else void journey.leave(link)
}

/** Browsers disagree about addresses of unknown schemes. The host adds "?inApp=1", also to a link that has a query. */
function parseDeepLink(link: string) {
  const [, path = '', parameters = ''] = /^\w+:\/\/[^/?#]*([^?#]*)([^#]*)/.exec(link) ?? []
  const query = new URLSearchParams(parameters.replaceAll('?', '&'))
  query.delete('inApp')
  return { path, query }
}
