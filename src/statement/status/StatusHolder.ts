import { computed, signal } from '@preact/signals'
import { isLockedOut, type Reply } from '../../api/readReply'
import type { Journey, Unanswered } from '../../journey/Journey'
import { PageHolder } from '../../journey/PageHolder'
import { Poller } from '../../journey/Poller'
import type { Introduction } from '../introduction/introduction'
import { isOver, untold } from '../standing'
import { requestNewTessavo } from './requestNewTessavo'
import type { RequestResult } from './requestResult'

const tryAgain = {
  title: 'กรุณาขอรายการเดินบัญชีอีกครั้ง',
  description: 'เนื่องจากคำขอก่อนหน้านี้ไม่สำเร็จ',
}

/** Follows one request until its statements have come or won't come any more. */
export abstract class StatusHolder<
  J extends Journey,
  Input extends { requestId: string },
  Result extends RequestResult,
> extends PageHolder<J, Input> {
  readonly result = signal<Partial<Result>>({})
  /** Whether there is nothing to look at yet. */
  readonly covered = signal(true)
  /** Seconds that are left to pay the banks' fees. */
  readonly remaining = signal(0)
  readonly view = computed(() => {
    switch (this.result.value.requestStatus) {
      case 'IDP_AUTHEN_PASS':
        return this.remaining.value > 0 ? 'waiting' : 'checking'
      case 'STATEMENT_SUCCESS':
        return 'delivered'
      case 'STATEMENT_TIMEOUT':
      case 'STATEMENT_FAILED':
        return 'undelivered'
    }
  })

  protected readonly poller = new Poller<Reply<Result>>(this.journey.platform.state, {
    ask: () => this.load(),
    pace: (reply) => {
      if (reply.ok) return paceOf(reply.data)
      if (!isLost(reply)) return { pending: false }
      const pace = paceOf(this.result.value)
      // While there is something to look at, a lost answer is asked for again, however often the bank allows.
      return this.view.value ? { ...pace, limit: Number.POSITIVE_INFINITY } : pace
    },
    hear: (reply, last) => this.hear(reply, last),
  })
  /** The bank may not be asked again by itself. */
  protected readonly exhausted = signal(false)
  private renewed = false
  private clock?: ReturnType<typeof setInterval>

  protected abstract readonly popupKey: string
  protected abstract load(): Promise<Reply<Result>>
  /** Where the bank leads the customer now. */
  protected abstract findLanding(): Promise<Reply<Introduction>>
  /** Tells analytics what a result that has just come brings the customer. */
  protected abstract trackResult(result: Result): void
  /** The customer didn't prove who they are in time. */
  protected abstract endUnproved(): unknown
  /** The customer has read that their identity wasn't accepted. */
  protected abstract endRefused(): unknown
  /** Leads to the introduction of a new request. */
  abstract startOver(): unknown
  /** `refused` is what came beside a refusal. */
  abstract leave(refused?: Partial<Result>): unknown

  override start() {
    void this.poller.ask()
  }

  override end() {
    super.end()
    this.poller.stop()
    clearInterval(this.clock)
  }

  /** Asks the bank to put a new request in the place of this one. */
  async requestAgain() {
    // One that failed is closed already.
    if (this.result.value.requestStatus === 'STATEMENT_FAILED') return this.startOver()
    const { requestId } = this.input
    const outcome = await this.send(requestNewTessavo, { requestId }, () => {
      return isOver(() => this.findLanding())
    })
    if (outcome.is !== 'done') {
      await this.fail(outcome, this.popupKey)
      // The next press asks the bank before it sends anything.
      if (this.view.value === 'undelivered') return
    }
    this.startOver()
  }

  private async hear(reply: Reply<Result>, last: boolean) {
    const { requestStatus } = this.result.value
    const unproved = requestStatus === 'REQUESTED_PRIVATE'
    if (!reply.ok) {
      // A broken line takes nothing back, and what has come of a request stays whatever follows.
      if (isLost(reply) && requestStatus && !(unproved && last)) return
      if (['delivered', 'undelivered'].includes(this.view.value ?? '')) return
    }
    this.exhausted.value = last
    this.covered.value = false
    // What an earlier answer made the page say isn't true any more.
    this.journey.overlay.dismiss()
    if (!reply.ok) {
      if (unproved && last && !isLost(reply)) return this.endUnproved()
      return this.giveUp(reply)
    }

    const result = reply.data
    this.result.value = result
    this.countDown(result.requestExpiredInSec ?? 0)
    if (this.view.value === 'checking' && !this.renewed) {
      // The time to pay is over, and the bank may be asked as often again.
      this.renewed = true
      this.exhausted.value = false
      this.poller.renew()
      this.poller.begin(paceOf(result))
    }
    this.trackResult(result)
    switch (result.requestStatus) {
      case 'REQUESTED_PRIVATE':
        if (last) return this.endUnproved()
        this.covered.value = true
        return
      case 'IDP_AUTHEN_FAILED':
        await this.tellFailedProof()
        return this.endRefused()
    }
    if (this.view.value) return
    this.journey.log.reportUnknown('requestStatus')
    return this.giveUp()
  }

  /** Nothing can be told of the request. After a broken line the customer may have the bank asked again. */
  protected async giveUp(reply: Unanswered & { data?: Partial<Result> } = {}) {
    if (isLost(reply)) {
      const question = { ...untold(this.popupKey), secondary: { label: 'กลับ' } }
      if ((await this.askCustomer(question)) === 'primary') {
        this.covered.value = true
        this.poller.renew()
        return this.poller.ask()
      }
    } else await this.fail(reply, this.popupKey)
    return this.leave(reply.data)
  }

  protected tellFailedProof() {
    return this.tell(tryAgain, this.popupKey)
  }

  /** Counts towards a fixed moment, so that a phone that slept shows the right time. */
  private countDown(seconds: number) {
    const deadline = Date.now() + seconds * 1000
    const left = () => Math.max(0, Math.ceil((deadline - Date.now()) / 1000))
    this.remaining.value = seconds
    clearInterval(this.clock)
    if (this.view.value !== 'waiting') return
    this.clock = setInterval(() => {
      this.remaining.value = left()
      if (this.remaining.value) return
      clearInterval(this.clock)
      // Who is away is told at their return.
      if (this.journey.platform.state.value === 'resumed') void this.poller.ask()
    }, 1000)
  }
}

/** Whether the next turn may bring the answer. Who has to log in anew gets none. */
function isLost(reply: Unanswered) {
  return reply.failed !== undefined && !isLockedOut(reply)
}

function paceOf({ requestStatus = '', refreshRateInSec, refreshMaxLimit = 1 }: RequestResult) {
  const pending = ['REQUESTED_PRIVATE', 'IDP_AUTHEN_PASS'].includes(requestStatus)
  return { pending, rate: refreshRateInSec, limit: refreshMaxLimit }
}
