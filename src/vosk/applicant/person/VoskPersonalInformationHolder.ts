/*
 * Loads the applicant from the bank, keeps their answers in a form and sends it on. load puts the
 * reply and the form side by side into applicant, which the page draws; editAddress changes one
 * field through a page of its own; next checks, sends and moves on. The form belongs to the
 * journey, not to this holder, so it outlives the page.
 */
import { signal } from '@preact/signals'
import { VoskAddressPage } from '../../address/VoskAddressPage'
import { VoskOccupationInfoPage } from '../../doors'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { FormHolder } from '../../parts/FormHolder'
import { isComplete } from '../../parts/isComplete'
import { inquiryPersonalInformation, postPersonalInformation } from './operations'
import { type Answers, isMarried, type Person, personForm } from './personForm'

export const addressTitles = {
  registrationAddress: 'ที่อยู่ตามทะเบียนบ้าน',
  mailingAddress: 'ที่อยู่จัดส่งเอกสาร',
  spouseAddress: 'ที่อยู่ปัจจุบันของคู่สมรส',
}

export interface Applicant {
  known: Person
  form: ReturnType<typeof personForm>
}

/** Who the applicant is, and whom they are married to. */
export class VoskPersonalInformationHolder extends FormHolder<{ done(): void }> {
  protected readonly popupKeys = dialogTextKeys('PersonalInfo.errorDialog')
  /** Nothing until the bank has answered. */
  readonly applicant = signal<Applicant | undefined>(undefined)

  override start() {
    this.track('VOSK_3_1_personal_info')
    return super.start()
  }

  /**
   * Hands back a failed reply and returns nothing on success.
   */
  protected async load() {
    const { applicationId: appId, productType, isReferral } = this.journey.application
    const reply = await this.ask(inquiryPersonalInformation, { appId, productType, isReferral })
    if (!reply.ok) return reply
    const { borrowerType } = reply.data
    // Skipped when absent, so a reply without it can't wipe out what the journey already knows.
    if (borrowerType) this.journey.add({ borrowerType })
    // Takes up an earlier form of this application if there is one, in place of the one just built
    // from the reply.
    const form = this.journey.resume('person', personForm(reply.data))
    this.applicant.value = { known: reply.data, form }
  }

  async editAddress({ form }: Applicant, name: keyof typeof addressTitles) {
    const field = form.fields[name]
    const address = await this.journey.navigator.push(VoskAddressPage, {
      title: addressTitles[name],
      address: field.value,
    })
    // Leaving the address page without an answer keeps the old address.
    if (address) field.value = address
  }

  async next({ form }: Applicant) {
    // Nothing is checked or sent from a stale page; it is loaded again instead.
    if (this.stale) return this.reload()
    const { maritalStatus } = form.values
    this.track('VOSK_3_2_personal_info_next', { marital_status: maritalStatus?.label ?? '' })
    // The customer hears about gaps here, and the request isn't made.
    if (!(await this.heard(isComplete(this.journey, form)))) return
    const reply = await this.ask(postPersonalInformation, {
      applicationId: this.journey.application.applicationId,
      ...requestOf(form.answers),
    })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    // Only after the bank has accepted; a refusal returns earlier and leaves the form as it was.
    form.settle()
    return this.goOn(() => this.journey.navigator.push(VoskOccupationInfoPage, {}))
  }
}

/**
 * Answers can be absent, such as a single applicant's spouse, so each gets an empty value. The
 * spouse's address becomes null, while the applicant's own become empty objects.
 */
function requestOf(answers: Partial<Answers>) {
  // Separates a box left unticked, sent as 0, from a question that doesn't apply, sent as empty
  // text.
  const married = isMarried(answers)
  return {
    mobileNo: answers.mobileNo?.code.replaceAll('-', '') ?? '',
    mailingAddress: answers.mailingAddress ?? {},
    registrationAddress: answers.registrationAddress ?? {},
    educationCode: answers.education?.code ?? '',
    maritalStatusCode: answers.maritalStatus?.code ?? '',
    spouseTitle: answers.spouseTitle?.code ?? '',
    spouseFirstname: answers.spouseFirstname ?? '',
    spouseLastname: answers.spouseLastname ?? '',
    spouseBirthdate: answers.spouseBirthdate ?? '',
    spouseNationality: answers.spouseNationality?.code ?? '',
    spouseReferenceNo: answers.spouseReferenceNo ?? '',
    spouseSameContact: married ? (answers.sameAddress ? '1' : '0') : '',
    spouseAddress: answers.spouseAddress ?? null,
    spouseInterAddressFlag: married ? '0' : '',
  }
}
