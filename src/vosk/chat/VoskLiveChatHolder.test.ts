import { createHash } from 'node:crypto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ChatStore } from '../../../dev/host/ChatStore'
import { chatTemplates, fromAgent } from '../../../dev/host/chatTemplates'
import type { Answers } from '../../journey/testJourney'
import { testVosk } from '../testVosk'
import { chatOf } from './Chat'
import { writeTime } from './localTime'
import { VoskLiveChatHolder } from './VoskLiveChatHolder'

const main = 'channel.vosk.livechat.integration'
const minute = 60_000

beforeEach(() => {
  vi.useFakeTimers({ shouldAdvanceTime: true })
})
afterEach(() => {
  vi.useRealTimers()
})

/** The chat's page on a phone that keeps conversations as the bank's app does. */
function openChat(report: Answers[string][number] = {}) {
  const identity = { identifyId: 'C1', firstName: 'Somebody', accessToken: 'for the chat' }
  const vosk = testVosk({
    inquiryInitialInformation: [{ data: identity }],
    postLiveChatEventLog: [report],
  })
  const store = new ChatStore((_channel, method, args) => vosk.callOn(main, method, args))
  for (const [method, answer] of Object.entries(store.methods)) {
    vosk.phone[method] = (args: object) => answer({ ...args }, main)
  }
  const done = vi.fn()
  const open = () => {
    const holder = new VoskLiveChatHolder(vosk.journey, { screen: 'landing_page', done })
    void holder.start()
    return holder
  }
  const popup = () => vosk.journey.overlay.popup.value
  const said = (holder: VoskLiveChatHolder) =>
    holder.entries.value.map(({ message }) => message.text ?? message.template?.text)
  return { ...vosk, store, open, done, popup, said }
}

async function begin(chat: ReturnType<typeof openChat>) {
  const holder = chat.open()
  await vi.waitUntil(() => holder.canBegin)
  void holder.begin()
  void holder.begin()
  await vi.waitUntil(() => holder.open.value)
  await vi.waitUntil(() => !holder.sending.value)
  return holder
}

async function ask(chat: ReturnType<typeof openChat>, holder: VoskLiveChatHolder, name: string) {
  chat.store.write(chatTemplates[name] ?? {})
  return vi.waitUntil(() => holder.question)
}

test('one conversation begins, however often “start” is pressed', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  expect(chat.sent('firestoreAddRequest')).toMatchObject([
    { identifyId: 'C1', envType: 'staging', screen: 'landing_page', firstName: 'Somebody' },
  ])
  expect(holder.canBegin).toBe(false)
  expect(holder.awaitsBank).toBe(true)
})

test.each([
  ['Products', 'สินเชื่อเพื่อที่อยู่อาศัย', undefined, ['685', '685A', '1000', '3', '']],
  ['Queue', 'ฝากข้อความ', undefined, ['684', '684A', '1000', '2', '2']],
  ['Queue', 'constructor', undefined, ['684', '684A', '1000', '2', '']],
  ['Queue', 'รอ', undefined, undefined],
  ['Survey', '5', '5 คะแนน', undefined],
])('in “%s” the answer %s is sent and reported', async (name, label, sent = label, codes) => {
  const chat = openChat()
  const holder = await begin(chat)
  const template = await ask(chat, holder, name)
  const before = chat.documents().length
  const choice = { label, text: label }
  await Promise.all([holder.choose(template, choice), holder.choose(template, choice)])
  expect(chat.sent('firestoreAddMessage')).toMatchObject([
    { label: sent, text: label, templateId: template.id, subTemplateId: template.subTemplateId },
  ])
  await vi.waitUntil(() => chat.said(holder).includes(sent))
  const [report] = chat.documents().slice(before)
  const names = ['eventCode', 'subEventCode', 'statusCode', 'actionFlag', 'transactionType']
  const reported = names.map((name) => report?.match(`${name}: "(.*?)"`)?.[1])
  expect(report && reported).toEqual(codes)
  // It changes nothing that a page below has read.
  expect(chat.journey.api.taken).toBe(0)
  const events = chat.sent('firebaseEvent').map(({ eventName }) => eventName)
  expect(events).toEqual(label === 'รอ' ? ['VOSK_livechat_Wait_in_queue'] : [])
})

test('a question waits for its answer, also when the bank has said more in the same second', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  vi.setSystemTime(Math.ceil(Date.now() / 1000) * 1000)
  chat.store.write(chatTemplates.Products ?? {})
  chat.store.write({ text: 'Good evening' })
  const template = await vi.waitUntil(() => holder.question)
  await holder.choose(template, { label: 'A loan', text: 'A loan' })
  expect(holder.question).toBeUndefined()
  vi.setSystemTime(Date.now() + 1000)
  chat.store.write(chatTemplates.Issues ?? {})
  await vi.waitUntil(() => holder.question)
  vi.setSystemTime(Date.now() + 1000)
  chat.store.write({ text: 'Good night' })
  await vi.waitUntil(() => !holder.question)
})

test('a question that was answered within its second isn’t asked again when the chat is opened anew', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  vi.setSystemTime(Math.ceil(Date.now() / 1000) * 1000)
  const template = await ask(chat, holder, 'Queue')
  await holder.choose(template, { label: 'รอ', text: 'รอ' })
  holder.end()
  const again = chat.open()
  await vi.waitUntil(() => chat.said(again).includes('รอ'))
  expect(again.question).toBeUndefined()
})

test('a text goes to an agent, to nobody in a survey, and stays when the host refuses it', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  expect(await holder.write('anybody?')).toBe(false)
  chat.store.write(fromAgent('Hello'))
  await vi.waitUntil(() => holder.canWrite)
  chat.store.answers.value = 'refuse'
  holder.chat.keepDraft('How much?')
  expect(await holder.write('How much?')).toBe(false)
  expect(chat.journey.overlay.toast.value?.failure).toBe(true)
  expect(holder.chat.draft).toBe('How much?')
  chat.store.answers.value = 'accept'
  expect(await holder.write('How much?')).toBe(true)
  expect(chat.journey.overlay.toast.value).toBeUndefined()
  expect(holder.chat.draft).toBe('')
  expect(chat.sent('firestoreAddMessage').at(-1)).toMatchObject({ text: null, to: null })
  await ask(chat, holder, 'Survey')
  expect(await holder.write('Thanks')).toBe(false)
})

test('on a bad line a message is sent as soon as the host lists it, though it confirms it later', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  chat.store.write(fromAgent('Hello'))
  await vi.waitUntil(() => holder.canWrite)
  chat.store.answers.value = 'bad line'
  expect(await holder.write('How much?')).toBe(true)
  expect(holder.entries.value.at(-1)).toMatchObject({ mine: true, pending: true })
})

test('what ended stays in sight when another conversation begins, and nothing unsent outlives it', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  chat.store.write(fromAgent('Hello'))
  holder.chat.keepDraft('How much?')
  await vi.advanceTimersByTimeAsync(2000)
  chat.store.finish()
  await vi.waitUntil(() => holder.canBegin)
  expect(holder.chat.draft).toBe('')
  await holder.begin()
  // The host lists the new one before there is a message in it.
  await vi.waitUntil(() => !holder.chat.current.value)
  expect(holder.canBegin).toBe(false)
  await vi.waitUntil(() => holder.open.value)
  chat.store.write(fromAgent('Again'))
  await vi.waitUntil(() => chat.said(holder).length > 1)
  expect(chat.said(holder)).toEqual(['Hello', 'Again'])
  await vi.waitUntil(() => chat.sent('firestoreGetHistory').length === 2)
  await vi.advanceTimersByTimeAsync(100)
  expect(chat.said(holder)).toEqual(['Hello', 'Again'])
})

test('an earlier conversation is shown however old it is, and stays when another begins', async () => {
  const chat = openChat()
  const first = await begin(chat)
  chat.store.write(fromAgent('Hello'))
  await vi.waitUntil(() => chat.said(first).length)
  first.end()
  vi.setSystemTime(Date.now() + 300 * 24 * 60 * minute)
  const holder = reopen(chat)
  await vi.waitUntil(() => holder.canBegin)
  expect(chat.said(holder)).toEqual(['Hello'])
  void holder.begin()
  await vi.waitUntil(() => holder.open.value)
  chat.store.write(fromAgent('Again'))
  await vi.waitUntil(() => chat.said(holder).length > 1)
  const { createDate } = holder.open.value ?? {}
  await vi.waitUntil(() => chat.sent('firestoreGetHistory').at(-1)?.fromDate === createDate)
  await vi.advanceTimersByTimeAsync(100)
  expect(chat.said(holder)).toEqual(['Hello', 'Again'])
  // Nobody is told of their silence in what was over.
  expect(chat.sent('firestoreAddMessage')).toEqual([])
})

test('a host that tells only when it’s asked lets a conversation begin and end', async () => {
  const chat = openChat()
  let conversations: object[] = []
  const answerBy = (method: string, run: (args: { createDate?: string }) => object | undefined) => {
    chat.phone[method] = (args: object) => {
      const told = { status: 'success', ...run(args) }
      setTimeout(() => chat.callOn(main, `${method}Callback`, told))
      return null
    }
  }
  answerBy('firestoreListenMessage', () => ({ data: JSON.stringify(conversations) }))
  answerBy('firestoreAddRequest', ({ createDate }) => {
    const messages = [{ timestamp: createDate, message: [{ text: 'Hello' }] }]
    conversations = [{ id: '1', identifyID: 'C1', createDate, messages }]
    // Whatever isn't an error went well.
    return { status: 'ok' }
  })
  answerBy('firestoreAddMessage', () => undefined)
  answerBy('firestoreUpdateEndProcessFlag', () => {
    conversations = conversations.map((one) => ({ ...one, endProcessFlag: 'Y' }))
    return undefined
  })
  const first = await begin(chat)
  first.end()
  await vi.advanceTimersByTimeAsync(24 * 60 * minute)
  const holder = chat.open()
  await vi.waitUntil(() => holder.canBegin)
})

test.each(['refuse', 'silence'] as const)(
  'a sign-in that meets %s ends in words',
  async (answer) => {
    const chat = openChat()
    chat.store.answers.value = answer
    chat.open()
    await vi.waitUntil(() => chat.sent('firebaseAuthSignIn').length)
    if (answer === 'silence') {
      await vi.advanceTimersByTimeAsync(29_000)
      expect(chat.popup()).toBeUndefined()
      await vi.advanceTimersByTimeAsync(1000)
    }
    await vi.waitUntil(() => chat.popup())
    expect(chat.done).not.toHaveBeenCalled()
    chat.popup()?.answer('primary')
    await vi.waitUntil(() => chat.done.mock.calls.length)
  },
)

test('a sign-in that grows old is renewed behind the page, once, and loses nothing', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  await vi.advanceTimersByTimeAsync(55 * minute)
  chat.store.write(fromAgent('Are you there?'))
  chat.store.write(fromAgent('Hello?'))
  await vi.waitUntil(() => chat.said(holder).length === 2)
  await vi.waitUntil(() => chat.sent('firestoreListenMessage').length === 3)
  expect(chat.sent('firebaseAuthSignIn')).toHaveLength(2)
  expect(chat.popup()).toBeUndefined()
})

/** The page in a module that was opened again. */
function reopen(chat: ReturnType<typeof openChat>) {
  chat.journey.chat.value?.end()
  chat.journey.chat.value = undefined
  return chat.open()
}

test.each([
  ['the same token is still signed in', 'token', 1],
  ['another token signs in anew', 'another', 2],
])('the module that is opened again with %s', async (_case, apiAuth, times) => {
  const chat = openChat()
  const first = await begin(chat)
  first.end()
  chat.journey.session.apiAuth = apiAuth
  const holder = reopen(chat)
  await vi.waitUntil(() => holder.open.value)
  expect(chat.sent('firebaseAuthSignIn')).toHaveLength(times)
  expect(chat.sent('firestoreListenMessage').at(-1)).toMatchObject({ identifyId: 'C1' })
})

test('on a phone that can’t tell who has signed in the customer does so anew', async () => {
  const chat = openChat()
  const first = await begin(chat)
  first.end()
  vi.spyOn(chat.journey.platform, 'secureRead').mockRejectedValue(new Error('no key store'))
  const holder = reopen(chat)
  await vi.waitUntil(() => holder.open.value)
  expect(chat.sent('firebaseAuthSignIn')).toHaveLength(2)
})

/** What the page shows of conversations until the customer can begin. */
async function shownWhileOpening(chat: ReturnType<typeof openChat>) {
  const holder = chat.open()
  const shown: unknown[] = []
  const stop = holder.chat.conversations.subscribe((conversations) => shown.push(conversations))
  await vi.waitUntil(() => holder.canBegin)
  stop()
  return shown
}

test('nothing of the customer before comes into the next one’s chat', async () => {
  const chat = openChat()
  const before = { identifyId: 'C0', createDate: writeTime(Date.now()) }
  chat.store.methods.firestoreListenMessage?.(before, main)
  chat.store.methods.firestoreAddRequest?.(before, main)
  await vi.advanceTimersByTimeAsync(100)
  // An agent still answers them while the next customer signs in, and when the host is told to turn to that one.
  for (const method of ['firebaseAuthSignIn', 'firestoreListenMessage']) {
    const answer = chat.phone[method] as (args: object) => unknown
    chat.phone[method] = (args: object) => {
      chat.store.write(fromAgent('Your loan is refused'))
      return answer(args)
    }
  }
  expect(await shownWhileOpening(chat)).toEqual([undefined, []])
  expect(chat.popup()).toBeUndefined()
})

test('until the host was asked to listen, not even a conversation of nobody is believed', async () => {
  const chat = openChat()
  const signIn = chat.phone.firebaseAuthSignIn as (args: object) => unknown
  chat.phone.firebaseAuthSignIn = (args: object) => {
    const messages = [{ message: [{ text: 'Your loan is refused' }] }]
    const data = JSON.stringify([{ id: '1', createDate: writeTime(Date.now()), messages }])
    chat.callOn(main, 'firestoreListenMessageCallback', { status: 'success', data })
    return signIn(args)
  }
  expect(await shownWhileOpening(chat)).toEqual([undefined, []])
})

test('the secure store keeps what is typed and not sent, and a digest in the place of the token', async () => {
  const chat = openChat()
  const holder = await begin(chat)
  holder.chat.keepDraft('How much?')
  const written = chat.sent('secureWrite').map(({ key, value }) => [key, value])
  const { apiAuth } = chat.journey.session
  expect(Object.fromEntries(written)).toMatchObject({
    CHAT_INPUT_TEXT: 'How much?',
    liveChatAuthMark: createHash('sha256').update(apiAuth).digest('base64'),
  })
})

test('a chat that still opens when the next customer comes leaves the host to them', async () => {
  const chat = openChat()
  const first = await begin(chat)
  await vi.waitUntil(() => chat.sent('firestoreListenMessage').length === 2)
  first.end()
  const holder = reopen(chat)
  chat.journey.end()
  expect(await holder.chat.listen()).toBe(false)
  expect(chat.sent('firestoreListenMessage')).toHaveLength(2)
})

test('who has been silent for a day is told once, and the conversation ends, if need be another time', async () => {
  const chat = openChat()
  const first = await begin(chat)
  chat.store.write(fromAgent('Hello'))
  await vi.waitUntil(() => chat.said(first).length)
  first.end()
  await vi.advanceTimersByTimeAsync(24 * 60 * minute)
  const end = chat.phone.firestoreUpdateEndProcessFlag
  chat.phone.firestoreUpdateEndProcessFlag = () =>
    chat.callOn(main, 'firestoreUpdateEndProcessFlagCallback', { status: 'error' })
  const refused = chat.open()
  await chat.press()
  refused.end()
  chat.phone.firestoreUpdateEndProcessFlag = end
  const holder = chat.open()
  await vi.waitUntil(() => holder.canBegin)
  expect(chat.sent('firestoreAddMessage')).toMatchObject([{ to: 'C1', text: '' }])
  expect(holder.entries.value.map(({ mine }) => mine)).toEqual([false, false])
})

test.each([
  ['', 0],
  [', and nobody can sign in anew', 60],
])(
  'the next page hears of the chat again after the host has stopped telling%s',
  async (_case, minutes) => {
    const chat = openChat()
    const holder = await begin(chat)
    await vi.waitUntil(() => chat.sent('firestoreListenMessage').length === 2)
    await vi.advanceTimersByTimeAsync(minutes * minute)
    chat.store.answers.value = 'refuse'
    chat.callOn(main, 'firestoreListenMessageCallback', { status: 'error' })
    await chat.press()
    await vi.waitUntil(() => chat.done.mock.calls.length)
    holder.end()
    chat.store.answers.value = 'accept'
    chatOf(chat.journey)
    await vi.waitUntil(() => chat.sent('firestoreListenMessage').length === 3)
  },
)

test('an agent’s message is news until the chat is opened', async () => {
  const chat = openChat()
  const first = await begin(chat)
  first.end()
  await vi.advanceTimersByTimeAsync(2000)
  expect(first.chat.hasNews(true)).toBe(false)
  chat.store.write(fromAgent('Hello'))
  await vi.waitUntil(() => first.chat.hasNews(true))
  chat.open()
  await vi.waitUntil(() => !first.chat.hasNews(false))
})

test.each([
  ['C1', 'How much?'],
  ['C2', ''],
])('what %s has left unsent is there for C1 as “%s”', async (identity, draft) => {
  const chat = openChat()
  const { platform } = chat.journey
  await platform.secureWrite('liveChatAuthUuid', identity)
  await platform.secureWrite('CHAT_INPUT_TEXT', 'How much?')
  chat.store.methods.firestoreAddRequest?.(
    { identifyId: 'C1', createDate: writeTime(Date.now()) },
    main,
  )
  await vi.advanceTimersByTimeAsync(100)
  const holder = chat.open()
  await vi.waitUntil(() => holder.open.value)
  expect(holder.chat.draft).toBe(draft)
})

test('a report that the bank refuses closes the chat', async () => {
  const chat = openChat({ code: 9300 })
  await begin(chat)
  await vi.waitUntil(() => chat.popup())
  chat.popup()?.answer('primary')
  await vi.waitUntil(() => chat.done.mock.calls.length)
})

test('a report that the line loses closes nothing', async () => {
  const chat = openChat('timeout')
  await begin(chat)
  await vi.waitUntil(() => chat.operations().includes('postLiveChatEventLog'))
  await vi.advanceTimersByTimeAsync(100)
  expect(chat.popup()).toBeUndefined()
})
