import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { isInDoubt } from '../../../api/readReply'
import { Form, isSame } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { FormHolder } from '../../parts/FormHolder'
import { choice } from '../../parts/lists'
import { required } from '../../parts/required'
import { abandons } from './abandons'
import { allows, opensTo } from './maritalStatus'
import { inquiryCollateralOwnership, type Owner, postCollateralOwnership } from './operations'
import { VoskOwnershipDetailPage } from './VoskOwnershipDetailPage'

export interface OwnershipInput {
  /** The applicant's, as the bank codes it. */
  maritalStatus: string
  /** It's unknown when the customer leaves before the bank has said whether it took what they confirmed. */
  done(ownership?: Choice | 'unknown'): void
}

/** The kinds of ownership: the list of them, those that name owners, and the one where these are a family. */
export const kindsOf = {
  new: { groupName: 'OWNERSHIP', named: ['3', '5'], family: '3' },
  own: { groupName: 'OWNERSHIP_VLEQ', named: ['2', '3', '4'], family: '4' },
}

export class VoskOwnershipSelectionHolder extends FormHolder<OwnershipInput> {
  protected readonly popupKeys = dialogTextKeys('collateralOwnershipSelection.errorDialog')
  /** Nothing until the bank has answered. */
  readonly known = signal<DataOf<typeof inquiryCollateralOwnership.data> | undefined>(undefined)
  readonly form = new Form<{ kind: string }>({ kind: '' }, { kind: { required } })
  /** Of all kinds: a customer who tries another kind finds them again. */
  private readonly entered = signal<Owner[]>([])
  /** What the bank told of them. */
  private kept: Owner[] = []
  /** Whether it may have others by now, and hasn't said so. */
  private unsure = false
  private readonly rules = kindsOf[this.journey.isNewHome ? 'new' : 'own']

  protected async load() {
    const { productType, applicationId } = this.journey.application
    const reply = await this.ask(inquiryCollateralOwnership, { productType, applicationId })
    if (!reply.ok) return reply
    this.known.value = reply.data
    const { collateralOwnership, collateralOwnershipList = [] } = reply.data
    // Who is no longer married doesn't own it with their spouse.
    this.kept = collateralOwnershipList.filter(({ relationship }) =>
      allows(this.input.maritalStatus, relationship),
    )
    this.entered.value = this.kept
    const chosen = this.kinds.find(({ code, open }) => open && code === collateralOwnership)
    this.form.fields.kind.value = chosen?.code ?? ''
  }

  get kinds() {
    const { groupName, family } = this.rules
    return byOrder(this.known.value?.commonList, ({ sortOrder }) => sortOrder)
      .filter((entry) => entry.groupName === groupName)
      .map(({ typeCode, nameType }) => ({
        ...choice(typeCode, nameType),
        open: !this.journey.isNewHome || opensTo(this.input.maritalStatus, typeCode),
        ofFamily: typeCode === family,
      }))
  }

  get kind() {
    return this.kinds.find(({ code }) => code === this.form.values.kind)
  }

  /** The owners that the chosen kind needs; nothing where it needs none. */
  get owners() {
    const { kind } = this.form.values
    return this.rules.named.includes(kind)
      ? this.entered.value.filter(({ ownership }) => ownership === kind)
      : undefined
  }

  /** Whether there may be no more owners. */
  get full() {
    const { maxCollateralOwnership, maxCollateralOwnershipWithFamily } = this.known.value ?? {}
    const most = this.kind?.ofFamily ? maxCollateralOwnershipWithFamily : maxCollateralOwnership
    return (this.owners?.length ?? 0) >= (Number.parseInt(most ?? '', 10) || 0)
  }

  async add() {
    const owner = await this.journey.navigator.push(VoskOwnershipDetailPage, {
      maritalStatus: this.input.maritalStatus,
      ownership: this.form.values.kind,
    })
    if (owner) this.entered.value = [...this.entered.value, owner]
  }

  async remove(owner: Owner) {
    const keys = dialogTextKeys('collateralOwnershipSelection.deleteDialog')
    const answer = await this.askCustomer({
      title: 'ต้องการลบผู้ถือกรรมสิทธิ์รายนี้ใช่หรือไม่',
      description: '',
      keys,
      primary: { label: 'ลบ', key: keys.button },
      secondary: { label: 'ยกเลิก' },
    })
    if (answer === 'primary') this.entered.value = this.entered.value.filter((one) => one !== owner)
  }

  back() {
    // Only changed owners are worth a question, and none once they are on their way.
    const loses = this.owners && !isSame(this.entered.value, this.kept)
    return loses && !this.busy ? this.remind() : this.leave()
  }

  /** Asks who is about to leave without their owners. Who goes on and has none is led to add one. */
  private async remind() {
    if (await this.heard(abandons(this.journey))) this.leave()
    else if (this.owners?.length === 0) await this.add()
  }

  override leave() {
    this.input.done(this.unsure ? 'unknown' : undefined)
  }

  async submit() {
    const { kind, owners } = this
    if (!this.form.check() || !kind) return
    if (owners?.length === 0) return this.remind()
    const { unsure } = this
    this.unsure = true
    const reply = await this.ask(postCollateralOwnership, {
      applicationId: this.journey.application.applicationId,
      collateralOwnership: kind.code,
      // Where no owner is named, the bank expects an empty one.
      collateralOwnershipList: owners ?? [{}],
    })
    if (!reply.ok) {
      this.unsure = unsure || isInDoubt(reply)
      return this.fail(reply, this.popupKeys)
    }
    this.input.done(choice(kind.code, kind.label))
  }
}
