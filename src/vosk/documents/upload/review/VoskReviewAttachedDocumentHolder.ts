import { signal } from '@preact/signals'
import { logIn } from '../../../../journey/logIn'
import { PageHolder } from '../../../../journey/PageHolder'
import {
  VoskDocumentsSubmittedPage,
  VoskUploadDocumentListPage,
  VoskUploadDocumentPage,
} from '../../../doors'
import { tellMiss } from '../../../doubtSubmission'
import { byOrder } from '../../../parts/byOrder'
import { dialogTextKeys } from '../../../parts/dialogKeys'
import type { VoskJourney } from '../../../VoskJourney'
import {
  allFilesOf,
  countOf,
  type Document,
  type Group,
  type GroupCode,
  groupCodes,
  missingOf,
  nextAfter,
  sectionsByPerson,
  sectionsByTitle,
  sectionsToSend,
  type Wanted,
} from '../documents'
import { findWanted } from '../findWanted'
import { inquiryDocumentsSubmitted, postSubmitDocument } from '../operations'

export interface ReviewInput {
  /** The groups of which the bank wants more, when it isn't the first time. */
  followUp?: readonly GroupCode[] | undefined
  done(): void
}

const popupKeys = dialogTextKeys('reviewAttachedDoc.errorDialog')

/** There is nothing that the customer could send themselves. */
const ofOthers = {
  title: 'ยังขาดเอกสารของผู้กู้ร่วม',
  description: 'กรุณาแจ้งผู้กู้ร่วมให้ส่งเอกสาร',
}

/**
 * When the bank got others before these, by its own clock: a phone's may be wrong. While it isn't known whether these
 * have arrived, that outlives the page, and a hand-over too.
 */
const earlier = new Map<string, string>()

/** Shows what the bank is about to get, and hands it in. */
export class VoskReviewAttachedDocumentHolder extends PageHolder<VoskJourney, ReviewInput> {
  readonly wanted = signal<Wanted | undefined>(undefined)
  /** The bank may have more, or less, than the page shows. */
  private stale = true

  override start() {
    this.note('VOSK_10_6_Doc_Upload_Review')
    return this.load()
  }

  private async load() {
    this.stale = true
    const reply = await this.during(() => findWanted(this.journey, this.input))
    const documents = (reply.ok && reply.data?.documents) || []
    const groups = documents.filter(({ groupCode }) => groupCodes.includes(groupCode as GroupCode))
    if (reply.ok && groups.some((group) => this.canHandIn(group))) {
      this.wanted.value = reply.data
      this.stale = false
      return
    }
    const waits = groups.some((group) => group.documentsList?.some(({ type }) => type === 'C'))
    await (waits ? this.tell(ofOthers, popupKeys) : this.fail(reply.ok ? {} : reply, popupKeys))
    if (!this.wanted.value) this.input.done()
  }

  /** Whether any documents of a group are the customer's to send, or have files already. */
  private canHandIn(group: Group) {
    return (
      sectionsToSend(group, this.journey.isCoBorrower).length > 0 ||
      group.documentsList?.some((document) => linesOf(group, document).length)
    )
  }

  /** What there is to read, group by group. */
  get groups() {
    const isCoBorrower = this.wanted.value?.borrowerType === 'C'
    return groupCodes.flatMap((code) => {
      const group = this.wanted.value?.documents?.find(({ groupCode }) => groupCode === code)
      if (!group || (code === 'DOCUMENT_APPRAISAL' && !this.input.followUp)) return []
      // A co-borrower has no others to tell apart, but in the papers that prove who they are.
      const plain = isCoBorrower && code !== 'DOCUMENT_PERSONAL'
      const documents = group.documentsList ?? []
      const sections = plain
        ? sectionsByTitle(documents)
        : sectionsByPerson(documents, 'MCO', 'MCO')
      const told = sections.map((section) => ({
        ...section,
        title: plain || code === 'DOCUMENT_INCOME' ? '' : section.title,
        lines: byOrder(section.documents, ({ sortSequence }) => sortSequence).flatMap((document) =>
          linesOf(group, document),
        ),
      }))
      const shown = plain ? told.filter(({ lines }) => lines.length) : told
      return shown.length ? [{ code, sections: shown }] : []
    })
  }

  async edit(groupCode: GroupCode) {
    const { followUp } = this.input
    const { navigator } = this.journey
    await this.heard(
      navigator.push(VoskUploadDocumentPage, { groupCode, followUp, reviewed: true }),
    )
    await this.load()
  }

  /** A group that lacks what is needed. What is never asked of the customer isn't missed. */
  private get incomplete() {
    const { followUp } = this.input
    const start = 'DOCUMENT_PERSONAL'
    const way: readonly string[] = followUp ?? [
      start,
      nextAfter(start, { ...this.journey.application, followUp }),
    ]
    const lacks = (code: GroupCode) =>
      this.wanted.value?.documents?.some(
        (group) => group.groupCode === code && missingOf(group, this.journey.isCoBorrower).length,
      )
    return groupCodes.find((code) => way.includes(code) && lacks(code))
  }

  async submit() {
    // Nobody hands in what they haven't seen.
    if (this.stale) return this.load()
    if (this.incomplete) return this.edit(this.incomplete)
    this.note('VOSK_10_6_1_Doc_Upload_Review_Next')
    const { leadsAppId, productType } = this.journey.application
    if (!(await this.heard(logIn(this.journey)))) return
    const fileType = this.input.followUp ? '4' : '3'
    const args = { leadsAppId, productType, fileType }
    const files = allFilesOf(this.wanted.value).map(({ documentId }) => documentId)
    const key = [leadsAppId, fileType, ...files].join()
    // At first there were none.
    const others = () => (this.input.followUp ? this.during(() => this.latest()) : '')
    const before = earlier.get(key) ?? (await others())
    // Whether these have arrived couldn't be told later.
    if (before === undefined) return this.fail({}, popupKeys)
    earlier.set(key, before)
    const outcome = await this.send(postSubmitDocument, args, async () => {
      const latest = await this.latest()
      return latest === undefined ? undefined : latest !== before
    })
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    earlier.delete(key)
    void this.journey.navigator.replace(
      VoskDocumentsSubmittedPage,
      { justNow: true },
      VoskUploadDocumentListPage,
    )
  }

  /** When the bank got documents last; nothing when it can't be asked. */
  private async latest() {
    const { api, application } = this.journey
    const { applicationId, leadsAppId } = application
    const reply = await api.call(inquiryDocumentsSubmitted, { applicationId, leadsAppId })
    if (!reply.ok && reply.failed) return undefined
    return (reply.ok && reply.data?.submittedDatetime) || ''
  }

  private note(event: string) {
    const { mfFlag, maritalFlag = '', occupationGroup = '' } = this.wanted.value ?? {}
    this.track(event, {
      MF_project: mfFlag === '1' ? 'Yes' : 'No',
      marital_status: maritalFlag,
      occupation_group: occupationGroup,
    })
  }
}

/** A document with how many files the bank has of it, if any. */
function linesOf(group: Group, document: Document) {
  const count = countOf(group, document)
  return count ? [`${document.documentName ?? ''} (${count})`] : []
}
