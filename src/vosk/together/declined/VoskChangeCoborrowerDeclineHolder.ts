import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import {
  VoskLoanAcceptanceSubmittedPage,
  VoskLoanInformationPage,
  VoskSubmitResultPage,
  VoskWaitCoborrowerPage,
} from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { postPreautoAdviceLoanAcceptanceCancel } from '../../parts/operations'
import type { VoskJourney } from '../../VoskJourney'
import { VoskAddCoborrowerPage } from '../add/VoskAddCoborrowerPage'
import {
  inquiryChangeCoborrowerFromRejected,
  inquiryCommonConfiguration,
  postContinueFromCoBorrowerRejected,
} from '../operations'

const key = (name: string) => `VOSKChangeCoborrowerDeclinePageKey.${name}`
const popupKeys = {
  title: key('titleDialog'),
  description: key('contentDialog'),
  button: key('actionDialog'),
}

interface Decline {
  text: string
  left: DataOf<typeof inquiryChangeCoborrowerFromRejected.data>
}

/** Who was invited has declined, and the customer decides what becomes of the application. */
export class VoskChangeCoborrowerDeclineHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** Nothing until the bank has answered. */
  readonly decline = signal<Decline | undefined>(undefined)

  override async start() {
    const { journey, input } = this
    const { leadsAppId } = journey.application
    const [words, left] = await Promise.all([
      this.ask(inquiryCommonConfiguration, {
        groupName: 'CO_BORROWER_REJECTED',
        keyName: 'REJECTED',
        // The words are the same for every product.
        productType: '',
      }),
      this.ask(inquiryChangeCoborrowerFromRejected, { leadsAppId }),
    ])
    if (words.ok && left.ok) {
      journey.add({ productType: left.data.productType })
      // Somebody was asked to borrow too, which the link alone may not tell.
      if (!journey.application.flowType) journey.turnIntoReferral()
      const text = words.data?.map(({ textArea }) => textArea).join('') ?? ''
      this.decline.value = { text, left: left.data }
      return
    }
    await this.fail([words, left].find((reply) => !reply.ok) ?? {}, popupKeys)
    input.done()
  }

  async goOnAlone({ left }: Decline) {
    const { journey } = this
    const { navigator } = journey
    this.track('VOSK_Loan_Apply_alone')
    // Others may still agree.
    if (left.coborrowerPendingFlag === 'Y') {
      return navigator.push(VoskWaitCoborrowerPage, { later: true })
    }
    const { leadsAppId } = journey.application
    const outcome = await this.send(postContinueFromCoBorrowerRejected, { leadsAppId })
    if (outcome.is !== 'done') return tellMiss(journey, outcome, popupKeys)
    const { applicationId, loanStatus } = outcome.data ?? {}
    journey.add({ applicationId })
    if (loanStatus !== 'PRE AUTO') return navigator.reset(VoskLoanInformationPage, {})
    return navigator.reset(VoskSubmitResultPage, {})
  }

  inviteAnother() {
    this.track('VOSK_Loan_Change_co_borrower')
    return this.journey.navigator.push(VoskAddCoborrowerPage, { instead: true })
  }

  async cancel() {
    const { navigator, application } = this.journey
    const answer = await this.askCustomer({
      title: 'ยกเลิกคำขอสินเชื่อ',
      description: 'คุณต้องการยกเลิกคำขอสินเชื่อนี้หรือไม่',
      primary: { label: 'ยกเลิก', key: key('onCancelDialogCTAButton') },
      secondary: { label: 'กลับ', key: key('onCancelDialogBackButton') },
      even: true,
      keys: popupKeys,
    })
    if (answer !== 'primary') return
    this.track('VOSK_Loan_Cancel_Loan')
    const { leadsAppId, productType } = application
    const outcome = await this.send(postPreautoAdviceLoanAcceptanceCancel, { leadsAppId })
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    const cancelled = { productType, acceptanceStatus: 'DECLINE' }
    return navigator.reset(VoskLoanAcceptanceSubmittedPage, cancelled)
  }
}
