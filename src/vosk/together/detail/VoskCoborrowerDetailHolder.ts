import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskPersonalInformationPage } from '../../doors'
import { deleteCoborrower } from '../../parts/operations'
import {
  askToDelete,
  type Coborrower,
  inquiryCreditLineIncrease,
} from '../../parts/people/operations'
import { VoskPdfViewerPage } from '../../parts/VoskPdfViewerPage'
import type { VoskJourney } from '../../VoskJourney'
import { VoskAddCoborrowerPage } from '../add/VoskAddCoborrowerPage'
import { inquiryPDFContent } from '../operations'

const popupKey = 'VOSKCoborrowerDetailPageKey.singleActionDialog'

/** Who borrows with the customer, before the application begins. */
export class VoskCoborrowerDetailHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** The texts come with the first answer alone. Nothing until then. */
  readonly words = signal<DataOf<typeof inquiryCreditLineIncrease.data> | undefined>(undefined)
  readonly people = signal<Coborrower[]>([])
  readonly most = signal(0)

  override async start() {
    const { journey } = this
    const { applicationId, productType } = journey.application
    const reply = await this.ask(inquiryCreditLineIncrease, {
      contentType: ['VoskProductIntroduction', 'VoskCommonConfiguration'],
      getContentFlag: !this.words.value,
      productType,
      applicationId,
    })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.words.value || this.input.done()
    }
    const { coborrower = [], maxCoborrower = this.most.value } = reply.data
    this.words.value ??= reply.data
    this.people.value = coborrower
    this.most.value = maxCoborrower
    if (coborrower.length) journey.add({ flowType: 'MORTGAGE', isReferral: '1' })
  }

  async add() {
    this.track('VOSK_Loan_Add_co_borrower', {
      entry_point: 'occupation_information_repayOption_addCoborrower',
    })
    await this.heard(this.journey.navigator.push(VoskAddCoborrowerPage, {}))
    await this.start()
  }

  async remove({ coborrowerId = '' }: Partial<Coborrower>) {
    if (!(await this.heard(askToDelete(this.journey, 'VOSKCoborrowerDetailPageKey')))) return
    if (!(await this.delete({ coborrowerId, deleteAllFlag: false }))) return
    this.people.value = this.people.value.filter((person) => person.coborrowerId !== coborrowerId)
  }

  /** Whoever was added is no part of the application then. */
  async skip() {
    if (this.people.value.length) {
      const answer = await this.heard(
        this.journey.overlay.ask({
          title: 'ข้ามโดยไม่เพิ่มผู้กู้ร่วม',
          description: 'หากคุณข้าม ผู้ที่คุณเพิ่มไว้จะไม่ถูกเพิ่มเป็นผู้กู้ร่วมในคำขอสมัครสินเชื่อนี้',
          primary: { label: 'ข้าม', key: 'VOSKCoborrowerDetailPageKey.onSkipDialogFirstButton' },
          secondary: { label: 'กลับ', key: 'VOSKCoborrowerDetailPageKey.onSkipDialogSecondButton' },
        }),
      )
      if (answer !== 'primary') return
      if (!(await this.delete({ coborrowerId: '', deleteAllFlag: true }))) return
      this.people.value = []
    }
    this.goOn()
  }

  goOn() {
    void this.journey.navigator.push(VoskPersonalInformationPage, {})
  }

  readTerms() {
    const { navigator, application } = this.journey
    return navigator.push(VoskPdfViewerPage, {
      title: 'การสมัครขอสินเชื่อแบบมีผู้กู้ร่วม',
      operation: inquiryPDFContent,
      args: { productType: application.productType, contentType: 'COBORROWER_DETAIL' },
      keys: 'VOSKPDFViewerPageKey',
    })
  }

  private async delete(whom: { coborrowerId: string; deleteAllFlag: boolean }) {
    const { applicationId } = this.journey.application
    const reply = await this.ask(deleteCoborrower, { applicationId, ...whom })
    if (!reply.ok) await this.fail(reply, popupKey)
    return reply.ok
  }
}
