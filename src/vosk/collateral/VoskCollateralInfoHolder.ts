import { signal } from '@preact/signals'
import { PageHolder } from '../../journey/PageHolder'
import { VoskAddressPage } from '../address/VoskAddressPage'
import { openNextPage } from '../openNextPage'
import { dialogTextKeys } from '../parts/dialogKeys'
import { isComplete } from '../parts/isComplete'
import type { VoskJourney } from '../VoskJourney'
import { collateralRequest } from './collateralRequest'
import { Home } from './Home'
import { isListed } from './homeRules'
import { VoskInsuranceDocumentPage } from './insurance/VoskInsuranceDocumentPage'
import { VoskLifeInsurancePage } from './insurance/VoskLifeInsurancePage'
import { chosenCard } from './knownHomeRules'
import { inquiryCollateralInformation, postCollateralInformation } from './operations'
import { VoskOwnershipSelectionPage } from './owners/VoskOwnershipSelectionPage'
import { Projects } from './Projects'

const popupKeys = dialogTextKeys('CollateralInfo.errorDialog')

/** Asks for the home that secures the loan. */
export class VoskCollateralInfoHolder extends PageHolder<VoskJourney, { done(): void }> {
  /** Nothing until the bank has answered. */
  readonly home = signal<Home | undefined>(undefined)

  override async start() {
    this.track('VOSK_5_1_collateral_info')
    const { application, api, isCoBorrower } = this.journey
    const { applicationId, productType, isReferral } = application
    const reply = await this.ask(inquiryCollateralInformation, {
      group: isCoBorrower ? 'CO_BORROWER_COLLATERAL' : 'COLLATERAL',
      applicationId,
      productType,
      isReferral,
    })
    if (!reply.ok) {
      await this.fail(reply, popupKeys)
      return this.input.done()
    }
    const home = new Home(reply.data, this.journey, new Projects(api))
    this.home.value = home
    // The customer fills in the page meanwhile.
    if (!home.isTogether) void home.load()
  }

  /** From another home back to the cards, and otherwise to the page before. */
  back() {
    const another = this.home.value?.form.fields.another
    if (another?.value) another.value = false
    else this.input.done()
  }

  async enterAddress({ form }: Home) {
    const { address } = form.fields
    const entered = await this.journey.navigator.push(VoskAddressPage, {
      title: 'ที่ตั้งหลักประกัน',
      button: 'เพิ่มที่ตั้งหลักประกัน',
      address: address.value,
    })
    if (entered) address.value = entered
  }

  async chooseOwnership({ form, info }: Home) {
    const ownership = await this.journey.navigator.push(VoskOwnershipSelectionPage, {
      maritalStatus: info.maritalStatus ?? '',
    })
    if (ownership) form.fields.ownership.value = ownership
  }

  readFireInsurance({ known }: Home) {
    const file = known.collateralFireInsurance?.contents?.file?.data
    return this.journey.navigator.push(VoskInsuranceDocumentPage, { file })
  }

  readLifeInsurance() {
    return this.journey.navigator.push(VoskLifeInsurancePage, {})
  }

  async next(home: Home) {
    const { journey } = this
    if (!home.isTogether) await this.during(() => home.settle())
    if (!(await this.heard(isComplete(journey, home.form)))) return
    this.trackHome(home)
    const request = collateralRequest(home, journey.application)
    const reply = await this.ask(postCollateralInformation, request)
    if (!reply.ok) return this.fail(reply, popupKeys)
    return openNextPage(journey, reply.data?.nextPageCode, 'VOSK_COLLATERAL_INFORMATION')
  }

  private trackHome({ form: { values, answers } }: Home) {
    const yesNo = (is: boolean) => (is ? 'Yes' : 'No')
    this.track('VOSK_5_2_collateral_info_next', {
      collateral_type: chosenCard(answers)?.collateralName ?? answers.construction?.label,
      MF_project: yesNo(isListed(values)),
      fire_insurance: yesNo(answers.fire === 'Y'),
      CL_insurance: yesNo(answers.life === 'Y'),
      ref_code1: answers.code1,
      ref_code2: answers.code2,
    })
  }
}
