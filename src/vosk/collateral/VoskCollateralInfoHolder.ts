import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import type { Reply } from '../../api/readReply'
import { documentTime } from '../../platform/RemoteFiles'
import { VoskAddressPage } from '../address/VoskAddressPage'
import { openNextPage } from '../openNextPage'
import { dialogTextKeys } from '../parts/dialogKeys'
import { FormHolder } from '../parts/FormHolder'
import { isComplete } from '../parts/isComplete'
import { collateralRequest } from './collateralRequest'
import { Home } from './Home'
import { isListed } from './homeRules'
import { VoskInsuranceDocumentPage } from './insurance/VoskInsuranceDocumentPage'
import { VoskLifeInsurancePage } from './insurance/VoskLifeInsurancePage'
import {
  inquiryCollateralInformation,
  inquiryFireInsurance,
  postCollateralInformation,
} from './operations'
import { allows, hasSpouse } from './owners/maritalStatus'
import { inquiryCollateralOwnership } from './owners/operations'
import { kindsOf } from './owners/VoskOwnershipSelectionHolder'
import { VoskOwnershipSelectionPage } from './owners/VoskOwnershipSelectionPage'
import { Projects } from './Projects'

/** Asks for the home that secures the loan. */
export class VoskCollateralInfoHolder extends FormHolder<{ done(): void }> {
  protected readonly popupKeys = dialogTextKeys('CollateralInfo.errorDialog')
  /** Nothing until the bank has answered. */
  readonly home = signal<Home | undefined>(undefined)
  private readonly projects = new Projects(this.journey.api)
  /** What the fire insurance covers, on its way or here: whoever presses again waits for the same. */
  private fire?: Promise<Reply<DataOf<typeof inquiryFireInsurance.data>>>

  override start() {
    this.track('VOSK_5_1_collateral_info')
    return super.start()
  }

  /** Whose home the bank is asked about. */
  private get question() {
    const { application, isCoBorrower } = this.journey
    const { applicationId, productType, isReferral } = application
    const group = isCoBorrower ? 'CO_BORROWER_COLLATERAL' : 'COLLATERAL'
    return { group, applicationId, productType, isReferral }
  }

  protected async load() {
    const reply = await this.ask(inquiryCollateralInformation, this.question)
    if (!reply.ok) return reply
    const home = new Home(reply.data, this.journey, this.projects)
    if (await this.hasFormerSpouse(home)) home.form.fields.ownership.value = undefined
    this.home.value = home
    // The customer fills in the page meanwhile.
    if (!home.isTogether) void home.load()
  }

  /** Whether the bank has a spouse among the owners, though the customer is no longer married. */
  private async hasFormerSpouse({ info, form, isNew, isTogether }: Home) {
    const { maritalStatus } = info
    const kind = form.values.ownership?.code ?? ''
    const namesOwners = kindsOf[isNew ? 'new' : 'own'].named.includes(kind)
    if (isTogether || hasSpouse(maritalStatus) || !namesOwners) return
    const { productType, applicationId } = this.journey.application
    const reply = await this.ask(inquiryCollateralOwnership, { productType, applicationId })
    if (!reply.ok) return
    return reply.data.collateralOwnershipList?.some(
      ({ ownership, relationship }) => ownership === kind && !allows(maritalStatus, relationship),
    )
  }

  /** From another home back to the cards, and otherwise to the page before. */
  back() {
    const home = this.home.value
    if (home?.another.value) home.showCards()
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

  async chooseOwnership(home: Home) {
    const ownership = await this.journey.navigator.push(VoskOwnershipSelectionPage, {
      maritalStatus: home.info.maritalStatus ?? '',
    })
    if (ownership) home.own(ownership === 'unknown' ? undefined : ownership)
  }

  async readFireInsurance() {
    const { api, navigator } = this.journey
    this.fire ??= api
      .call(inquiryFireInsurance, this.question, { timeout: documentTime })
      .then((reply) => {
        if (!reply.ok) this.fire = undefined
        return reply
      })
    const { fire } = this
    const reply = await this.patiently(() => fire)
    // Who waits no longer stays here.
    if (!reply) return
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    const file = reply.data.collateralFireInsurance?.contents?.file?.data
    return navigator.push(VoskInsuranceDocumentPage, { file })
  }

  readLifeInsurance() {
    return this.journey.navigator.push(VoskLifeInsurancePage, {})
  }

  async next(home: Home) {
    if (this.stale) return this.reload()
    const { journey } = this
    // Nothing in the developers' lists is missing of a home that the bank knows.
    const isKnown = home.isTogether || home.form.values.card
    const missed = isKnown ? undefined : await this.during(() => home.findOut())
    if (!(await this.heard(isComplete(journey, home.form)))) return
    const { answers } = home.form
    // What the bank has made of a house stands in its lists alone. Some it doesn't have, and says so.
    const isUnknown = answers.plot && !this.projects.house(answers)
    if (missed && home.isNew && isListed(answers) && (missed.failed || isUnknown))
      return this.fail(missed, this.popupKeys)
    this.trackHome(home)
    const request = collateralRequest(home, journey.application)
    const reply = await this.ask(postCollateralInformation, request)
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    home.settle()
    const { nextPageCode } = reply.data ?? {}
    return this.goOn(() => openNextPage(journey, nextPageCode, 'VOSK_COLLATERAL_INFORMATION'))
  }

  /** A co-borrower isn't asked about the home: the event tells what the bank has of it, but not a new one's kind. */
  private trackHome({ form: { values, answers }, isNew, isTogether, info }: Home) {
    const yesNo = (is: unknown) => (is ? 'Yes' : 'No')
    const { construction } = isNew ? answers : values
    this.track('VOSK_5_2_collateral_info_next', {
      collateral_type: answers.card?.collateralName ?? construction?.label,
      MF_project: yesNo(isTogether ? info.developerCode && info.projectCode : isListed(values)),
      fire_insurance: yesNo((isTogether ? info.fireInsurance : answers.fire) === 'Y'),
      CL_insurance: yesNo(answers.life === 'Y'),
      ref_code1: answers.code1,
      ref_code2: answers.code2,
    })
  }
}
