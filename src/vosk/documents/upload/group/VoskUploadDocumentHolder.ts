import { signal } from '@preact/signals'
import type { Words } from '../../../../journey/Journey'
import type { Navigator } from '../../../../ui/Navigator'
import { VoskAppraisalSchedulePage, VoskUploadDocumentPage } from '../../../doors'
import { dialogKeys } from '../../../parts/dialogKeys'
import { VoskBusinessDocumentPage } from '../business/VoskBusinessDocumentPage'
import { VoskTakePhotoPage } from '../camera/VoskTakePhotoPage'
import {
  type Appraisal,
  allFilesOf,
  asksForAny,
  type Document,
  type Group,
  type GroupCode,
  isOfBusiness,
  missingOf,
  newFilesOf,
  nextAfter,
  type Request,
  sectionsToSend,
  type Wanted,
} from '../documents'
import { findWanted } from '../findWanted'
import { IntakeHolder } from '../intake/IntakeHolder'
import { type Method, MethodSheet } from '../intake/MethodSheet'
import { deleteUploadDocument } from '../operations'
import { VoskReviewAttachedDocumentPage } from '../review/VoskReviewAttachedDocumentPage'

export interface UploadGroupInput {
  groupCode: GroupCode
  /** The groups of which the bank wants more, when it isn't the first time. */
  followUp?: readonly GroupCode[] | undefined
  appraisal?: Appraisal
  /** Whether the customer only changes what they were about to hand in. */
  reviewed?: boolean
  done(): void
}

/** What the events of a group say besides is known only after the page's first event has left. */
const events = {
  DOCUMENT_APPRAISAL: {
    screen: 'VOSK_10_1_Doc_Upload_Appraisal_Doc',
    next: 'VOSK_10_1_1_Doc_Up_Appraisal_Doc_Next',
    about: (wanted?: Wanted) => ({ MF_project: wanted?.mfFlag === '1' ? 'Yes' : 'No' }),
  },
  DOCUMENT_PERSONAL: {
    screen: 'VOSK_10_4_Doc_Upload_Personal_Doc',
    next: 'VOSK_10_4_1_Doc_Upload_Personal_Doc_Next',
    about: (wanted?: Wanted) => ({ marital_status: wanted?.maritalFlag ?? '' }),
  },
  DOCUMENT_INCOME: {
    screen: 'VOSK_10_5_Doc_Upload_Income_Doc',
    next: 'VOSK_10_5_1_Doc_Upload_Income_Doc_Next',
    about: (wanted?: Wanted) => ({ occupation_group: wanted?.occupationGroup ?? '' }),
  },
}

/** What the customer reads when something was done, and the list can't be had. Nothing is handed in yet. */
const unlisted = (title: string) => ({
  title,
  description: 'ไม่สามารถแสดงรายการไฟล์ได้ในขณะนี้ กรุณากดถัดไปเพื่อส่งเอกสารต่อ',
})

/** Gathers the files of one group of documents. */
export class VoskUploadDocumentHolder extends IntakeHolder<UploadGroupInput> {
  protected readonly popupKeys = dialogKeys('VOSKUploadDocPageKey.singleActionDialog')
  readonly wanted = signal<Wanted | undefined>(undefined)
  /**
   * Counts how often the customer wanted to go on too early. From then on they read what is missing; who was about to
   * hand all in reads it at once.
   */
  readonly refusals = signal(this.input.reviewed ? 1 : 0)
  /** The bank may have more, or less, than the page shows. */
  private stale = true

  override start() {
    const { groupCode } = this.input
    const { screen, about } = events[groupCode]
    const stage = groupCode === 'DOCUMENT_APPRAISAL' && { document_stage: '' }
    this.track(screen, { ...stage, ...about() })
    return this.load()
  }

  /**
   * Hands back whether the page shows what the bank has. After something that went well the customer reads `excuse`
   * when it can't.
   */
  private async load(excuse?: Words) {
    this.stale = true
    const reply = await this.during(() => findWanted(this.journey, this.input))
    if (!reply.ok) {
      await (excuse ? this.tell(excuse, this.popupKeys) : this.fail(reply, this.popupKeys))
      if (!this.wanted.value) this.input.done()
      return false
    }
    if (!reply.data?.documents?.some((group) => this.sectionsOf(group).length)) {
      await this.pass()
      return false
    }
    this.wanted.value = reply.data
    this.stale = false
    return true
  }

  get groups() {
    return this.wanted.value?.documents ?? []
  }

  sectionsOf(group: Group) {
    return sectionsToSend(group, this.journey.isCoBorrower)
  }

  missingOf(group: Group) {
    return missingOf(group, this.journey.isCoBorrower)
  }

  async add(document: Document): Promise<unknown> {
    // What seems to be missing may have arrived: the customer looks again first.
    if (this.stale) return this.load()
    const method = await this.heard(this.journey.navigator.sheet(MethodSheet, { document }))
    if (!method || !this.wanted.value) return
    const { groupCode, followUp } = this.input
    const request = { document, groupCode, followUp, wanted: this.wanted.value }
    const outcome = await this.sendBy(method, request)
    if (outcome === 'sent') return this.load(unlisted('อัปโหลดไฟล์แล้ว'))
    if (outcome) return this.lookFor(request)
  }

  /** Looks whether a file has arrived after all. The customer, who has waited long enough, isn't held up by it. */
  private async lookFor(request: Request) {
    this.stale = true
    const reply = await this.heard(findWanted(this.journey, request))
    // Until it's there, the next press looks again.
    if (!this.stale || !reply.ok || !newFilesOf(request, reply.data).length) return
    this.wanted.value = reply.data
    this.stale = false
  }

  private sendBy(method: Method, request: Request) {
    const { navigator } = this.journey
    if (isOfBusiness(request.document)) {
      return this.heard(navigator.push(VoskBusinessDocumentPage, { request, method }))
    }
    if (method === 'camera') return this.heard(navigator.push(VoskTakePhotoPage, { request }))
    return method === 'gallery' ? this.sendPicture(request) : this.sendPdf(request)
  }

  async remove(documentId: string) {
    if (this.stale && !(await this.load())) return
    // It may be gone already.
    if (!allFilesOf(this.wanted.value).some((file) => file.documentId === documentId)) return
    const key = 'VOSKUploadDocPageKey.deletePopup'
    const answer = await this.askCustomer({
      title: 'คุณต้องการลบไฟล์นี้',
      description: '',
      keys: { title: `${key}Title`, description: `${key}Content` },
      primary: { label: 'ลบ', key: `${key}RightButton` },
      secondary: { label: 'ยกเลิก', key: `${key}LeftButton` },
    })
    if (answer !== 'primary') return
    const { applicationId } = this.journey.application
    const outcome = await this.send(
      deleteUploadDocument,
      { documentId, applicationId },
      async () => {
        const reply = await findWanted(this.journey, this.input)
        if (!reply.ok) return undefined
        return !allFilesOf(reply.data).some((file) => file.documentId === documentId)
      },
    )
    if (outcome.is === 'refused') await this.fail(outcome, this.popupKeys)
    else await this.load(outcome.is === 'done' ? unlisted('ลบไฟล์แล้ว') : undefined)
  }

  async next() {
    const { groupCode, reviewed, done } = this.input
    if (this.stale && !(await this.load())) return
    const wanted = this.wanted.value
    if (!wanted) return
    const { next, about } = events[groupCode]
    this.track(next, about(wanted))
    if (this.groups.some((group) => this.missingOf(group).length)) {
      this.refusals.value++
      return
    }
    if (reviewed) return done()
    const { navigator } = this.journey
    await this.heard(this.goOn((page, input) => navigator.push(page, input)))
    // The review may have led to these documents too.
    await this.load()
  }

  /** Opens what follows. */
  private goOn(open: Navigator['push']): Promise<unknown> {
    const { groupCode, followUp, appraisal } = this.input
    // The day may have been booked since the list came.
    const { isScheduleFlag = appraisal?.isScheduleFlag, leadsAppId } = this.wanted.value ?? {}
    const { application } = this.journey
    const step = nextAfter(groupCode, { ...application, ...appraisal, isScheduleFlag, followUp })
    if (step === 'review') return open(VoskReviewAttachedDocumentPage, { followUp })
    if (step === 'schedule') return open(VoskAppraisalSchedulePage, { leadsAppId })
    return open(VoskUploadDocumentPage, { groupCode: step, followUp })
  }

  /** There is nothing to upload here: what follows comes in the place of this page. */
  private async pass() {
    const { reviewed, followUp, done } = this.input
    // Whoever comes back to it goes further back.
    if (reviewed || this.wanted.value) return done()
    // One group may need nothing. When none does, something is wrong: the customer was told what to send.
    const all = await this.during(() => findWanted(this.journey, { followUp }))
    if (!all.ok || !asksForAny(all.data)) {
      await this.fail(all.ok ? {} : all, this.popupKeys)
      return done()
    }
    const { navigator } = this.journey
    void this.goOn((page, input) => navigator.replace(page, input))
  }
}
