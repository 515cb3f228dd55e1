import { entryOf } from '../text/entryOf'
import { readLink } from '../text/readLink'
import type { Page } from '../ui/Navigator'
import { QmtPrivateIdpLandingPage, QmtPublicIdpLandingPage, QmtRequestStatusPage } from './doors'
import type { QmtJourney } from './QmtJourney'

interface Link {
  /** A value of the link's query; empty when the link doesn't name it. */
  value(name: string): string
  /** Puts a page in the place of the one that is shown. */
  open<Props extends object>(page: Page<Props>, input: Omit<Props, 'done'>): void
}

const landing = ({ open, value }: Link) =>
  open(QmtPrivateIdpLandingPage, {
    requestId: value('id'),
    source: value('source'),
    channelId: value('channelId'),
    chProdId: value('chProdId'),
  })

/** Where the host's links lead, by their path. */
export const qmtLinks: Record<string, (link: Link) => void> = {
  '/tessavo_privateidp_landing': landing,
  '/request_status': ({ open, value }) =>
    open(QmtRequestStatusPage, {
      requestId: value('id'),
      source: value('source'),
      channelId: '',
    }),
  '/tessavo_publicidp_landing': ({ open, value }) =>
    open(QmtPublicIdpLandingPage, { requestId: value('Id') }),
}

/** Opens the page that a link names. Whatever nobody knows leads to the landing. */
export function openDeepLink({ navigator, analytics }: QmtJourney, link: string) {
  const { path, query } = readLink(link)
  const value = (name: string) => query.get(name) ?? ''
  if (query.size) analytics.enter(value('source'))
  const route = entryOf(qmtLinks, path) ?? landing
  route({ value, open: (page, input) => void navigator.replace(page, input) })
}

/** Follows a link of a reply: to a page of this journey, or out of it. */
export function followLink(journey: QmtJourney, link?: string) {
  if (link?.startsWith('dizavavuzi://tessavo-common')) openDeepLink(journey, link)
  else void journey.leave(link)
}
