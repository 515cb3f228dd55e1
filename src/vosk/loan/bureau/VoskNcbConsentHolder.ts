/*
 * Loads the consent text and takes the customer's answer on to the password page. start fills
 * text, or explains the failure and leaves. answer has the choice confirmed before it pushes the
 * password page, and the flag travels with that page, as nothing here keeps it.
 */
import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { VoskOtpPage } from '../password/VoskOtpPage'
import { inquiryNcbConsentInformation } from './operations'

const popupKeys = dialogTextKeys('ncbConsent.errorDialog')

const questions = {
  A: {
    title: 'ยินยอมให้เปิดเผยข้อมูลเครดิต',
    description: 'คุณยินยอมให้เปิดเผยข้อมูลเครดิตเพื่อประกอบการพิจารณาสินเชื่อ',
  },
  D: {
    title: 'ไม่ยินยอมให้เปิดเผยข้อมูลเครดิต',
    description: 'คุณไม่ต้องการให้เปิดเผยข้อมูลเครดิตเพื่อประกอบการพิจารณาสินเชื่อ',
  },
}

/** Asks whether the credit bureau may tell the bank about the customer. Either answer goes on to the password. */
export class VoskNcbConsentHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly text = signal<string | undefined>(undefined)

  override async start() {
    this.track('VOSK_7_1_NCB_consent')
    const { applicationId, productType } = this.journey.application
    const reply = await this.ask(inquiryNcbConsentInformation, { applicationId, productType })
    if (reply.ok) {
      // An absent text becomes an empty one, since the page takes undefined as not yet loaded and
      // would show no buttons.
      this.text.value = reply.data.templateNcb ?? ''
      return
    }
    await this.fail(reply, popupKeys)
    this.input.done()
  }

  /** "A" accepts, "D" declines. Who comes back from the password may answer otherwise: the last answer counts. */
  async answer(ncbAcceptedFlag: 'A' | 'D') {
    this.track('VOSK_7_2_NCB_consent_acception', { accept_decline: ncbAcceptedFlag === 'A' })
    const button = await this.askCustomer({
      ...questions[ncbAcceptedFlag],
      keys: popupKeys,
      primary: { label: 'ยืนยัน', key: 'ncbConsent.errorDialogSecondaryBtn' },
      secondary: { label: 'ยกเลิก', key: 'ncbConsent.errorDialogPrimaryBtn' },
    })
    // With any result but the confirmation the customer stays on the consent and can choose again.
    if (button !== 'primary') return
    this.track('VOSK_7_3_NCB_consent_acception_confirm')
    const leaves = await this.heard(this.journey.navigator.push(VoskOtpPage, { ncbAcceptedFlag }))
    // This page closes only if the password page ends with a truthy result; otherwise it stays
    // open for another answer.
    if (leaves) this.input.done()
  }
}
