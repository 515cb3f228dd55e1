import type { VoskJourney } from '../VoskJourney'
import type { ChatLine } from './ChatLine'
import { readTime, writeTime } from './localTime'
import { inquiryInitialInformation } from './operations'

/** Where the phone keeps who the customer is to the chat. */
const items = {
  identifyId: 'liveChatAuthUuid',
  firstName: 'liveChatAuthFirstName',
  lastName: 'liveChatAuthLastName',
  mobile: 'liveChatAuthMobile',
  email: 'liveChatAuthEmail',
} as const
/** And for which of the bank's tokens that holds. */
const markItem = 'liveChatAuthMark'
const timeItem = 'TOKEN_SIGN_IN_DATE_TIME'
export const draftItem = 'CHAT_INPUT_TEXT'

type Identity = Record<keyof typeof items, string>

const longest = 55 * 60_000

/** The customer's sign-in to the host's chat, which grows old. */
export class ChatSignIn {
  private identity?: Identity
  private running?: Promise<Identity | undefined>

  constructor(
    private readonly journey: VoskJourney,
    private readonly line: ChatLine,
  ) {}

  get old() {
    return Date.now() - readTime(this.journey.preferences.read(timeItem)) >= longest
  }

  /** Resolves with who the customer is, or with nothing when they can't be signed in. One runs for all who ask. */
  identify() {
    this.running ??= this.find()
      .catch((error) => {
        this.journey.log.error('Error while signing in to the chat.', String(error))
        return undefined
      })
      .finally(() => {
        this.running = undefined
      })
    return this.running
  }

  private async find() {
    // What can't be read isn't there.
    if (!this.old) this.identity ??= await this.recall().catch(() => undefined)
    if (!this.identity || this.old) this.identity = await this.signIn()
    return this.identity
  }

  /** Who signed in before the module was opened again: another hand-off brings another token. */
  private async recall() {
    const { platform, session } = this.journey
    if ((await platform.secureRead(markItem)) !== (await markOf(session.apiAuth))) return
    const values = Object.entries(items).map(async ([name, item]) => {
      return [name, (await platform.secureRead(item)) ?? '']
    })
    const identity: Identity = Object.fromEntries(await Promise.all(values))
    return identity.identifyId ? identity : undefined
  }

  private async signIn() {
    const { platform, preferences, api, session } = this.journey
    const before = await platform.secureRead(items.identifyId).catch(() => null)
    const reply = await api.call(inquiryInitialInformation, {})
    // The next customer's sign-in has begun: nothing of this one may mix with it.
    if (this.journey.ended) return
    const told = reply.ok ? reply.data : undefined
    if (!told?.identifyId || !told.accessToken) return
    const { identifyId, accessToken, firstName = '', lastName = '', mobile = '', email = '' } = told
    preferences.write(timeItem, '')
    const identity: Identity = { identifyId, firstName, lastName, mobile, email }
    // What another customer has left unsent is nobody else's. Once this one is kept, nobody would know that it isn't.
    if (before !== identifyId) await platform.secureWrite(draftItem, null)
    if (this.journey.ended) return
    await Promise.all(
      Object.entries(items).map(([name, item]) =>
        platform.secureWrite(item, identity[name as keyof Identity]),
      ),
    )
    const { isSuccess } = await this.line.ask('firebaseAuthSignIn', { accessToken })
    if (isSuccess !== true) return
    await platform.secureWrite(markItem, await markOf(session.apiAuth))
    preferences.write(timeItem, writeTime(Date.now()))
    return identity
  }
}

/** Tells tokens apart without keeping one. */
async function markOf(token: string) {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(token))
  return btoa(String.fromCharCode(...new Uint8Array(digest)))
}
