import { entryOf } from '../../../text/entryOf'
import { readLink } from '../../../text/readLink'
import type { Navigator } from '../../../ui/Navigator'
import { askForUpdate } from '../../askForUpdate'
import {
  VoskChangeCoborrowerDeclinePage,
  VoskCoborrowerAcceptancePage,
  VoskLandingPage,
  VoskLoanAcceptancePage,
  VoskLoanStatusTrackingDetailPage,
  VoskLoanStatusTrackingPage,
  VoskLoanStatusTrackingQrPage,
  VoskProductIntroductionPage,
  VoskTermsPage,
  VoskUploadDocumentListPage,
} from '../../doors'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryFeatureList } from '../landing/operations'
import { inquiryVOSKContentPage } from '../terms/operations'
import { inquiryDeeplinkValidate } from './operations'

type Target = (navigator: Navigator) => unknown

const introduction: Target = (navigator) => navigator.reset(VoskProductIntroductionPage, {})
const tracking: Target = (navigator) =>
  navigator.reset(VoskLoanStatusTrackingPage, { from: 'DEEPLINK' })

/** Where links lead once the bank allows it, by their host and path. All others lead to the landing. */
export const voskLinks: Record<string, Target> = {
  'lending/product/NEW_HOME': introduction,
  'lending/product/VLEQ': introduction,
  'loantracking/landing': tracking,
  'loantracking/preautodetail': (navigator) =>
    navigator.reset(VoskLoanStatusTrackingDetailPage, {}),
  'loantracking/qrappraisal': (navigator) => navigator.reset(VoskLoanStatusTrackingQrPage, {}),
  'loantracking/followup': (navigator) => navigator.reset(VoskUploadDocumentListPage, {}),
  'loanacceptance/approvalresult': (navigator) => navigator.reset(VoskLoanAcceptancePage, {}),
  'coborrower/rejected': (navigator) => navigator.reset(VoskChangeCoborrowerDeclinePage, {}),
}

/** Opens the page that a link names, once the bank allows it. */
export async function openLink(journey: VoskJourney, link: string) {
  const { host, path, query } = readLink(link)
  const place = host + path
  // An empty number is like none.
  const leadsAppId = query.get('leadsappId') || undefined
  journey.enterBy(query.get('entryPoint'))
  // A link that can't be read leads where most come in.
  if (place === 'vosktc' || (link && !place)) return passTerms(journey)
  if (place === 'coborrower/acceptance') {
    journey.add({ leadsAppId })
    return passTerms(journey, (navigator) =>
      navigator.reset(VoskCoborrowerAcceptancePage, { fromLink: true }),
    )
  }
  const [, productType] = /^lending\/product\/(NEW_HOME|VLEQ)$/.exec(place) ?? []
  const question = productType
    ? { deeplinkURL: 'wkrvosk://lending/product', productType }
    : { deeplinkURL: link.replace(/\?.*/s, ''), leadsAppId }
  const reply = await hear(journey, journey.api.call(inquiryDeeplinkValidate, question))
  if (reply.ok && reply.data) {
    journey.begin({ ...reply.data.tiles, ...question })
    if (journey.hostVersion < (reply.data.voskCurrentMinVersion ?? 0)) return askForUpdate(journey)
    return passTerms(journey, entryOf(voskLinks, place))
  }
  await journey.explain(reply.ok ? {} : reply, dialogTextKeys('entry.errorDialog'))
  if (reply.ok || reply.refused?.code !== 1042) return journey.close()
  // The customer has applied before, maybe for another product, and may see how far it is.
  if (reply.data) journey.begin(reply.data.tiles ?? {})
  return passTerms(journey, tracking, true)
}

/** Everybody passes the terms, and accepts each version once. Without a page of their own they come to the landing. */
async function passTerms(journey: VoskJourney, target?: Target, redirected = false) {
  const { api, navigator } = journey
  const asked = api.call(inquiryVOSKContentPage, {
    checklatestVersion: true,
    contentType: ['VoskCommonConfiguration'],
  })
  // Most have accepted the terms, and wait for both answers at once.
  const landing = target ? undefined : api.call(inquiryFeatureList, {})
  const terms = await hear(journey, asked)
  if (!terms.ok) {
    await journey.explain(terms, dialogTextKeys('termAndCon.errorDialog'))
    return journey.close()
  }
  const due = terms.data.displayFlag === 'YES'
  journey.offersChat.value = terms.data.liveChatToggleFlag === 'Y'
  const note = (event: string) =>
    journey.analytics.track(`VOSK_landing_page_${event}`, '', journey.entryParameters)
  if (redirected) note('status_tracking')
  else if (target) note(due ? 't_and_c' : 'apply_loan')
  const open = (asked?: typeof landing) =>
    void (target ? target(navigator) : navigator.reset(VoskLandingPage, { asked }))
  // While somebody reads the terms, the answer grows old.
  if (due) void navigator.reset(VoskTermsPage, { due: terms.data, next: () => open() })
  else open(landing)
}

/** Waits for the bank; the customer may leave meanwhile. After a new hand-off the caller never goes on. */
async function hear<T>(journey: VoskJourney, answer: Promise<T>) {
  const value = await answer.finally(journey.overlay.cover(true))
  return journey.ended ? new Promise<never>(() => undefined) : value
}
