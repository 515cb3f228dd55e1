/*
 * Keeps chats in memory and answers the module's chat requests as the app would. A request runs
 * through the wrapper made by answering, which may change the conversations and then calls the
 * module back on the requesting channel. Changes from either side, customer or agent, replace the
 * list in one signal and are told to the listener, so the screen and the module see the same
 * state. The module must call firestoreListenMessage first: until then there is no current
 * conversation, and nobody is told of changes.
 */
import { computed, signal } from '@preact/signals'
import { writeTime } from '../../src/vosk/chat/localTime'

type Arguments = Record<string, unknown>

export interface Part {
  text?: string
  template?: {
    id: string
    subTemplateId?: string
    text?: string
    actions?: { type: string; label: string; text: string }[]
    agent?: { displayName: string }
  }
}

interface Conversation {
  id: string
  identifyID: string
  createDate: string
  /**
   * Stays null until the module reports that the customer has read the chat.
   */
  readDateTime: string | null
  /**
   * Y once the chat has ended, whether by the module or by finish. Ended chats stay in the list,
   * so the history can find them.
   */
  endProcessFlag: string
  chatWithAgentFlag: string
  productSelected: string
  issueSelected: string
  messages: { timestamp: string; to: string; complete: string; message: Part[] }[]
}

const main = 'channel.vosk.livechat.integration'
const now = () => writeTime(Date.now())

/** The conversations that the app keeps for the home loan's customers and the bank's agents. */
export class ChatStore {
  /** What the app answers to whatever the module asks of its chat. On a bad line it does so, and can't confirm it. */
  readonly answers = signal<'accept' | 'refuse' | 'silence' | 'bad line'>('accept')
  /**
   * In the order in which they began, which is why the last match is the newest. The list is
   * replaced and not changed in place, because a signal only notices a new value.
   */
  private readonly all = signal<Conversation[]>([])
  /**
   * The identifyId of the customer who listens, empty while nobody does.
   */
  private readonly listener = signal('')
  /** The newest conversation of the customer who listens. */
  readonly conversation = computed(() =>
    this.all.value.findLast(({ identifyID }) => identifyID === this.listener.value),
  )

  constructor(
    private readonly call: (channel: string, method: string, args: Arguments) => unknown,
  ) {}

  readonly methods: Record<string, (args: Arguments, channel: string) => null> = {
    firebaseAuthSignIn: this.answering('firebaseAuthSignIn', () => undefined),
    firestoreListenMessage: this.answering('firestoreListenMessage', ({ identifyId }) => {
      // Must be set before told runs, since the current conversation is looked up by it. The
      // callback thus already carries the chat as it stands.
      this.listener.value = String(identifyId)
      return this.told()
    }),
    firestoreGetHistory: this.answering('firestoreGetHistory', (args) => {
      const { identifyId, fromDate, toDate } = args as Record<string, string>
      // The dates are compared as texts, which works only while they are all written in one form
      // with the largest unit first. The range runs backwards: fromDate is the later end and is
      // left out, toDate the earlier and is included. From 09 to 05 finds 05 up to 08.
      const found = this.all.value.filter(
        ({ identifyID, createDate }) =>
          identifyID === identifyId && createDate < `${fromDate}` && createDate >= `${toDate}`,
      )
      return { data: JSON.stringify(found) }
    }),
    firestoreAddRequest: this.answering('firestoreAddRequest', ({ identifyId, createDate }) => {
      const begun: Conversation = {
        id: crypto.randomUUID(),
        identifyID: String(identifyId),
        createDate: String(createDate),
        readDateTime: null,
        endProcessFlag: '',
        chatWithAgentFlag: 'N',
        productSelected: '',
        issueSelected: '',
        messages: [],
      }
      this.all.value = [...this.all.value, begun]
      this.tellListener()
      // It is listed before its first message has come.
      const message = [{ text: 'เริ่มการสนทนา' }]
      const first = { timestamp: begun.createDate, to: 'ZeruD', complete: 'Y', message }
      // The greeting is put before whatever has come in the meantime, so it stays first even if
      // the customer writes within these 100 ms.
      setTimeout(
        () => this.change(begun.id, ({ messages }) => ({ messages: [first, ...messages] })),
        100,
      )
    }),
    firestoreAddMessage: this.answering('firestoreAddMessage', (args) => {
      const { documentId, label, to, timestamp, subTemplateId } = args as Record<string, string>
      const message = [{ text: label }]
      // This runs only on accept and on bad line, so N marks a message that was kept while the
      // line was bad.
      const complete = this.answers.value === 'accept' ? 'Y' : 'N'
      // Spreading false adds nothing, so a field is set only for its own subTemplateId: the label
      // Condo with product becomes productSelected and also a message. For an unknown documentId
      // nothing is added.
      this.change(documentId, (known) => ({
        ...(subTemplateId === 'product' && { productSelected: label }),
        ...(subTemplateId === 'issue' && { issueSelected: label }),
        messages: [
          ...known.messages,
          { timestamp: String(timestamp), to: to ?? 'ZeruD', complete, message },
        ],
      }))
    }),
    firestoreUpdateEndProcessFlag: this.answering(
      'firestoreUpdateEndProcessFlag',
      ({ documentId }) => this.change(documentId, () => ({ endProcessFlag: 'Y' })),
    ),
    firestoreUpdateReadMessageDateTime: this.answering(
      'firestoreUpdateReadMessageDateTime',
      ({ documentId, readDateTime }) =>
        this.change(documentId, () => ({ readDateTime: String(readDateTime) })),
    ),
  }

  /** The module has a new customer, or none: nobody hears of a conversation any more. */
  endListening() {
    // The conversations themselves stay, and the customer finds them again on listening anew.
    this.listener.value = ''
  }

  /** An agent or the bank's service writes. */
  write(...message: Part[]) {
    // The first part's template decides whether an agent is in the chat: live-agent-text turns the
    // flag to Y, live-agent-left to N, and any other leaves it as it was. Without a current
    // conversation the message goes nowhere.
    this.change(this.conversation.value?.id, ({ messages }) => ({
      ...(message[0]?.template?.id === 'live-agent-text' && { chatWithAgentFlag: 'Y' }),
      ...(message[0]?.template?.id === 'live-agent-left' && { chatWithAgentFlag: 'N' }),
      messages: [
        ...messages,
        { timestamp: now(), to: this.listener.value, complete: 'Y', message },
      ],
    }))
  }

  finish() {
    this.change(this.conversation.value?.id, () => ({ endProcessFlag: 'Y' }))
  }

  /**
   * Lays the fields that the callback returns over a copy of the matching conversation, leaves the
   * others as they are, and tells the listener.
   */
  private change(id: unknown, change: (known: Conversation) => Partial<Conversation>) {
    this.all.value = this.all.value.map((known) =>
      known.id === id ? { ...known, ...change(known) } : known,
    )
    this.tellListener()
  }

  /**
   * A list of one conversation or of none, as JSON text, in the same form as the history.
   */
  private told() {
    return { data: JSON.stringify(this.conversation.value ? [this.conversation.value] : []) }
  }

  private tellListener() {
    if (!this.listener.value) return
    const told = { status: 'success', ...this.told() }
    // The text is made now and sent in a later turn, so each callback shows the state right after
    // its own change. A change within a request is queued before that request's own callback, so
    // the listener hears of it first.
    setTimeout(() => this.call(main, 'firestoreListenMessageCallback', told))
  }

  /** The app answers with a call of its own. */
  private answering(method: string, run: (args: Arguments) => unknown) {
    return (args: Arguments, channel: string) => {
      const { value } = this.answers
      // Accept runs the request and confirms it; refuse skips it and reports an error; silence
      // skips it and says nothing; a bad line runs it and says nothing.
      const accepts = value === 'accept' || value === 'bad line'
      const told = accepts ? { status: 'success', ...Object(run(args)) } : { status: 'error' }
      if (value === 'silence' || value === 'bad line') return null
      // The sign-in is answered with isSuccess where the other requests get a status.
      const answer = method === 'firebaseAuthSignIn' ? { isSuccess: accepts } : told
      setTimeout(() => this.call(channel, `${method}Callback`, answer))
      // The direct answer is empty in every case; the outcome comes only with the callback.
      return null
    }
  }
}
