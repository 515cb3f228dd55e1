import { signal } from '@preact/signals'
import type * as v from 'valibot'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { type mobileNumbers, updateCustomerMobileNumber } from './operations'

export interface MobileInput {
  prodPackageId: string
  mobileNumberList: v.InferOutput<typeof mobileNumbers>
  done(saved?: boolean): void
}

/** Lets the customer choose which of their numbers gets the password. */
export class CorvaneMobileHolder extends PageHolder<CorvaneJourney, MobileInput> {
  /** The number that lending knows already comes first. */
  readonly numbers = this.input.mobileNumberList.toSorted(
    (a, b) => Number(b.isCvnMobileNumber) - Number(a.isCvnMobileNumber),
  )
  readonly chosen = signal(this.numbers.find((one) => one.isCvnMobileNumber)?.mobileNumber ?? '')

  async confirm() {
    const reply = await this.ask(updateCustomerMobileNumber, {
      prodPackageId: this.input.prodPackageId,
      mobileNumber: this.chosen.value,
    })
    if (!reply.ok) await this.fail({}, 'select_mobile.error_dialog.button')
    this.input.done(reply.ok)
  }
}
