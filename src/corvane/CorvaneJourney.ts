import * as v from 'valibot'
import {
  type Ground,
  Journey,
  type JourneySettings,
  type Unanswered,
  type Words,
} from '../journey/Journey'
import type { Arguments } from '../platform/bridge'
import { Preferences } from '../platform/Preferences'
import { untilBack } from '../platform/untilBack'
import { serverAddress } from '../text/serverAddress'
import css from './theme.module.css'

const text = v.string()

/** What the host hands over to lending. */
export const corvaneSession = v.object({
  deepLinkURL: text,
  apiAuth: text,
  Pelliqa_ENV: text,
  userId: text,
  apiBaseURL: text,
  assetsBaseURL: text,
  deviceId: text,
  verifiedEmail: text,
  profileName: text,
  profileImage: v.nullish(text, ''),
  casaAccounts: v.nullish(v.array(v.unknown()), []),
  emailVerification: v.nullish(text, ''),
  accountMasking: v.nullish(v.boolean(), true),
  autoSaveSlip: v.nullish(v.boolean(), false),
  tilesVersion: v.nullish(text, ''),
})

export type CorvaneSession = v.InferOutput<typeof corvaneSession>

/** What lending's pages stand on. */
export class CorvaneJourney extends Journey<CorvaneSession> {
  readonly preferences = new Preferences()
  /** What the link of this start says about a bill that waits for a loan. */
  bill = { source: '', amount: '' }
  /** Where the bank tells what it does with what it knows of the customer. */
  privacyNotice = ''
  /** What is open and tells what the customer owes. */
  readonly debts = new Set<{ update(): unknown }>()

  constructor(
    ground: Ground,
    settings: Pick<JourneySettings<CorvaneSession>, 'session' | 'api' | 'addresses'>,
  ) {
    super(ground, {
      ...settings,
      customer: settings.session.userId,
      theme: css.theme ?? '',
      popupCards: true,
      leavablePopups: true,
      analytics: {
        channel: 'channel.analytics/firebase',
        always: () => ({ device_id: settings.session.deviceId }),
      },
      failure: {
        title: 'กรุณาลองอีกครั้ง',
        description: 'เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง',
      },
    })
    const { tilesVersion } = settings.session
    if (tilesVersion) this.preferences.write('tilesVersion', tilesVersion)
  }

  /** The bank may give one of both alone. */
  override wordsFor({ refused }: Unanswered): Words {
    const { title, description } = this.settings.failure
    // The bank writes a line break as two signs.
    const told = refused?.desc.replaceAll('\\n', '\n')
    return { title: refused?.head || title, description: told || description }
  }

  /** The host takes the customer through a payment. What they owe is told anew once they're back. */
  openPayment(method: string, payment: Arguments) {
    void untilBack(this.platform.state).then(() => {
      for (const page of this.debts) page.update()
    })
    this.tellHost(method, payment, 'Exception in invoking Method channel')
  }

  /** Where the customer's photograph lies; empty when the host knows of none. */
  get portrait() {
    const { apiBaseURL, profileImage } = this.session
    return profileImage && `${serverAddress(apiBaseURL)}v1${profileImage}`
  }

  /** Where the customer came from: the source of the last link that named one. */
  get entryPoint() {
    return this.preferences.read('entrypoint')
  }

  /** The version of the host's tiles, which many requests name. A hand-off without one leaves it as it was. */
  get tilesVersion() {
    return this.preferences.read('tilesVersion') ?? ''
  }
}
