/*
 * Leads the customer through the bank's advice and then applies again or cancels. `start` loads
 * the options, and `follow` opens the page for one advice and loads again when it closes, so that
 * the flags show what has been saved. `ready` reads those flags to decide whether applying is
 * allowed. `apply` submits directly when there is no co-borrower, and otherwise sends the
 * notification first. `invited` and `stale` carry what happened in one step over to the next.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { VoskSubmitResultPage, VoskWaitCoborrowerPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { goHome } from '../../goHome'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { waitsForOthers } from '../../parts/findStatus'
import { postPreautoAdviceLoanAcceptanceCancel } from '../../parts/operations'
import { findPeople } from '../../parts/people/findPeople'
import { AdviceHolder } from '../AdviceHolder'
import { VoskPreautoAdviceDecreaseAmountPage } from '../amount/VoskPreautoAdviceDecreaseAmountPage'
import { VoskPreautoAdviceOptionsIncreaseIncomePage } from '../income/VoskPreautoAdviceOptionsIncreaseIncomePage'
import { VoskPreautoAdviceAddCoborrowerPage } from '../people/VoskPreautoAdviceAddCoborrowerPage'
import {
  inquiryCoborrowerNotification,
  inquiryPreautoAdviceOptions,
  postPreautoAdviceLoanApplicationSubmission,
} from './operations'

type Options = DataOf<typeof inquiryPreautoAdviceOptions.data>
type Advice = NonNullable<Options['adviceInfo']>[number]

const popupKeys = dialogTextKeys('VOSKPreautoAdviceOption.errorDialog')

/** What can be done about each advice, by its code: where, and how the bank tells that it's done. */
const ways = {
  1: {
    flag: 'coBorrowerFlag',
    page: VoskPreautoAdviceAddCoborrowerPage,
    event: 'VOSK_9_2_1_1_pre_auto_advice_add_co',
  },
  2: { flag: 'addMoreIncomeFlag', page: VoskPreautoAdviceOptionsIncreaseIncomePage, event: '' },
  3: {
    flag: 'decreaseLoanAmountFlag',
    page: VoskPreautoAdviceDecreaseAmountPage,
    event: 'VOSK_9_2_3_pre_auto_advice_decs_limit',
  },
} as const

/**
 * The code comes as text, so "2" finds the entry 2. An unknown or missing code gives undefined
 * although the type doesn't show it, which is why callers test the result.
 */
const wayOf = ({ adviceCode }: Advice) => ways[Number(adviceCode) as keyof typeof ways]

/** The customer follows the bank's advice, and applies again. */
export class VoskPreAutoAdviceOptionHolder extends AdviceHolder {
  readonly options = signal<Options | undefined>(undefined)
  /** Who borrows too has been invited, and nobody waits for their answer. */
  private invited = false
  /** What the customer has followed since may have changed them. */
  private stale = false

  override async start() {
    this.report('VOSK_9_2_1_pre_auto_advice')
    // `load` gives nothing only when no options have ever arrived, and then the page has nothing
    // to show and closes.
    if (!(await this.load())) this.input.done()
  }

  /** What was loaded before stays when there is nothing newer. */
  private async load() {
    const reply = await this.ask(inquiryPreautoAdviceOptions, this.application)
    // A failed load leaves the old options on screen but marks them, so that `apply` loads again
    // before it submits anything.
    this.stale = !reply.ok
    if (reply.ok) this.options.value = reply.data
    else await this.fail(reply, popupKeys)
    return this.options.value
  }

  /** "M" must be followed, "O" may be. */
  advice(kind: 'M' | 'O') {
    return byOrder(this.options.value?.adviceInfo, ({ adviceCode }) => adviceCode).filter(
      ({ adviceFlag }) => adviceFlag === kind,
    )
  }

  heading(code: string) {
    return this.options.value?.labelList?.find(({ labelCode }) => labelCode === code)?.label
  }

  isSaved(advice: Advice) {
    const way = wayOf(advice)
    return way !== undefined && this.options.value?.[way.flag] === 'Y'
  }

  /**
   * All mandatory advice with a known code must be saved. With mandatory codes 1 and 3, a "Y" for
   * the co-borrower alone isn't enough, even if more income was saved too. Mandatory advice with
   * an unknown code is left out, since no page could ever complete it. When no mandatory advice
   * remains, one saved way of any kind is enough.
   */
  get ready() {
    const needed = this.advice('M').filter(wayOf)
    if (needed.length) return needed.every((advice) => this.isSaved(advice))
    return Object.values(ways).some(({ flag }) => this.options.value?.[flag] === 'Y')
  }

  async follow(advice: Advice) {
    const way = wayOf(advice)
    if (!way) return
    if (way.event) this.report(way.event)
    // The next page can change who borrows, so an earlier invitation no longer counts and `apply`
    // must notify again.
    if (way.flag === 'coBorrowerFlag') this.invited = false
    await this.heard(this.journey.navigator.push(way.page, {}))
    // Loads however the page was closed, because the flags from the bank, not the page's result,
    // tell what is saved.
    await this.load()
  }

  async apply() {
    // This press only refreshes the options. The customer has to press again to submit, by then
    // with the new flags on screen.
    if (this.stale) return this.load()
    this.report('VOSK_9_2_4_pre_auto_advice_next')
    if (this.options.value?.coBorrowerFlag !== 'Y') return this.submit('N')
    if (this.invited) return this.submit('Y')
    const { journey } = this
    const { productType, applicationId } = journey.application
    const args = { productType, applicationId }
    const outcome = await this.send(inquiryCoborrowerNotification, args, async (refused) => {
      const waits = await waitsForOthers(journey)
      // Only a clear "nobody waits" together with a refusal goes on to look at the people. Any
      // other answer is handed back as it is.
      if (waits !== false || !refused) return waits
      // Nobody waits for who has no account: there only the refusal tells that they are invited already.
      const people = await findPeople(journey)
      // The result has the same shape as the query's own reply, so the check of `type` below works
      // for both.
      return people?.every(({ type }) => type === 'NTB') && { applicationId, type: 'NTB' }
    })
    if (outcome.is !== 'done') return tellMiss(journey, outcome, popupKeys)
    // Kept for later presses: if the submission then fails, the next `apply` goes straight to
    // `submit` without a second notification.
    this.invited = outcome.data?.type === 'NTB'
    if (this.invited) return this.submit('Y')
    void journey.navigator.reset(VoskWaitCoborrowerPage, {})
  }

  /**
   * The flag isn't sent to the bank. It only tells the result page whether somebody borrows too.
   */
  private async submit(coborrowerFlag: 'Y' | 'N') {
    const { leadsAppId } = this.application
    const outcome = await this.send(postPreautoAdviceLoanApplicationSubmission, { leadsAppId })
    if (outcome.is !== 'done') {
      await this.heard(tellMiss(this.journey, outcome, popupKeys))
      // Only a refusal closes the page. After any other miss it stays open, and `apply` can be
      // pressed again.
      if (outcome.refused) this.input.done()
      return
    }
    // No way leads back to a button that could submit again.
    void this.journey.navigator.reset(VoskSubmitResultPage, {
      coborrowerFlag,
      submitAdviceFlag: 'Y',
    })
  }

  async cancel() {
    this.report('VOSK_9_3_pre_auto_result_page_cancel')
    const answer = await this.askCustomer({
      title: 'คุณต้องการยกเลิกคำขอสินเชื่อนี้',
      description: 'ธนาคารจะลบข้อมูลที่คุณให้ไว้เพื่อสมัครสินเชื่อนี้ออกจากระบบ',
      primary: { label: 'ปิด' },
      secondary: { label: 'ยกเลิกคำขอสินเชื่อ' },
      even: true,
    })
    // Only the second button cancels the application; any other answer keeps it.
    if (answer !== 'secondary') return
    const { leadsAppId } = this.application
    const outcome = await this.send(postPreautoAdviceLoanAcceptanceCancel, { leadsAppId })
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    goHome(this.journey)
  }
}
