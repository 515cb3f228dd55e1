import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { VoskAddressPage } from '../../address/VoskAddressPage'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { FormHolder } from '../../parts/FormHolder'
import { isComplete } from '../../parts/isComplete'
import { choicesOf, named } from '../../parts/lists'
import { abandons } from './abandons'
import { allows } from './maritalStatus'
import { inquiryCollateralOwnershipDetail, type Owner } from './operations'
import { ownerForm, ownerOf } from './ownerForm'

export interface OwnerInput {
  /** The applicant's, as the bank codes it. */
  maritalStatus: string
  /** The kind of ownership. */
  ownership: string
  done(owner?: Owner): void
}

export class VoskOwnershipDetailHolder extends FormHolder<OwnerInput> {
  protected readonly popupKeys = dialogTextKeys('CollateralInfo.errorDialog')
  /** Nothing until the bank has answered. */
  readonly known = signal<DataOf<typeof inquiryCollateralOwnershipDetail.data> | undefined>(
    undefined,
  )
  readonly form = ownerForm()

  protected async load() {
    const { productType } = this.journey.application
    const reply = await this.ask(inquiryCollateralOwnershipDetail, { productType })
    if (!reply.ok) return reply
    this.known.value = reply.data
  }

  get titles() {
    const titles = this.known.value?.titleList ?? []
    return titles.flatMap(({ shortPrefixTh }) => named(shortPrefixTh) ?? [])
  }

  get relationships() {
    return choicesOf(this.known.value).filter(
      ({ code, label }) => code && label && allows(this.input.maritalStatus, code),
    )
  }

  async enterAddress() {
    const { spouseAddress } = this.form.fields
    const address = await this.journey.navigator.push(VoskAddressPage, {
      title: 'ที่อยู่ปัจจุบันของคู่สมรส',
      address: spouseAddress.value,
    })
    if (address) spouseAddress.value = address
  }

  async back() {
    if (!this.form.changed || (await this.heard(abandons(this.journey)))) this.input.done()
  }

  async add() {
    if (!(await this.heard(isComplete(this.journey, this.form)))) return
    this.input.done(ownerOf(this.form.answers, this.input.ownership))
  }
}
