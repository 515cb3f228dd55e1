import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { VoskAddCoborrowerPage } from '../../doors'
import { deleteCoborrower } from '../../parts/operations'
import { askToDelete } from '../../parts/people/operations'
import { AdviceHolder } from '../AdviceHolder'
import { inquiryPreautoAdviceAddCoborrower, postPreautoAdviceAddCoborrower } from './operations'

const popupKey = 'VOSKPreautoAddCoborrowerPageKey.singleActionDialog'

/** Somebody who borrows too makes the loan possible. Leaving is saving. */
export class VoskPreautoAdviceAddCoborrowerHolder extends AdviceHolder {
  readonly data = signal<DataOf<typeof inquiryPreautoAdviceAddCoborrower.data> | undefined>(
    undefined,
  )

  override async start() {
    const reply = await this.ask(inquiryPreautoAdviceAddCoborrower, this.application)
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.data.value || this.input.done()
    }
    // Whoever is added belongs to this application.
    this.journey.add({ applicationId: reply.data.applicationId })
    this.data.value = reply.data
  }

  get people() {
    return this.data.value?.coborrower ?? []
  }

  label(section: string, code: string) {
    return this.data.value?.labelList?.find((label) => {
      return label.section === section && label.labelCode === code
    })?.label
  }

  async add() {
    this.track('VOSK_Loan_Add_co_borrower', {
      entry_point: 'pre-auto_decision_AddCoborrower',
      customer_type: 'REFERRAL',
    })
    await this.heard(this.journey.navigator.push(VoskAddCoborrowerPage, {}))
    await this.start()
  }

  async remove({ coborrowerId = '' }: { coborrowerId?: string }) {
    if (!(await this.heard(askToDelete(this.journey, 'VOSKPreautoAddCoborrowerPageKey')))) return
    const { applicationId } = this.journey.application
    const reply = await this.ask(deleteCoborrower, { applicationId, coborrowerId })
    if (!reply.ok) return this.fail(reply, popupKey)
    const data = this.data.value
    const coborrower = this.people.filter((person) => person.coborrowerId !== coborrowerId)
    if (data) this.data.value = { ...data, coborrower }
  }

  submit() {
    this.report('VOSK_9_2_1_2_pre_auto_advice_add_co_save')
    return this.save()
  }

  /** By the arrow and by the gesture alike. */
  async leave() {
    if (!this.data.value) return this.input.done()
    if (this.people.length) return this.save()
    const answer = await this.heard(
      this.journey.overlay.ask({
        title: 'คุณยังไม่ได้เพิ่มผู้กู้ร่วม',
        description: 'การเพิ่มผู้กู้ร่วมทำให้มีโอกาสได้วงเงินสินเชื่อเพิ่ม ต้องการเพิ่มตอนนี้เลยไหม',
        primary: { label: 'เพิ่ม' },
        secondary: { label: 'ยกเลิก' },
      }),
    )
    return answer === 'primary' ? this.add() : this.save()
  }

  private async save() {
    const coborrowFlag = this.people.length ? 'Y' : 'N'
    const reply = await this.ask(postPreautoAdviceAddCoborrower, {
      ...this.application,
      coborrowFlag,
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    this.input.done()
  }
}
