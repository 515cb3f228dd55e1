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

  protected override async load() {
    const reply = await this.ask(inquiryPreautoAdviceAddCoborrower, this.application)
    if (!reply.ok) return reply
    // Whoever is added belongs to this application.
    this.journey.add({ applicationId: reply.data.applicationId })
    this.data.value = reply.data
    this.people.value = reply.data.coborrower ?? []
  }

  label(section: string, code: string) {
    return labelIn(this.data.value?.labelList, section, code)?.label
  }

  submit() {
    this.journey.tellsPreApproval = true
    this.track('VOSK_9_2_1_2_pre_auto_advice_add_co_save')
    return this.save()
  }

  /** By the arrow and by the gesture alike. */
  async leave() {
    if (!this.data.value || this.busy) return this.input.done()
    if (!this.people.value.length && (await this.remind('ยกเลิก', key('onTapBackPopup')))) {
      return this.add()
    }
    return this.save(true)
  }

  /** Who leaves reads that it failed, and isn't held back. */
  private async save(leaves = false) {
    const coborrowFlag = this.people.value.length ? 'Y' : 'N'
    const reply = await this.ask(postPreautoAdviceAddCoborrower, {
      ...this.application,
      coborrowFlag,
    })
    if (!reply.ok) await this.fail(reply, this.popups.failure)
    if (reply.ok || leaves) this.input.done()
  }

  /** The application that the bank advises on. */
  private get application() {
    const { leadsAppId, productType } = this.journey.application
    return { leadsAppId, productType }
  }
}
