import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneConsentDocumentPage } from '../../doors'
import type { ConsentDocument } from '../../registration/entry'
import { getContractDetails } from './operations'

export interface ContractInput {
  prodPackageId: string
  done(): void
}

/** The contract that a borrower of old accepts before they draw money again. */
export class CorvaneContractHolder extends PageHolder<CorvaneJourney, ContractInput> {
  readonly contract = signal<DataOf<typeof getContractDetails.data>>(undefined)
  readonly accepted = signal(false)

  override async start() {
    const { tilesVersion } = this.journey
    const productId = this.input.prodPackageId
    const reply = await this.ask(getContractDetails, { tilesVersion, productId })
    // Nobody signs a contract that they can't read.
    if (reply.ok && reply.data?.contractTemplate?.contractConsent?.description) {
      this.contract.value = reply.data
      return
    }
    await this.fail(reply.ok ? {} : reply, 'contract.genericPopupButton')
    this.input.done()
  }

  async readTerms() {
    const { navigator } = this.journey
    const terms = this.document('TERM_N_CONDITIONS')
    const answer = await this.heard(navigator.push(CorvaneConsentDocumentPage, terms))
    if (answer !== undefined) this.accepted.value = answer
  }

  /** The credit bureau's consent seals the contract, and leads to the money. */
  submit() {
    const consent = this.document('NCB_CONSENT')
    void this.journey.navigator.push(CorvaneConsentDocumentPage, consent)
  }

  private document(documentCode: ConsentDocument['documentCode']): ConsentDocument {
    return {
      documentCode,
      productGroup: 'CORVANE_LOAN',
      productType: this.contract.value?.contractLoanInfo?.productType,
      flow: 'migrateProduct',
      productId: this.input.prodPackageId,
      contractAcceptFlag: this.accepted.value,
    }
  }
}
