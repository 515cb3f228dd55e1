import { signal } from '@preact/signals'
import type * as v from 'valibot'
import type { ArgumentsOf, DataSchema, RepeatableOperation } from '../../../api/operation'
import type { PopupKeys } from '../../../journey/Journey'
import type { Arguments } from '../../../platform/bridge'
import { VoskAddCoborrowerPage } from '../../doors'
import { peopleDoubt } from '../../doubtSubmission'
import { FormHolder } from '../FormHolder'
import { findPeople } from './findPeople'
import { deleteCoborrower, type Person } from './operations'

/** A page that lists who borrows with the customer, and lets them add somebody and take somebody away. */
export abstract class PeopleHolder<
  Input extends { done(result?: unknown): void },
> extends FormHolder<Input> {
  readonly people = signal<readonly Person[]>([])
  /** The list as it was when somebody was added. While there is no newer one, it lacks them. */
  private old?: readonly Person[]
  /** The page keys of a failure's popup, and what those of the question before a removal begin with. */
  protected abstract readonly popups: { failure: PopupKeys; removal: string }
  /** What analytics tell of the way to a new co-borrower. */
  protected abstract readonly origin: Arguments

  protected get popupKeys() {
    return this.popups.failure
  }

  /** Without a new list the page closes. */
  async add() {
    this.track('VOSK_Loan_Add_co_borrower', this.origin)
    const adding = this.journey.navigator.push(VoskAddCoborrowerPage, {})
    await this.heard(adding.then((added) => added && this.added()))
    await this.start()
  }

  protected added() {
    this.old = this.people.value
  }

  /** Whether somebody borrows too. */
  protected get together() {
    return this.people.value.length > 0 || this.people.value === this.old
  }

  /**
   * Closes the page with the result once the bank has taken what it holds: leaving is saving. If that fails, the
   * customer may stay. They're held meanwhile, and by a silent bank not for long.
   */
  protected async closeWith<A extends v.ObjectEntries, D extends DataSchema>(
    operation: RepeatableOperation<A, D>,
    args: ArgumentsOf<A>,
    result?: unknown,
  ) {
    const { journey, popups, input } = this
    const reply = await this.during(
      () => journey.sender.ask(operation, args, { timeout: 15_000 }),
      true,
    )
    if (reply.ok) return input.done(result)
    const { button, ...keys } = popups.failure
    const answer = await this.askCustomer({
      ...journey.wordsFor(reply),
      keys,
      primary: { label: 'ตกลง', key: button },
      secondary: { label: 'ย้อนกลับโดยไม่บันทึก' },
    })
    if (answer === 'secondary') input.done()
  }

  async remove({ coborrowerId = '' }: Person) {
    const words = { title: 'ต้องการลบผู้กู้ร่วมคนนี้หรือไม่', description: '' }
    if (!(await this.wants(words, ['ลบ', 'ยกเลิก'], this.popups.removal))) return
    if (!(await this.delete({ coborrowerId }))) return
    this.people.value = this.people.value.filter((person) => person.coborrowerId !== coborrowerId)
  }

  /** Tells the bank, or the customer that it failed. */
  protected async delete(whom: { coborrowerId: string; deleteAllFlag?: boolean }) {
    const { journey, popups } = this
    const { applicationId } = journey.application
    const outcome = await this.send(deleteCoborrower, { applicationId, ...whom }, async () => {
      const people = await findPeople(journey)
      if (people) this.people.value = people
      return people?.every(
        ({ coborrowerId }) => !whom.deleteAllFlag && coborrowerId !== whom.coborrowerId,
      )
    })
    if (outcome.is === 'done') return true
    if (outcome.is === 'refused') await this.fail(outcome, popups.failure)
    else {
      await this.tell(peopleDoubt, popups.failure)
      // The list tells.
      await this.start()
    }
    return false
  }

  /** Whether somebody who leaves without a co-borrower would rather add one. */
  protected remind(leave: string, key: string) {
    const words = {
      title: 'คุณยังไม่ได้เพิ่มผู้กู้ร่วม',
      description: 'การเพิ่มผู้กู้ร่วมทำให้มีโอกาสได้วงเงินสินเชื่อเพิ่ม ต้องการเพิ่มตอนนี้เลยไหม',
    }
    return this.wants(words, ['เพิ่ม', leave], key)
  }

  private async wants(
    words: { title: string; description: string },
    [yes, no]: [string, string],
    key: string,
  ) {
    const answer = await this.askCustomer({
      ...words,
      keys: { title: `${key}Title`, description: `${key}Content` },
      primary: { label: yes, key: `${key}RightButton` },
      secondary: { label: no, key: `${key}LeftButton` },
    })
    return answer === 'primary'
  }
}
