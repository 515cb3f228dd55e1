/*
 * Keeps the list of co-borrowers for the advice and saves whether somebody borrows too. `load`
 * fills both the page data and the shared `people` list; adding and removing come from
 * `PeopleHolder`. The save button and the way back both end in `save`, but only the button tracks
 * the save event.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { dialogKeys } from '../../parts/dialogKeys'
import { labelIn } from '../../parts/labels'
import { PeopleHolder } from '../../parts/people/PeopleHolder'
import { inquiryPreautoAdviceAddCoborrower, postPreautoAdviceAddCoborrower } from './operations'

const key = (name: string) => `VOSKPreautoAddCoborrowerPageKey.${name}`

/** Somebody who borrows too makes the loan possible. Leaving is saving. */
export class VoskPreautoAdviceAddCoborrowerHolder extends PeopleHolder<{ done(): void }> {
  readonly data = signal<DataOf<typeof inquiryPreautoAdviceAddCoborrower.data> | undefined>(
    undefined,
  )
  protected readonly popups = {
    failure: dialogKeys(key('singleActionDialog')),
    removal: key('onTapDeletePopup'),
  }
  protected readonly origin = {
    entry_point: 'pre-auto_decision_AddCoborrower',
    customer_type: 'REFERRAL',
  }

  /**
   * Gives back the reply only when it failed; after success it returns nothing.
   */
  protected override async load() {
    const reply = await this.ask(inquiryPreautoAdviceAddCoborrower, this.application)
    if (!reply.ok) return reply
    // Whoever is added belongs to this application.
    this.journey.add({ applicationId: reply.data.applicationId })
    this.data.value = reply.data
    // A missing list becomes an empty one, so the page can read its length.
    this.people.value = reply.data.coborrower ?? []
  }

  label(section: string, code: string) {
    return labelIn(this.data.value?.labelList, section, code)?.label
  }

  submit() {
    const event = 'VOSK_9_2_1_2_pre_auto_advice_add_co_save'
    this.track(event, this.journey.preApprovalParameters)
    return this.save()
  }

  /** By the arrow and by the gesture alike. */
  override async leave() {
    // Nothing has been shown yet.
    if (!this.data.value) return this.input.done()
    // With nobody added, the customer is reminded first. If `remind` gives a truthy answer they go
    // on to add somebody instead of leaving; otherwise the save goes through with the flag "N".
    if (!this.together && (await this.remind('ยกเลิก', key('onTapBackPopup')))) {
      return this.add()
    }
    return this.save()
  }

  private save() {
    const coborrowFlag = this.together ? 'Y' : 'N'
    return this.closeWith(postPreautoAdviceAddCoborrower, { ...this.application, coborrowFlag })
  }

  /** The application that the bank advises on. */
  private get application() {
    const { leadsAppId, productType } = this.journey.application
    return { leadsAppId, productType }
  }
}
