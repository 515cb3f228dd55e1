import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { VoskAddCoborrowerPage } from '../../doors'
import { byOrder } from '../../parts/byOrder'
import { decimalText } from '../../parts/loan/details'
import { Income } from '../../parts/people/Income'
import {
  askToDelete,
  type Coborrower,
  deleteCoborrower,
  inquiryCreditLineIncrease,
} from '../../parts/people/operations'
import type { VoskJourney } from '../../VoskJourney'
import { postCreditLineIncrease } from './operations'

export type Way = 'C' | 'I' | 'N'

export interface MoreLineInput {
  /** The way that was chosen before, if any. */
  option: string
  done(way?: Way): void
}

const popupKey = 'CreditLineIncrease.errorDialog'

/** A higher limit, with somebody who borrows too or by more income. Leaving is saving. */
export class VoskCreditLineIncreaseHolder extends PageHolder<VoskJourney, MoreLineInput> {
  readonly data = signal<DataOf<typeof inquiryCreditLineIncrease.data> | undefined>(undefined)
  readonly way = signal<Way>(/^[CI]$/.test(this.input.option) ? (this.input.option as Way) : 'N')
  /** What the customer earns, and those who have agreed to borrow with them. */
  own?: Income
  others: { person: Coborrower; income: Income }[] = []

  override async start() {
    const { applicationId, productType } = this.journey.application
    const contentType = ['VoskProductIntroduction', 'VoskCommonConfiguration']
    const args = { contentType, getContentFlag: true, productType, applicationId }
    const reply = await this.ask(inquiryCreditLineIncrease, args)
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.data.value || this.input.done()
    }
    const earning = reply.data.coborrower?.filter(
      ({ acceptFlag, type }) => acceptFlag === 'Y' && type === 'ETB',
    )
    // What was typed before a visit to another page stays.
    this.own ??= new Income(reply.data, 'own')
    this.others = byOrder(earning, ({ sortSequence }) => sortSequence).map(
      (person) =>
        this.others.find((other) => other.person.coborrowerId === person.coborrowerId) ?? {
          person,
          income: new Income(person, 'other'),
        },
    )
    this.data.value = reply.data
  }

  label(section: string, code: string) {
    const found = this.data.value?.labelList?.find((label) => {
      return label.section === section && label.labelCode === code
    })
    return { label: found?.label ?? '', hint: found?.labelPlaceholder }
  }

  text(name: string) {
    return this.data.value?.voskCommonConfiguration?.find(({ keyName }) => keyName === name)
  }

  get people() {
    return this.data.value?.coborrower ?? []
  }

  async add() {
    this.track('VOSK_Loan_Add_co_borrower', { entry_point: 'loan_information_addCoborrower' })
    await this.heard(this.journey.navigator.push(VoskAddCoborrowerPage, {}))
    await this.start()
  }

  async remove({ coborrowerId = '' }: Partial<Coborrower>) {
    if (!(await this.heard(askToDelete(this.journey, 'CreditLineIncrease')))) return
    const { applicationId } = this.journey.application
    const reply = await this.ask(deleteCoborrower, { applicationId, coborrowerId })
    if (!reply.ok) return this.fail(reply, popupKey)
    const data = this.data.value
    const coborrower = this.people.filter((person) => person.coborrowerId !== coborrowerId)
    if (data) this.data.value = { ...data, coborrower }
  }

  /** By the arrow and by the gesture alike. */
  leave() {
    const way = this.way.value
    // Nothing has been shown yet.
    if (!this.data.value) return this.input.done()
    if (way === 'I' && this.own) return this.save(this.own)
    if (way === 'C' && !this.people.length) return this.remind()
    this.input.done(way)
  }

  private async remind() {
    const answer = await this.heard(
      this.journey.overlay.ask({
        title: 'คุณยังไม่ได้เพิ่มผู้กู้ร่วม',
        description: 'การเพิ่มผู้กู้ร่วมทำให้มีโอกาสได้วงเงินสินเชื่อเพิ่ม ต้องการเพิ่มตอนนี้เลยไหม',
        primary: { label: 'เพิ่ม' },
        secondary: { label: 'กลับไปหน้าสินเชื่อ' },
      }),
    )
    if (answer === 'primary') return this.add()
    // Who had a co-borrower has deleted them.
    this.input.done(this.input.option === 'C' ? 'N' : undefined)
  }

  private async save(own: Income) {
    const incomes = [own, ...this.others.map(({ income }) => income)]
    // Each shows what is wrong with it.
    if (incomes.map(({ form }) => form.check()).includes(false)) return
    const { monthly, extra, share } = own.answers
    const touched = this.others.some(({ income }) => income.touched)
    const reply = await this.ask(postCreditLineIncrease, {
      applicationId: this.journey.application.applicationId,
      monthlyIncome: monthly,
      extraMonthlyIncome: own.salaried ? extra : null,
      shareholder: own.salaried ? null : share,
      coborrower: touched
        ? this.others.map(({ person, income }) => ({
            coborrowerId: person.coborrowerId ?? '',
            monthlyIncome: income.answers.monthly,
            extraMonthlyIncome: income.salaried ? income.answers.extra : null,
            shareholder: income.salaried ? null : decimalText(Number(income.answers.share)),
          }))
        : [],
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    this.input.done('I')
  }
}
