import { QmtPrivateIdpLandingPage } from './privateIdpLanding/QmtPrivateIdpLandingPage'
import type { QmtJourney } from './QmtJourney'

/** Opens the page that a link names, in the place of the one that is shown. */
export function openDeepLink({ navigator, analytics }: QmtJourney, link: string) {
  const { path, query } = parseDeepLink(link)
  if (query.size) analytics.enter(query.get('source') ?? '')
  const value = (name: string) => query.get(name) ?? ''
  switch (path) {
    default:
      void navigator.replace(QmtPrivateIdpLandingPage, {
        requestId: value('id'),
        source: value('source'),
        channelId: value('channelId'),
        chProdId: value('chProdId'),
      })
  }
}

/** Browsers disagree about addresses of unknown schemes. The host adds "?inApp=1", also to a link that has a query. */
export function parseDeepLink(link: string) {
  const [, path = '', parameters = ''] = /^\w+:\/\/[^/?#]*([^?#]*)([^#]*)/.exec(link) ?? []
  const query = new URLSearchParams(parameters.replaceAll('?', '&'))
  query.delete('inApp')
  return { path, query }
}
