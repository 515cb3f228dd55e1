import { entryOf } from '../text/entryOf'
import { readLink } from '../text/readLink'
import type { Page } from '../ui/Navigator'
import type { CorvaneJourney } from './CorvaneJourney'
import {
  CorvaneBillDetailsPage,
  CorvaneDocumentUploadEntryPage,
  CorvaneDrawdownDetailsPage,
  CorvaneIntroductionPage,
  CorvaneLandingPage,
  CorvaneLimitOfferPage,
  CorvaneMyCoinsPage,
  CorvanePdfViewerPage,
  CorvaneSubmissionStatusPage,
  CorvaneTessavoIntroPage,
  CorvaneTessavoLandingPublicIdpPage,
  CorvaneTessavoRequestStatusPage,
} from './doors'
import { payBill } from './payBill'
import { defaultProduct } from './products'

interface Link {
  /** A value of the link's query; nothing when the link doesn't name it. */
  value(name: string): string | undefined
  /** The product that the link is about. */
  prodPackageId: string
  /** Puts a page in the place of the one that is shown. */
  open<Props extends object>(page: Page<Props>, input: Omit<Props, 'done'>): void
  journey: CorvaneJourney
}

const landing = ({ open, value }: Link) =>
  open(CorvaneLandingPage, {
    prodPackageId: value('prodPackageId') || undefined,
    entryAction: value('entryAction'),
    entryProduct: value('entryProduct'),
    ...service(value),
    amount: value('amount'),
    loanAccNo: value('loanAccNo'),
    scanToken: value('scanToken'),
  })

const service = (value: Link['value']) => ({
  serviceNumber: value('serviceNumber'),
  serviceNumberType: value('serviceNumberType'),
  ref1: value('ref1'),
  ref2: value('ref2'),
  ref3: value('ref3'),
})

/** Where the host's links lead, by their host and path. */
export const corvaneLinks: Record<string, (link: Link) => unknown> = {
  'landing/landing': landing,
  'landing/pdfviewer': ({ open, value }) =>
    open(CorvanePdfViewerPage, {
      title: value('title') ?? '',
      url: value('url') ?? '',
      fullUrl: value('fullUrl') ?? '',
      isDownloadable: value('isDownloadable')?.toLowerCase() === 'true',
    }),
  'loanregistration/introduction': ({ open, value }) =>
    open(CorvaneIntroductionPage, {
      productGroup: value('productGroup') ?? '',
      refId: value('refId'),
      ...service(value),
    }),
  'loanregistration/status': ({ open, value }) =>
    open(CorvaneSubmissionStatusPage, {
      deeplinkId: value('id'),
      flow: value('flow'),
      fromLink: true,
    }),
  'loanservice/billdetail': ({ open, value, prodPackageId }) =>
    open(CorvaneBillDetailsPage, {
      billNumber: value('billno') ?? '',
      prodPackageId,
    }),
  'loanservice/loanlimitoffer': ({ open, prodPackageId }) =>
    open(CorvaneLimitOfferPage, {
      prodPackageId,
      previousScreen: 'cvn_limit_offer_deeplink_notification',
    }),
  'loanservice/drawdowndetail': ({ open, value, prodPackageId }) =>
    open(CorvaneDrawdownDetailsPage, {
      drawdownId: value('drawdownId') ?? '',
      prodPackageId,
    }),
  'loanservice/loanrepayment': async ({ open, journey, prodPackageId }) => {
    await payBill(journey, prodPackageId, 'Notification')
    open(CorvaneLandingPage, { prodPackageId })
  },
  'loyalty/uploadDocumentLanding': (link) => {
    const { userId: customerId, profileName: customerName } = link.journey.session
    const productId = link.value('productId') || defaultProduct
    if (!customerId) return landing(link)
    link.open(CorvaneDocumentUploadEntryPage, {
      customerId,
      productId,
      customerName,
    })
  },
  'loyalty/tessavo_privateidp_landing': ({ open, value }) =>
    open(CorvaneTessavoIntroPage, { requestId: value('id'), entryPoint: value('source') ?? '' }),
  'loyalty/tessavo_publicidp_landing': ({ open, value }) =>
    open(CorvaneTessavoLandingPublicIdpPage, {
      flow: value('flow'),
      productId: value('productId'),
      requestId: value('requestId'),
    }),
  'loyalty/tessavo_request_status': ({ open, value }) =>
    open(CorvaneTessavoRequestStatusPage, {
      source: value('source'),
      requestId: value('id') ?? '',
    }),
  'loyalty/coinsummary': ({ open }) => open(CorvaneMyCoinsPage, {}),
}

/** Opens the page that a link names. Whatever nobody knows leads to the landing. */
export function openLink(journey: CorvaneJourney, link: string) {
  const { host, path, query } = readLink(link)
  const value = (name: string) => query.get(name) ?? undefined
  if (query.size) {
    const source = value('source') ?? ''
    journey.preferences.write('entrypoint', source)
    journey.analytics.enter(source)
    journey.bill = { source, amount: value('amount') ?? '' }
  }
  const prodPackageId = value('prodPackageId') ?? defaultProduct
  const complete = prodPackageId || host !== 'loanservice'
  const route = (complete && entryOf(corvaneLinks, host + path)) || landing
  void route({
    value,
    prodPackageId,
    open: (page, input) => void journey.navigator.replace(page, input),
    journey,
  })
}
