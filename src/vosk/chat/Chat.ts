import { computed, signal } from '@preact/signals'
import type { Arguments } from '../../platform/bridge'
import type { VoskJourney } from '../VoskJourney'
import { ChatLine } from './ChatLine'
import { ChatSignIn, draftItem } from './ChatSignIn'
import {
  type Conversation,
  findCurrent,
  isTimedOut,
  lastTime,
  month,
  readConversations,
  timeOut,
} from './conversations'
import { readTime, writeTime } from './localTime'

/** What became of something that the host was asked to do. */
export type Outcome = 'done' | 'refused' | 'signed out'

/** What a message says besides its words when it answers a question. */
type Answered = Partial<Record<'text' | 'subTemplateId' | 'templateId' | 'to', string>>

/** The customer's conversations with the bank, which the host keeps. All pages of the journey share them. */
export class Chat {
  /** Nothing until the host has told. */
  readonly conversations = signal<Conversation[] | undefined>(undefined)
  readonly current = computed(() => findCurrent(this.conversations.value ?? []))
  readonly earlier = signal<Conversation[]>([])
  /** The host has stopped telling. */
  readonly lost = signal(false)
  /** How much of the screen the keyboard covers. */
  readonly keyboard = signal(0)
  /** What the customer has typed and not sent. */
  draft = ''
  /** Conversations that are closed because the customer has fallen silent. */
  private readonly silenced = new Set<string>()
  private readonly readUntil = signal('')
  private readonly line: ChatLine
  private readonly signIn: ChatSignIn
  private listening?: Promise<boolean>
  /** Set once the host was asked to tell of them. Until then it may still tell of somebody else. */
  private customer?: string

  constructor(private readonly journey: VoskJourney) {
    this.line = new ChatLine(
      journey.platform.bridge,
      (told) => this.hear(told),
      ({ data }) => {
        this.keyboard.value = Number(data) || 0
        journey.preferences.write('keyboardHeight', String(this.keyboard.value))
      },
    )
    this.signIn = new ChatSignIn(journey, this.line)
  }

  end() {
    this.line.end()
  }

  /** Resolves with whether the host tells of the conversations from now on. */
  listen() {
    this.listening ??= this.beginListening().finally(() => {
      this.listening = undefined
    })
    return this.listening
  }

  /** Some hosts tell only of what there was when they were asked. */
  private async listenAgain() {
    await this.listening
    await this.listen()
  }

  private async beginListening() {
    this.lost.value = false
    const customer = await this.signIn.identify()
    if (!customer) return false
    if (!this.conversations.value) {
      this.draft = (await this.journey.platform.secureRead(draftItem).catch(() => null)) ?? ''
    }
    this.customer = customer.identifyId
    const { outcome } = await this.ask('firestoreListenMessage', {})
    return outcome === 'done'
  }

  /** False for what says nothing of this customer. */
  private hear({ status, data }: Arguments) {
    if (!this.customer) return false
    const told = status === 'success' ? readConversations(data, this.customer) : undefined
    if (told) {
      const before = this.current.value
      this.conversations.value = told
      // The one that has ended stays in sight when another begins.
      if (before && before.id !== this.current.value?.id) {
        this.earlier.value = [...this.earlier.value, before]
      }
    }
    const failed = status === 'error'
    // The host stops telling when the sign-in is too old, so the next one runs behind the page.
    if (this.signIn.old) {
      void this.listen().then((listens) => {
        if (failed && !listens) this.lost.value = true
      })
    } else if (failed) this.lost.value = true
    return told !== undefined || failed
  }

  /** Whether there is something new to read. On the landing only a conversation that was read before has news. */
  hasNews(landing: boolean) {
    const { current } = this
    if (!current.value || (landing && !current.value.readDateTime)) return false
    return this.isUnread(current.value)
  }

  private isUnread(conversation: Conversation) {
    const last = lastTime(conversation)
    return last !== (conversation.readDateTime ?? '') && last !== this.readUntil.value
  }

  async markRead(conversation: Conversation) {
    if (!this.isUnread(conversation)) return
    const readDateTime = lastTime(conversation)
    this.readUntil.value = readDateTime
    const customer = await this.signIn.identify()
    if (!customer) return
    this.line.markRead({
      ...this.addressOf(customer.identifyId),
      documentId: conversation.id,
      readDateTime,
    })
  }

  /** Looks for what was said in the month before a conversation. */
  async findEarlier({ createDate = '' }: Conversation) {
    const { outcome, data } = await this.ask('firestoreGetHistory', {
      fromDate: createDate,
      // The host reads back from the one to the other.
      toDate: writeTime(readTime(createDate) - month),
    })
    const found = outcome === 'done' && readConversations(data, this.customer)
    if (!found) return
    // What is older than that month, and in sight, stays there.
    const others = this.earlier.value.filter(({ id }) => !found.some((one) => one.id === id))
    this.earlier.value = [...others, ...found]
  }

  /** Opens a conversation with the bank. */
  async begin(screen: string) {
    const { firstName, lastName, email, mobile } = (await this.signIn.identify()) ?? {}
    const { outcome } = await this.ask('firestoreAddRequest', {
      screen,
      firstName,
      lastName,
      email,
      mobile,
      createDate: writeTime(Date.now()),
      endProcessFlag: '',
      issueSelected: '',
      productSelected: '',
    })
    if (outcome === 'done') void this.listenAgain()
    return outcome
  }

  async write({ id }: Conversation, label: string, answered: Answered = {}) {
    const { text = null, subTemplateId = null, templateId = null, to = null } = answered
    const message = {
      documentId: id,
      label,
      text,
      subTemplateId,
      templateId,
      to,
      timestamp: writeTime(Date.now()),
    }
    const listed = () =>
      this.current.value?.messages.filter(({ text }) => text === label).length ?? 0
    const before = listed()
    const { outcome } = await this.ask('firestoreAddMessage', message, () => listed() > before)
    return outcome
  }

  /** Typed text is no draft any more once the host has it, also when nobody waits for that. */
  async say(conversation: Conversation, text: string) {
    const outcome = await this.write(conversation, text)
    if (outcome === 'done' && this.draft === text) this.keepDraft('')
    return outcome
  }

  /** Closes a conversation in which the customer has fallen silent, and tries once to tell their own side so. */
  async endSilent(conversation: Conversation): Promise<Outcome> {
    const { id: documentId } = conversation
    if (this.silenced.has(documentId)) return 'done'
    this.silenced.add(documentId)
    const answered = { text: '', subTemplateId: '', templateId: '', to: this.customer }
    if (!isTimedOut(conversation)) await this.write(conversation, timeOut, answered)
    const { outcome } = await this.ask('firestoreUpdateEndProcessFlag', { documentId })
    if (outcome === 'done') void this.listenAgain()
    else this.silenced.delete(documentId)
    return outcome
  }

  /** What isn't sent is kept for the next time. */
  keepDraft(text: string) {
    if (text === this.draft) return
    this.draft = text
    this.journey.platform.secureWrite(draftItem, text || null).catch(() => undefined)
  }

  private async ask(
    method: Parameters<ChatLine['ask']>[0],
    args: Arguments,
    isDone?: () => boolean,
  ): Promise<{ outcome: Outcome; data?: unknown }> {
    const customer = await this.signIn.identify()
    if (!customer) return { outcome: 'signed out' }
    const question = { ...this.addressOf(customer.identifyId), ...args }
    const { status, data } = await this.line.ask(method, question, isDone)
    return { outcome: status && status !== 'error' ? 'done' : 'refused', data }
  }

  private addressOf(identifyId: string) {
    return { identifyId, envType: this.journey.environment }
  }
}

/** The journey's one chat. Whoever asks for it makes it listen, if it doesn't yet. */
export function chatOf(journey: VoskJourney) {
  const chat = journey.chat.value ?? new Chat(journey)
  journey.chat.value = chat
  if (!chat.conversations.value || chat.lost.value) void chat.listen()
  return chat
}
