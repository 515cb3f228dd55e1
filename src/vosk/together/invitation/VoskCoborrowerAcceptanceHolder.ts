import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskPersonalInformationPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { goHome } from '../../goHome'
import { openNextPage } from '../../openNextPage'
import { dialogKeys } from '../../parts/dialogKeys'
import { openSalesheet } from '../../parts/openSalesheet'
import { inquiryVOSKProductList } from '../../parts/operations'
import type { Application, VoskJourney } from '../../VoskJourney'
import { inquiryCoBorrowerAcceptance, postCoBorrowerAcceptance } from '../operations'
import { keepInvitation, recallInvitation } from './keptInvitation'
import { VoskCoborrowerAcceptedPage } from './VoskCoborrowerAcceptedPage'
import { VoskCoborrowerDeclinedPage } from './VoskCoborrowerDeclinedPage'

export interface InvitationInput {
  /** The invitation is known by the number in the link, and not yet by the application's own. */
  fromLink?: boolean
  productName?: string
  done(): void
}

const key = (name: string) => `VOSKCoborrowerAcceptancePageKey.${name}`
const popupKeys = dialogKeys(key('errorDialog'))

const alreadyAccepted = 1041
const tooLate = 3001

const notFound = {
  title: 'ไม่พบคำขอสินเชื่อ',
  description: 'ไม่สามารถดำเนินการต่อจากคำเชิญนี้ได้ ดูสถานะการสมัครได้ที่หน้าหลัก',
}

const questions = {
  Y: {
    title: 'ตกลงเป็นผู้กู้ร่วม',
    description: 'หากคุณตกลง คำขอสมัครสินเชื่อนี้ จะถูกดำเนินการต่อ โดยมีคุณเป็นผู้กู้ร่วม',
    button: 'ตกลง',
    event: 'VOSK_Loan_Co_borrower_Acceptance',
    word: 'accept',
  },
  N: {
    title: 'ปฏิเสธการเป็นผู้กู้ร่วม',
    description: 'หากคุณปฏิเสธ คุณจะไม่ถูกเพิ่ม เป็นผู้กู้ร่วมในคำขอสมัครสินเชื่อนี้',
    button: 'ปฏิเสธ',
    event: 'VOSK_Loan_Co_borrower_Decline',
    word: 'decline',
  },
}

/** Somebody is asked to borrow with the one who applies. */
export class VoskCoborrowerAcceptanceHolder extends PageHolder<VoskJourney, InvitationInput> {
  /** Nothing until the bank has answered. */
  readonly invitation = signal<DataOf<typeof inquiryCoBorrowerAcceptance.data> | undefined>(
    undefined,
  )

  /** The invitation goes by one of the two numbers. */
  private get asked() {
    const { applicationId, leadsAppId } = this.journey.application
    return this.input.fromLink ? { leadsAppId } : { applicationId }
  }

  override async start() {
    const { journey, input } = this
    const reply = await this.ask(inquiryCoBorrowerAcceptance, this.asked)
    if (reply.ok) {
      const { applicationId, productType } = reply.data
      this.join({ applicationId, productType })
      if (journey.application.applicationId) {
        void keepInvitation(journey)
        this.invitation.value = reply.data
        return
      }
    } else if (reply.refused?.code === alreadyAccepted) {
      return this.goOn()
    }
    await this.fail(reply.ok ? {} : reply, popupKeys)
    input.done()
  }

  /** The customer has accepted before. Their products tell how far they have come since. */
  private async goOn() {
    const { journey, input } = this
    const { application } = journey
    // The products themselves have just led here.
    if (!input.fromLink && !this.invitation.value) return this.begin(application)
    const { leadsAppId } = application
    const reply = await this.ask(inquiryVOSKProductList, {})
    const products = reply.ok ? reply.data?.tiles : []
    const product = products?.find((one) => one.leadsAppId === leadsAppId)
    if (product) {
      const { nextPageCode, name } = product
      this.join({ ...product, borrowerType: 'C' })
      await this.heard(openNextPage(journey, nextPageCode, 'DEEPLINK', name, true))
      return goHome(journey)
    }
    const kept = application.applicationId
      ? application
      : await this.heard(recallInvitation(journey))
    if (kept.applicationId) return this.begin(kept)
    if (reply.ok) {
      await this.tell(notFound, popupKeys)
      return goHome(journey)
    }
    await this.fail(reply, popupKeys)
    input.done()
  }

  private begin(application: Partial<Application>) {
    this.join({ ...application, borrowerType: 'C' })
    void this.journey.navigator.reset(VoskPersonalInformationPage, {})
  }

  /** The application is somebody else's, and so the customer counts as referred. */
  private join(application: Partial<Application>) {
    const { journey } = this
    journey.add(application)
    journey.turnIntoReferral()
    journey.customerType = 'REFERRAL'
  }

  readAboutLoan(loanType: string) {
    const { navigator, application } = this.journey
    const name = this.input.productName || loanType
    return openSalesheet(navigator, name, application.productType)
  }

  async answer(acceptanceStatus: 'Y' | 'N') {
    const { title, description, button, event, word } = questions[acceptanceStatus]
    const { journey } = this
    const { navigator } = journey
    const chosen = await this.askCustomer({
      title,
      description,
      primary: { label: button, key: key('custonDialogTopBtn') },
      secondary: { label: 'กลับ', key: key('custonDialogBottomBtn') },
      even: true,
      keys: { title: key('custonDialogTitle'), description: key('custonDialogDesc') },
    })
    if (chosen !== 'primary') return
    this.track(event, { accept_decline: word })
    const { applicationId, productType } = journey.application
    const args = { applicationId, productType, acceptanceStatus }
    const outcome = await this.send(postCoBorrowerAcceptance, args, () =>
      this.isAnswered(acceptanceStatus),
    )
    if (outcome.is !== 'done') {
      const { refused } = outcome
      // They may have accepted on another phone meanwhile.
      if (refused && (await this.during(() => this.isAnswered(acceptanceStatus)))) {
        return this.goOn()
      }
      await this.heard(tellMiss(journey, outcome, popupKeys))
      if (refused?.code !== tooLate) return
    }
    // What is answered can't be answered again, so nothing of it stays below the next page.
    if (outcome.is === 'done' && acceptanceStatus === 'Y') {
      journey.add({ borrowerType: 'C' })
      void navigator.reset(VoskCoborrowerAcceptedPage, { dueDate: outcome.data?.dueDate })
    } else void navigator.reset(VoskCoborrowerDeclinedPage, {})
  }

  /** Whether the bank has that answer. An invitation that still stands has none; of a decline it says nothing more. */
  private async isAnswered(acceptanceStatus: 'Y' | 'N') {
    const reply = await this.journey.api.call(inquiryCoBorrowerAcceptance, this.asked)
    if (reply.ok) return false
    const accepted = acceptanceStatus === 'Y' && reply.refused?.code === alreadyAccepted
    return accepted || undefined
  }
}
