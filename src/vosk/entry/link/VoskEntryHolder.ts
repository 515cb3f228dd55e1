/*
 * Turns the link that opened the home loan into a first page, with up to two questions to the
 * bank: whether the link is allowed, and whether terms are due. start sorts the links and validate
 * asks about those that need it; both lead to passTerms, which opens the target, the terms with
 * the target behind them, or the landing. What the link says about the application has to be in
 * the journey before passTerms, as the targets don't get it as input. A failed question shows its
 * words first and then ends through done, except for a customer who has applied before.
 */
import { PageHolder } from '../../../journey/PageHolder'
import { entryOf } from '../../../text/entryOf'
import { readLink } from '../../../text/readLink'
import type { Navigator } from '../../../ui/Navigator'
import { askForUpdate } from '../../askForUpdate'
import {
  VoskChangeCoborrowerDeclinePage,
  VoskCoborrowerAcceptancePage,
  VoskLoanAcceptancePage,
  VoskLoanStatusTrackingDetailPage,
  VoskLoanStatusTrackingPage,
  VoskLoanStatusTrackingQrPage,
  VoskProductIntroductionPage,
  VoskTermsPage,
  VoskUploadDocumentListPage,
} from '../../doors'
import { goHome } from '../../goHome'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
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

/** Finds out where the link leads that opened the home loan, before there is a page. */
export class VoskEntryHolder extends PageHolder<VoskJourney, { link: string; done(): void }> {
  /**
   * The base class has set input before these fields are filled, and place reads link, so the two
   * have to stay in this order.
   */
  private readonly link = readLink(this.input.link)
  private readonly place = this.link.host + this.link.path

  override start() {
    const { journey, link, place } = this
    // The name counts by its case: a link with leadsAppId instead of leadsappId is read as having
    // no number.
    const leadsAppId = link.query.get('leadsappId') ?? undefined
    journey.enterBy(link.query.get('entryPoint'))
    // A link that can't be read leads where most come in.
    if (place === 'vosktc' || (this.input.link && !place)) return this.passTerms()
    // This link isn't validated, so no begin follows that could take the number, and it is added
    // here.
    if (place === 'coborrower/acceptance') {
      journey.add({ leadsAppId })
      return this.passTerms((navigator) =>
        navigator.reset(VoskCoborrowerAcceptancePage, { fromLink: true }),
      )
    }
    // Without a match, exec gives null and the empty list leaves productType undefined. So
    // lending/product/VLEQ is asked about by its product, while lending/product/new_home differs
    // in case and is asked about as a link without its query.
    const [, productType] = /^lending\/product\/(NEW_HOME|VLEQ)$/.exec(place) ?? []
    return productType
      ? this.validate({ deeplinkURL: 'wkrvosk://lending/product', productType })
      : this.validate({ deeplinkURL: this.input.link.replace(/\?.*/s, ''), leadsAppId })
  }

  private async validate(
    question: { deeplinkURL: string } & Partial<Record<'productType' | 'leadsAppId', string>>,
  ) {
    const { journey } = this
    const reply = await this.ask(inquiryDeeplinkValidate, question)
    if (reply.ok && reply.data) {
      // The question is spread last, so the link wins over the tiles: tiles with VLEQ behind a
      // link to NEW_HOME begin an application for NEW_HOME.
      journey.begin({ ...reply.data.tiles, ...question })
      if (journey.hostVersion < (reply.data.voskCurrentMinVersion ?? 0)) {
        return askForUpdate(journey)
      }
      return this.passTerms(entryOf(voskLinks, this.place))
    }
    // A reply that is ok but has no data holds no refusal to show, so fail gets an empty object.
    await this.fail(reply.ok ? {} : reply, dialogTextKeys('entry.errorDialog'))
    // Being offline brings no refusal either, so its code is undefined and the page ends here too.
    if (reply.ok || reply.refused?.code !== 1042) return this.input.done()
    // The customer has applied before, maybe for another product, and may see how far it is.
    journey.begin(reply.data?.tiles ?? {})
    return this.passTerms(tracking, true)
  }

  /** Everybody passes the terms, and accepts each version once. Without a page of their own they come to the landing. */
  private async passTerms(target?: Target, redirected = false) {
    const { journey, input } = this
    const terms = await this.ask(inquiryVOSKContentPage, {
      checklatestVersion: true,
      contentType: ['VoskCommonConfiguration'],
    })
    if (!terms.ok) {
      await this.fail(terms, dialogTextKeys('termAndCon.errorDialog'))
      return input.done()
    }
    const due = terms.data.displayFlag === 'YES'
    // A function, since it runs either at once or when the terms page calls next.
    const goOn = () => void (target ? target(journey.navigator) : goHome(journey))
    journey.offersChat.value = terms.data.liveChatToggleFlag === 'Y'
    // This case comes first because a redirected customer has a target too. Without a target
    // nothing is noted.
    if (redirected) this.note('status_tracking')
    else if (target) this.note(due ? 't_and_c' : 'apply_loan')
    if (due) void journey.navigator.reset(VoskTermsPage, { due: terms.data, next: goOn })
    else goOn()
  }

  private note(event: string) {
    this.track(`VOSK_landing_page_${event}`, this.journey.entryParameters)
  }
}
