import { signal } from '@preact/signals'
import * as v from 'valibot'
import {
  type Ground,
  Journey,
  type JourneySettings,
  type Unanswered,
  type Words,
} from '../journey/Journey'
import { Preferences } from '../platform/Preferences'
import type { Chat } from './chat/Chat'
import css from './theme.module.css'

const text = v.string()

/** What the host hands over to the home loan. */
export const voskSession = v.object({
  deepLinkURL: text,
  apiAuth: text,
  Pelliqa_ENV: text,
  userAgent: v.nullish(text, ''),
  accountMasking: v.nullish(v.boolean(), true),
  tilesVersion: v.nullish(text, ''),
})

export type VoskSession = v.InferOutput<typeof voskSession>

/** What the customer applies for, as the bank names it. What isn't known is empty. */
export interface Application {
  applicationId: string
  /** The number under which the bank's branches know the application. */
  leadsAppId: string
  productType: string
  flowType: string
  isReferral: string
  /** "M" for the main borrower, "C" for a co-borrower. */
  borrowerType: string
}

const nothing: Application = {
  applicationId: '',
  leadsAppId: '',
  productType: '',
  flowType: '',
  isReferral: '',
  borrowerType: '',
}

/** What an application goes by. The bank doesn't tell it each time. */
const names = ['applicationId', 'leadsAppId', 'productType']

/** No page works on an application without one of its numbers, whatever way led to it. An empty one isn't known. */
function namesApplication(args: unknown) {
  const given = ['appId', 'applicationId', 'leadsAppId'].flatMap((name) => Object(args)[name] ?? [])
  return !given.length || given.some(Boolean)
}

const entryPoints = ['WKR1Tile', 'FinancialMallBanner', 'ProductList_FinancialMall']

/** The module's own version, which the bank compares with what it needs. */
export const moduleVersion = 68

/** What the home loan's pages stand on. */
export class VoskJourney extends Journey<VoskSession> {
  readonly preferences = new Preferences()
  /** Whether the bank offers a chat now. */
  readonly offersChat = signal(false)
  /** The customer's chat, once a page has been drawn that offers it. */
  readonly chat = signal<Chat | undefined>(undefined)
  /** What the pre-approval brought. */
  preApproval?: 'Pass' | 'Advice' | 'Reject'
  /** What the events call the customer. It's settled by how they came, and not by what the application turns into. */
  customerType?: 'REFERRAL' | 'NON_REFERRAL'
  private readonly current = signal(nothing)
  /** How the customer came, as the events of the entry tell it. */
  entry = ''
  /** Whether the bank has told how the customer came to it. */
  private introduced = false

  constructor(
    ground: Ground,
    settings: Pick<JourneySettings<VoskSession>, 'session' | 'api' | 'addresses'>,
    /** The home loan's own name for where it runs. */
    readonly environment: string,
  ) {
    super(ground, {
      ...settings,
      api: { ...settings.api, isAbout: namesApplication },
      theme: css.theme ?? '',
      popupCards: true,
      analytics: { channel: 'channel.analytics/firebase/vosk', always: () => this.describe() },
      failure: {
        title: 'ไม่สามารถดำเนินการต่อได้',
        description: 'ไม่สามารถทำรายการได้ในขณะนี้',
      },
    })
  }

  /** The application that the pages work on. A page that shows something of it follows its changes. */
  get application() {
    return this.current.value
  }

  /** Turns to another application. What isn't named is empty: nothing of an earlier one stays. */
  begin(known: Partial<Application>) {
    this.current.value = nothing
    this.introduced = true
    this.customerType = known.flowType === 'NON_REFERRAL_MORTGAGE' ? 'NON_REFERRAL' : 'REFERRAL'
    this.preApproval = undefined
    this.add(known)
  }

  /** Each application has its own answers. */
  protected override nameOf(page: string) {
    const { applicationId, productType } = this.application
    return [page, applicationId, productType].join()
  }

  /** Learns more about the application. What it goes by isn't lost; all else is as it was told last, also when empty. */
  add(known: Partial<Application>) {
    const more = Object.entries(known)
      .filter(([name, value]) => name in nothing && (value || !names.includes(name)))
      .map(([name, value = '']) => [name, value])
    this.current.value = { ...this.current.value, ...Object.fromEntries(more) }
  }

  /** Turns back to the application that a page was opened with, where it has followed another one. */
  turnBack(before: Application) {
    const numbers = ['applicationId', 'leadsAppId'] as const
    if (numbers.some((name) => before[name] && before[name] !== this.application[name]))
      this.current.value = before
  }

  /** The bank no longer goes by what it knows of the customer alone: somebody borrows too, or they have other work. */
  turnIntoReferral() {
    this.add({ flowType: 'MORTGAGE', isReferral: '1' })
  }

  /** A co-borrower tells less than the one who applies. */
  get isCoBorrower() {
    return this.application.borrowerType === 'C'
  }

  get isNewHome() {
    return this.application.productType === 'NEW_HOME'
  }

  /** Remembers by which of the bank's doors the customer came. */
  enterBy(entryPoint: string | null) {
    if (entryPoint && entryPoints.includes(entryPoint)) this.entry = entryPoint
  }

  /** What the events of the entry say besides. */
  get entryParameters() {
    return this.entry ? { entry_point: this.entry } : {}
  }

  /** What the events after the pre-approval say besides. */
  get preApprovalParameters() {
    return this.preApproval ? { pre_auto_result: this.preApproval } : {}
  }

  /** A host that doesn't tell its version, or not as a number, counts as the module's own. */
  get hostVersion() {
    return Number(this.session.tilesVersion) || moduleVersion
  }

  private describe() {
    const { productType } = this.application
    return {
      ...(this.customerType && { customer_type: this.customerType }),
      ...((this.introduced || productType) && {
        product_type: productType === 'NEW_HOME' ? 'NEW_HOME' : 'VLEQ',
      }),
    }
  }

  /** The bank's words belong to its own refusal. A request that got no answer may be tried again. */
  override wordsFor({ refused, failed }: Unanswered): Words {
    const { title, description } = this.settings.failure
    return {
      title: refused?.head || title,
      description: refused?.desc || `${description}${failed ? ' กรุณาลองใหม่อีกครั้ง' : ''}`,
    }
  }

  override end() {
    super.end()
    this.chat.value?.end()
  }
}
