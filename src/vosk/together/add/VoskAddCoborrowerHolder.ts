import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { earlierChoice } from '../../../journey/earlierChoice'
import { PageHolder } from '../../../journey/PageHolder'
import type { Choice } from '../../../ui/form/options'
import { VoskWaitCoborrowerPage } from '../../doors'
import { peopleDoubt, tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import { choicesOf, inquiryListType, named } from '../../parts/lists'
import { inquiryTitles } from '../../parts/operations'
import { findPeople } from '../../parts/people/findPeople'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryChangeCoborrowerFromRejected, inquiryLabel, postCoborrower } from '../operations'
import { coborrowerForm } from './coborrowerForm'

export interface AddCoborrowerInput {
  /** They take the place of somebody who declined. The application then waits for their answer. */
  instead?: boolean
  /** Hands back whether the bank has them, or may have after a lost answer. */
  done(added?: boolean): void
}

interface Lists {
  titles: Choice[]
  relationships: Choice[]
}

const popupKeys = dialogKeys('AddCoborrower.singleActionDialog')

/** Asks for somebody who borrows too. */
export class VoskAddCoborrowerHolder extends PageHolder<VoskJourney, AddCoborrowerInput> {
  /** Nothing until the bank has answered. */
  readonly asked = signal<(DataOf<typeof inquiryLabel.data> & Lists) | undefined>(undefined)
  readonly form = coborrowerForm()
  /** Whoever tries again after a broken line adds the same person, and not a second one. */
  private readonly coborrowerId = crypto.randomUUID()

  override async start() {
    const { productType } = this.journey.application
    const [labels, names, relations] = await Promise.all([
      this.ask(inquiryLabel, { productType }),
      this.ask(inquiryTitles, {}),
      this.ask(inquiryListType, { groupName: 'CO_BORROWER_RELATIONSHIP' }),
    ])
    if (labels.ok && names.ok && relations.ok) {
      const titles = names.data?.titleList?.flatMap(({ shortPrefix }) => named(shortPrefix) ?? [])
      const relationships = choicesOf(relations.data).filter(({ code, label }) => code && label)
      if (titles?.length && relationships.length) {
        this.asked.value = { ...labels.data, titles, relationships }
        return
      }
    }
    const unanswered = [labels, names, relations].find((reply) => !reply.ok)
    await this.fail(unanswered ?? {}, popupKeys)
    this.input.done(false)
  }

  async back() {
    if (!this.form.right) return this.input.done(false)
    const answer = await this.askCustomer({
      title: 'คุณยังไม่ได้เพิ่มข้อมูลผู้กู้ร่วมคนนี้',
      description: 'การเพิ่มผู้กู้ร่วมทำให้มีโอกาสได้วงเงินสินเชื่อเพิ่ม ต้องการเพิ่มผู้กู้ร่วมคนนี้ไหม',
      primary: { label: 'เพิ่ม' },
      secondary: { label: 'ยกเลิก' },
    })
    if (answer === 'primary') return this.add()
    this.input.done(false)
  }

  async add() {
    if (!this.form.check()) return
    const { journey, input } = this
    const { applicationId, productType } = journey.application
    const { title, relationship, ...person } = this.form.values
    const args = {
      ...person,
      productType,
      applicationId,
      coborrowerId: this.coborrowerId,
      title: title?.label ?? '',
      relationship: relationship?.code ?? '',
      changeFlag: input.instead ? 'Y' : 'N',
    }
    const outcome = await this.send(postCoborrower, args, () =>
      input.instead ? this.isChanged() : this.isListed(person.cid),
    )
    if (outcome.is === 'unknown' && !input.instead) {
      // The list below tells, and not yet the status.
      const { earlier } = outcome
      if (earlier) journey.turnIntoReferral()
      await this.tell(earlier ? earlierChoice : peopleDoubt, popupKeys)
      return input.done(true)
    }
    if (outcome.is !== 'done') return tellMiss(journey, outcome, popupKeys)
    journey.turnIntoReferral()
    if (input.instead) void journey.navigator.reset(VoskWaitCoborrowerPage, {})
    else input.done(true)
  }

  /** Whether the bank has somebody in the place of who declined, which it takes once; nothing when it doesn't say. */
  private async isChanged() {
    const { api, application } = this.journey
    const { leadsAppId } = application
    const reply = await api.call(inquiryChangeCoborrowerFromRejected, { leadsAppId })
    return reply.ok ? reply.data.changedCoborrowerFlag : undefined
  }

  private async isListed(citizenId: string) {
    const people = await findPeople(this.journey)
    return people?.some(({ coborrowerId, cid = '' }) => {
      // The bank may write it with hyphens. Who corrects it keeps `coborrowerId`, which tells only without it.
      const digits = cid.replace(/\D/g, '')
      return digits.length === 13 ? digits === citizenId : coborrowerId === this.coborrowerId
    })
  }
}
