import { signal } from '@preact/signals'
import { VoskPersonalInformationPage } from '../../doors'
import { dialogKeys } from '../../parts/dialogKeys'
import { type Borrowers, inquiryCreditLineIncrease } from '../../parts/people/operations'
import { PeopleHolder } from '../../parts/people/PeopleHolder'
import { VoskPdfViewerPage } from '../../parts/VoskPdfViewerPage'
import { inquiryPDFContent } from '../operations'

const key = (name: string) => `VOSKCoborrowerDetailPageKey.${name}`

/** Who borrows with the customer, before the application begins. */
export class VoskCoborrowerDetailHolder extends PeopleHolder<{ done(): void }> {
  /** The texts come with the first answer alone. Nothing until then. */
  readonly words = signal<Borrowers | undefined>(undefined)
  readonly most = signal(0)
  protected readonly popups = {
    failure: dialogKeys(key('singleActionDialog')),
    removal: key('onDeleteDialog'),
  }
  protected readonly origin = {
    entry_point: 'occupation_information_repayOption_addCoborrower',
  }

  protected override async load() {
    const { journey } = this
    const { applicationId, productType } = journey.application
    const reply = await this.ask(inquiryCreditLineIncrease, {
      contentType: ['VoskProductIntroduction', 'VoskCommonConfiguration'],
      getContentFlag: !this.words.value,
      productType,
      applicationId,
    })
    if (!reply.ok) return reply
    const { coborrower = [], maxCoborrower = this.most.value } = reply.data ?? {}
    this.words.value ??= reply.data ?? {}
    this.people.value = coborrower
    this.most.value = maxCoborrower
    if (coborrower.length) journey.turnIntoReferral()
  }

  /** Whoever was added is no part of the application then. */
  async skip() {
    // Who was added meanwhile is seen before they're let go.
    if (this.stale && (!(await this.reload()) || this.people.value.length)) return
    if (this.people.value.length) {
      const answer = await this.askCustomer({
        title: 'ข้ามโดยไม่เพิ่มผู้กู้ร่วม',
        description: 'หากคุณข้าม ผู้ที่คุณเพิ่มไว้จะไม่ถูกเพิ่มเป็นผู้กู้ร่วมในคำขอสมัครสินเชื่อนี้',
        primary: { label: 'ข้าม', key: key('onSkipDialogFirstButton') },
        secondary: { label: 'กลับ', key: key('onSkipDialogSecondButton') },
        even: true,
        keys: {
          popup: key('onSkipDialog'),
          title: key('onSkipDialogTitle'),
          description: key('onSkipDialogContent'),
        },
      })
      if (answer !== 'primary') return
      if (!(await this.delete({ coborrowerId: '', deleteAllFlag: true }))) return
      this.people.value = []
    }
    void this.next()
  }

  async next() {
    await this.heard(this.journey.navigator.push(VoskPersonalInformationPage, {}))
    // Somebody may have been added there. Without a line the customer finds the page as they left it.
    this.stale = (await this.load()) !== undefined
  }

  /** Whatever way to a higher limit was chosen before was chosen without them. */
  protected override added() {
    super.added()
    this.journey.forget('needMoreLine')
  }

  readTerms() {
    const { navigator, application } = this.journey
    return navigator.push(VoskPdfViewerPage, {
      title: 'การสมัครขอสินเชื่อแบบมีผู้กู้ร่วม',
      operation: inquiryPDFContent,
      args: { productType: application.productType, contentType: 'COBORROWER_DETAIL' },
      keys: 'VOSKPDFViewerPageKey',
      popupKeys: dialogKeys('VOSKPDFViewerPageKey.singleActionDialog'),
    })
  }

  protected override delete(whom: { coborrowerId: string; deleteAllFlag?: boolean }) {
    return super.delete({ deleteAllFlag: false, ...whom })
  }
}
