import { signal } from '@preact/signals'
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import { VoskDocumentsSubmittedPage, VoskUploadDocumentPage } from '../../../doors'
import { byOrder } from '../../../parts/byOrder'
import { dialogKeys } from '../../../parts/dialogKeys'
import type { VoskJourney } from '../../../VoskJourney'
import { type GroupCode, groupCodes } from '../documents'
import { inquiryUploadDocumentList } from '../operations'
import { VoskReviewAttachedDocumentPage } from '../review/VoskReviewAttachedDocumentPage'

type Needed = DataOf<typeof inquiryUploadDocumentList.data>

/** Tells which documents the bank needs, and leads to the first ones. */
export class VoskUploadDocumentListHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly needed = signal<Needed | undefined>(undefined)

  override start() {
    this.track('VOSK_10_Doc_Upload_List')
    return this.load()
  }

  private async load() {
    const reply = await this.ask(inquiryUploadDocumentList, {
      applicationId: this.journey.application.applicationId,
      uploadFlag: '0',
      followupFlag: null,
    })
    if (!reply.ok) {
      await this.fail(reply, dialogKeys('VOSKUploadDocListPageKey.singleActionDialog'))
      if (!this.needed.value) this.input.done()
      return
    }
    if (reply.data.documentInfo?.userSubmitDoc === 'Y') {
      return void this.journey.navigator.replace(VoskDocumentsSubmittedPage, {})
    }
    this.needed.value = reply.data
  }

  get info() {
    const info: Partial<NonNullable<Needed['documentInfo']>> = this.needed.value?.documentInfo ?? {}
    const { isCoBorrower, application } = this.journey
    // Who only joins isn't always told so again. Without `isReferral`, others may have to prove their income.
    const known = isCoBorrower || info.isReferral ? application.borrowerType : ''
    return { ...info, borrowerType: info.borrowerType ?? known }
  }

  /** The bank asks for more than it got at first. */
  get isFollowUp() {
    return this.info.followupFlag === '1'
  }

  documentsOf(code: GroupCode) {
    const documents = this.needed.value?.uploadDocumentList?.filter(
      ({ groupCode }) => groupCode === code,
    )
    return byOrder(documents, ({ typeSequence }) => typeSequence)
  }

  /** The groups that the customer sees. */
  get groups() {
    const { borrowerType, isReferral, isScheduleFlag } = this.info
    const isMain = borrowerType === 'M'
    const shown: Record<GroupCode, boolean> = {
      DOCUMENT_APPRAISAL: isMain && (this.isFollowUp || isScheduleFlag !== '1'),
      DOCUMENT_PERSONAL: true,
      DOCUMENT_INCOME: !isMain || isReferral === '1',
    }
    return groupCodes.filter((code) => shown[code] && this.documentsOf(code).length)
  }

  async next() {
    const { journey, info } = this
    const { leadsAppId, isReferral, productType, borrowerType, mfFlag, isScheduleFlag } = info
    journey.add({ leadsAppId, isReferral, productType, borrowerType })
    const followUp = this.isFollowUp
      ? groupCodes.filter((code) => this.documentsOf(code).length)
      : undefined
    const usual =
      isScheduleFlag === '1' || borrowerType !== 'M' ? 'DOCUMENT_PERSONAL' : 'DOCUMENT_APPRAISAL'
    const groupCode = followUp ? followUp[0] : usual
    await this.heard<unknown>(
      groupCode
        ? journey.navigator.push(VoskUploadDocumentPage, {
            groupCode,
            followUp,
            appraisal: { mfFlag, isScheduleFlag },
          })
        : journey.navigator.push(VoskReviewAttachedDocumentPage, { followUp }),
    )
    await this.load()
  }
}
