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

  protected async load() {
    const { applicationId: appId, productType, isReferral } = this.journey.application
    const reply = await this.ask(inquiryPersonalInformation, { appId, productType, isReferral })
    if (!reply.ok) return reply
    this.journey.add({ borrowerType: reply.data.borrowerType })
    const form = this.journey.resume('person', personForm(reply.data))
    this.applicant.value = { known: reply.data, form }
  }

  async editAddress({ form }: Applicant, name: keyof typeof addressTitles) {
    const field = form.fields[name]
    const address = await this.journey.navigator.push(VoskAddressPage, {
      title: addressTitles[name],
      address: field.value,
    })
    if (address) field.value = address
  }

  async next({ form }: Applicant) {
    if (!(await this.isFresh())) return
    const { maritalStatus } = form.values
    this.track('VOSK_3_2_personal_info_next', { marital_status: maritalStatus?.label ?? '' })
    if (!(await this.heard(isComplete(this.journey, form)))) return
    const reply = await this.ask(postPersonalInformation, {
      applicationId: this.journey.application.applicationId,
      ...requestOf(form.values),
    })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    form.settle()
    return this.goOn(() => this.journey.navigator.push(VoskOccupationInfoPage, {}))
  }
}

/** What the bank doesn't ask goes back as it has it. Whoever isn't married has no spouse, whatever it has. */
function requestOf(told: Answers) {
  const spouse = isMarried(told) ? told : undefined
  return {
    mobileNo: told.mobileNo?.code.replaceAll('-', '') ?? '',
    mailingAddress: told.mailingAddress ?? {},
    registrationAddress: told.registrationAddress ?? {},
    educationCode: told.education?.code ?? '',
    maritalStatusCode: told.maritalStatus?.code ?? '',
    spouseTitle: spouse?.spouseTitle?.code ?? '',
    spouseFirstname: spouse?.spouseFirstname ?? '',
    spouseLastname: spouse?.spouseLastname ?? '',
    spouseBirthdate: spouse?.spouseBirthdate ?? '',
    spouseNationality: spouse?.spouseNationality?.code ?? '',
    spouseReferenceNo: spouse?.spouseReferenceNo ?? '',
    spouseSameContact: spouse ? (spouse.sameAddress ? '1' : '0') : '',
    spouseAddress: (!spouse?.sameAddress && spouse?.spouseAddress) || null,
    spouseInterAddressFlag: spouse ? '0' : '',
  }
}
