import * as v from 'valibot'
import { list, maybe, record, text } from '../../api/operation'
import { readTime } from './localTime'

/** What can't be read isn't shown, and all else is. */
const said = v.fallback(maybe(text), undefined)

const template = record({
  id: said,
  subTemplateId: said,
  text: said,
  actions: maybe(list(record({ label: said, text: said }))),
  agent: maybe(record({ displayName: said })),
})

const part = maybe(record({ text: said, template: maybe(template) }))

const message = v.pipe(
  record({
    complete: maybe(text),
    timestamp: maybe(text),
    to: maybe(text),
    message: v.fallback(maybe(list(v.fallback(part, undefined))), undefined),
  }),
  // Only the first part of a message says something.
  v.transform(({ message, ...about }) => ({ ...about, ...message?.[0] })),
)

const conversation = record({
  id: maybe(text),
  identifyID: maybe(text),
  createDate: maybe(text),
  readDateTime: maybe(text),
  endProcessFlag: maybe(text),
  chatWithAgentFlag: maybe(text),
  productSelected: maybe(text),
  issueSelected: maybe(text),
  messages: maybe(list(message)),
})

export type Template = v.InferOutput<typeof template>
export type Choice = NonNullable<Template['actions']>[number]
export type Message = v.InferOutput<typeof message>
export type Conversation = v.InferOutput<typeof conversation> & { id: string; messages: Message[] }

/** What the host tells of a customer's conversations; nothing when that can't be read, or is all about others. */
export function readConversations(data: unknown, customer?: string) {
  if (data === '') return []
  try {
    const told = v.parse(list(conversation), JSON.parse(String(data)))
    const own = told.filter(({ identifyID }) => !identifyID || identifyID === customer)
    return told.length && !own.length ? undefined : own.filter(hasBegun)
  } catch {
    return
  }
}

function hasBegun(read: v.InferOutput<typeof conversation>): read is Conversation {
  return Boolean(read.id && read.messages?.length)
}

export const month = 30 * 24 * 3_600_000

/** The one conversation that is answered, read and ended, wherever the host lists it. */
export function findCurrent(conversations: Conversation[]) {
  const newest = oldestFirst(conversations).at(-1)
  return newest && readTime(newest.createDate) ? newest : undefined
}

/** Whether nobody can go on with it. The customer still reads it, and may begin another. */
export function isOver({ endProcessFlag, createDate }: Conversation) {
  return endProcessFlag === 'Y' || readTime(createDate) <= Date.now() - month
}

export function oldestFirst(conversations: Conversation[]) {
  return conversations.toSorted(
    (one, other) => readTime(one.createDate) - readTime(other.createDate),
  )
}

export function lastTime({ messages }: Conversation) {
  return messages.at(-1)?.timestamp ?? ''
}

/** What the customer reads once they have been silent for a day. */
export const timeOut = 'ขออภัย คุณไม่ได้ตอบกลับในเวลาที่กำหนด กรุณาทำรายการใหม่อีกครั้ง'

export function isTimedOut({ messages }: Conversation) {
  return messages.at(-1)?.text === timeOut
}

/** Whether nobody waits for an answer any more. A time that can't be read doesn't say so. */
export function isSilent(conversation: Conversation) {
  const day = 24 * 3_600_000
  const last = lastTime(conversation)
  const time = readTime(last)
  return isTimedOut(conversation) || !last || (time > 0 && Date.now() - time >= day)
}

/** The first words of each conversation only open it. */
export const opening = 'เริ่มการสนทนา'

export function isShown({ text, template }: Message) {
  return text !== opening && Boolean(text?.trim() || template)
}
