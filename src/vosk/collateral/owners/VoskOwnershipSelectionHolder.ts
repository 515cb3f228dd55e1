import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { choice } from '../../parts/lists'
import { required } from '../../parts/required'
import type { VoskJourney } from '../../VoskJourney'
import { abandons } from './abandons'
import { hasSpouse } from './hasSpouse'
import { inquiryCollateralOwnership, type Owner, postCollateralOwnership } from './operations'
import { VoskOwnershipDetailPage } from './VoskOwnershipDetailPage'

export interface OwnershipInput {
  /** The applicant's, as the bank codes it. */
  maritalStatus: string
  done(ownership?: Choice): void
}

const popupKeys = dialogTextKeys('collateralOwnershipSelection.errorDialog')

/** The kinds of ownership: the list of them, those that name owners, and the one where these are a family. */
const kindsOf = {
  new: { groupName: 'OWNERSHIP', named: ['3', '5'], family: '3' },
  own: { groupName: 'OWNERSHIP_VLEQ', named: ['2', '3', '4'], family: '4' },
}

/** Kinds that the applicant's spouse has a part in. */
const together = ['2', '4']

export class VoskOwnershipSelectionHolder extends PageHolder<VoskJourney, OwnershipInput> {
  /** Nothing until the bank has answered. */
  readonly known = signal<DataOf<typeof inquiryCollateralOwnership.data> | undefined>(undefined)
  readonly form = new Form<{ kind: string }>({ kind: '' }, { kind: { required } })
  /** Of all kinds: a customer who tries another kind finds them again. */
  private readonly entered = signal<Owner[]>([])
  private readonly rules = kindsOf[this.journey.isNewHome ? 'new' : 'own']

  override async start() {
    const { productType, applicationId } = this.journey.application
    const reply = await this.ask(inquiryCollateralOwnership, { productType, applicationId })
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    this.known.value = reply.data
    this.entered.value = reply.data.collateralOwnershipList ?? []
    const chosen = this.kinds.find(({ code }) => code === reply.data.collateralOwnership)
    this.form.fields.kind.value = chosen?.code ?? ''
  }

  get kinds() {
    const { groupName, family } = this.rules
    const alone = this.journey.isNewHome && !hasSpouse(this.input.maritalStatus)
    return byOrder(this.known.value?.commonList, ({ sortOrder }) => sortOrder)
      .filter((entry) => entry.groupName === groupName)
      .map(({ typeCode, nameType }) => ({
        ...choice(typeCode, nameType),
        open: !(alone && together.includes(typeCode ?? '')),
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

  async back() {
    if (await this.heard(abandons(this.journey))) return this.input.done()
    if (this.owners?.length === 0) await this.add()
  }

  async submit() {
    const { kind, owners } = this
    if (!this.form.check() || !kind) return
    if (owners?.length === 0) return this.back()
    const reply = await this.ask(postCollateralOwnership, {
      applicationId: this.journey.application.applicationId,
      collateralOwnership: kind.code,
      // Where no owner is named, the bank expects an empty one.
      collateralOwnershipList: owners ?? [{}],
    })
    if (!reply.ok) return this.fail(reply, popupKeys)
    this.input.done(choice(kind.code, kind.label))
  }
}
