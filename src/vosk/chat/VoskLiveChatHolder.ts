import { computed, effect, signal, untracked } from '@preact/signals'
import { PageHolder } from '../../journey/PageHolder'
import { entryOf } from '../../text/entryOf'
import { thaiDate } from '../../text/thaiDate'
import type { VoskJourney } from '../VoskJourney'
import { chatOf, type Outcome } from './Chat'
import {
  type Choice,
  type Conversation,
  isOver,
  isShown,
  isSilent,
  type Message,
  oldestFirst,
  type Template,
} from './conversations'
import { postLiveChatEventLog } from './operations'
import { questions, reportOf, subjectOf, trackedAnswers } from './reports'

/** Whom the host writes a customer's messages to. */
const bank = 'ZeruD'
const survey = 'satisfaction-survey'
const closedQuestions = [
  survey,
  'leave-message-agent-left',
  'leave-message-wait-in-queue',
  'leave-message-warning',
]
const openQuestions = ['live-agent-text', 'enable-text-input']
/** So many more messages are drawn when the customer looks further back. */
const step = 20

export interface Entry {
  key: string
  message: Message
  mine: boolean
  /** Whether the host still has it on the way. */
  pending: boolean
  /** Stands above the first message of a day. */
  day: string | undefined
}

/** A customer writes with the bank, and chooses among the answers that it offers. */
export class VoskLiveChatHolder extends PageHolder<VoskJourney, { screen: string; done(): void }> {
  readonly chat = chatOf(this.journey)
  /** What the customer says is on its way. */
  readonly sending = signal(false)
  private readonly depth = signal(step)
  /** The question that was answered, until the conversation goes on. */
  private readonly answered = signal('')
  /** The conversation after which another was begun, until it comes. */
  private readonly begunAfter = signal<string | undefined>(undefined)
  private followed?: string
  private stopFollowing?: () => void

  /** Nothing is known yet. */
  get loading() {
    return this.chat.conversations.value === undefined
  }

  /** The conversation that goes on. */
  readonly open = computed(() => {
    const current = this.chat.current.value
    return current && !isOver(current) ? current : undefined
  })

  get canBegin() {
    if (this.loading || this.open.value) return false
    const { id } = this.chat.current.value ?? {}
    // The host may list none at all until somebody has written in the new one.
    return this.begunAfter.value === undefined || (id !== undefined && id !== this.begunAfter.value)
  }

  /** The conversation has begun, and the bank hasn't written yet. */
  get awaitsBank() {
    const { value: open } = this.open
    return open ? !open.messages.some(isShown) : !this.loading && !this.canBegin
  }

  get canWrite() {
    const newest = this.open.value?.messages.findLast(isShown)
    if (!newest) return false
    const { id = '', subTemplateId = '' } = newest.template ?? {}
    if (closedQuestions.includes(subTemplateId)) return false
    return openQuestions.includes(id) || this.open.value?.chatWithAgentFlag === 'Y'
  }

  /** The bank's question that waits for an answer. Times count seconds: what it adds in the same one changes nothing. */
  get question() {
    const asked = this.questions.at(-1)
    const last = this.open.value?.messages.at(-1)
    const isNew = asked?.timestamp === last?.timestamp && last?.to !== bank
    return isNew && this.answered.value !== this.place ? asked?.template : undefined
  }

  private get questions() {
    const messages = this.open.value?.messages ?? []
    return messages.filter(({ template }) => Object.hasOwn(questions, template?.id ?? ''))
  }

  private get place() {
    return `${this.open.value?.id} ${this.questions.length}`
  }

  private readonly all = computed(() => {
    const current = this.chat.current.value
    const earlier = this.chat.earlier.value.filter(({ id }) => id !== current?.id)
    const conversations = [...oldestFirst(earlier), ...(current ? [current] : [])]
    const entries: Entry[] = []
    let before = ''
    for (const { id, messages } of conversations) {
      for (const [place, message] of messages.entries()) {
        if (!isShown(message)) continue
        const date = (message.timestamp ?? '').slice(0, 10)
        entries.push({
          key: `${id} ${place}`,
          message,
          mine: message.to === bank,
          pending: id === this.open.value?.id && message.complete === 'N',
          day: date === before ? undefined : thaiDate(date, 'E d MMM yyyy'),
        })
        before = date
      }
    }
    return entries
  })

  /** The newest messages, and as many before them as the customer has looked for. */
  readonly entries = computed(() => this.all.value.slice(-this.depth.value))

  lookBack() {
    if (this.depth.value < this.all.value.length) this.depth.value += step
  }

  override async start() {
    const listening = this.chat.listen()
    this.stopFollowing = effect(() => {
      const { current, lost } = this.chat
      const conversation = current.value
      if (lost.value) untracked(() => void this.giveUp())
      else if (!this.loading) untracked(() => this.follow(conversation))
    })
    if (!(await this.heard(listening))) await this.giveUp()
  }

  override end() {
    super.end()
    this.stopFollowing?.()
  }

  private follow(conversation: Conversation | undefined) {
    const { chat } = this
    if (!this.open.value) chat.keepDraft('')
    if (!conversation) return
    if (this.followed !== conversation.id) {
      this.followed = conversation.id
      void chat.findEarlier(conversation)
    }
    void chat.markRead(conversation)
    if (this.open.value && isSilent(conversation)) void this.endSilent(conversation)
  }

  private async endSilent(conversation: Conversation) {
    if (!(await this.settle(this.chat.endSilent(conversation)))) await this.giveUp()
  }

  /** Opens a conversation; the bank writes first. */
  async begin() {
    if (this.sending.value) return
    const before = this.chat.current.value?.id ?? ''
    const done = await this.deliver(this.chat.begin(this.input.screen))
    if (done) this.begunAfter.value = before
    else void this.giveUp()
    await this.report({ event: '683', action: '1', done })
  }

  /** Resolves with whether the host has taken the text. */
  async write(text: string) {
    const conversation = this.open.value
    if (!conversation || !this.canWrite || this.sending.value || !text.trim()) return false
    const done = await this.deliver(this.chat.say(conversation, text))
    if (!done) this.tellUnsent()
    return done
  }

  /** Answers the bank's question with one of its choices. */
  async choose({ id = '', subTemplateId, agent }: Template, { label = '', text = '' }: Choice) {
    const conversation = this.open.value
    if (!conversation || this.sending.value || !this.question) return
    const { place } = this
    const tracked = entryOf(trackedAnswers, label)
    if (tracked) this.trackAnswer(tracked, conversation)
    const said = subTemplateId === survey ? `${label} คะแนน` : label
    const answer = { text, subTemplateId, templateId: id }
    const done = await this.deliver(this.chat.write(conversation, said, answer))
    if (done) this.answered.value = place
    else this.tellUnsent()
    const question = questions[id]
    if (!question || tracked || subTemplateId === survey) return
    const asker = id === 'item-selection-horizontal' ? agent?.displayName : undefined
    await this.report({ ...question, label, done, agent: asker })
  }

  private trackAnswer(event: string, conversation: Conversation) {
    const { product_type, issue_type } = subjectOf(conversation)
    // The product that the customer applies for comes by itself.
    const applies = this.journey.application.productType
    this.track(event, applies ? { issue_type } : { product_type, issue_type })
  }

  /** One thing at a time is on its way. */
  private async deliver(work: Promise<Outcome>) {
    this.sending.value = true
    // That the last try has failed doesn't count for this one.
    this.journey.overlay.toast.value = undefined
    const done = await this.settle(work)
    this.sending.value = false
    return done
  }

  /** Without a sign-in nothing goes on. */
  private async settle(work: Promise<Outcome>) {
    const outcome = await this.heard(work)
    if (outcome === 'signed out') void this.giveUp()
    return outcome === 'done'
  }

  private tellUnsent() {
    this.journey.overlay.showToast('ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง', true)
  }

  private async report(about: Omit<Parameters<typeof reportOf>[1], 'screen'>) {
    const report = reportOf(this.chat.current.value, { ...about, screen: this.input.screen })
    const reply = await this.heard(this.journey.api.call(postLiveChatEventLog, report))
    // A report that gets lost on its way undoes nothing of what the host has taken.
    if (!reply.ok && reply.refused) await this.giveUp()
  }

  private async giveUp() {
    await this.heard(this.journey.explain({ failed: 'connection' }))
    this.input.done()
  }
}
