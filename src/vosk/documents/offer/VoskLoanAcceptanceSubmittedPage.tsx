import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder, useStateHolder } from '../../../journey/PageHolder'
import { goHome } from '../../goHome'
import { MessagePage } from '../../parts/MessagePage'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryLoanAcceptanceSubmitted } from './operations'

export interface AnsweredOffer {
  acceptanceStatus: string
  productType: string
  done(): void
}

const key = (name: string) => `VOSKLoanAcceptanceSubmittedKey.${name}`

class VoskLoanAcceptanceSubmittedHolder extends PageHolder<VoskJourney, AnsweredOffer> {
  readonly words = signal<DataOf<typeof inquiryLoanAcceptanceSubmitted.data> | undefined>(undefined)

  override async start() {
    const { productType, acceptanceStatus } = this.input
    const reply = await this.ask(inquiryLoanAcceptanceSubmitted, { productType, acceptanceStatus })
    if (reply.ok) this.words.value = reply.data
    else await this.fail(reply, key('singleActionDialog'))
  }
}

/** Confirms the customer's answer to an offer. It leads home, whether or not the bank has words for it. */
export function VoskLoanAcceptanceSubmittedPage(input: AnsweredOffer) {
  const holder = useStateHolder(VoskLoanAcceptanceSubmittedHolder, input)
  const words = holder.words.value
  return (
    <MessagePage
      icon="ic_purple_check_outline"
      text={words?.textArea}
      values={{ acceptDate: words?.acceptDate ?? '' }}
      buttons={[
        { label: 'กลับหน้าหลัก', key: key('backToLandingButton'), run: () => goHome(holder.journey) },
      ]}
      keys={{ icon: key('checkIcon'), text: key('textArea') }}
    />
  )
}
