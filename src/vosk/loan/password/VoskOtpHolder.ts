import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { Countdown } from '../../../journey/password/Countdown'
import { PasswordDigits } from '../../../journey/password/PasswordDigits'
import { doubtSubmission, tellMiss } from '../../doubtSubmission'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import { VoskSubmitResultCoborrowerPage } from '../result/VoskSubmitResultCoborrowerPage'
import { VoskSubmitResultPage } from '../result/VoskSubmitResultPage'
import { VoskSubmitUnsuccessfullyPage } from '../result/VoskSubmitUnsuccessfullyPage'
import { inquiryOtpGenerate, postOtpValidate } from './operations'

export interface PasswordInput {
  /** Whether the credit bureau may be asked: "A" accepts, "D" declines. */
  ncbAcceptedFlag: 'A' | 'D'
  /** True leads past the credit bureau's consent, to the loan. */
  done(leaves?: boolean): void
}

const popupKeys = dialogTextKeys('otp.errorDialog')

/** Confirms the customer by their phone. The right password submits the application, and it's submitted once. */
export class VoskOtpHolder extends PageHolder<VoskJourney, PasswordInput> {
  /** The password that was sent last; nothing until there is one. */
  readonly sent = signal<DataOf<typeof inquiryOtpGenerate.data> | undefined>(undefined)
  readonly countdown = new Countdown()
  /** Why the last password wasn't taken. The customer can read it until they type the next one. */
  readonly refusal = signal('')
  private readonly digits = new PasswordDigits((password) => this.submit(password), 300)
  readonly typed = this.digits.typed
  /** Who has asked for another password once is told of each that follows. */
  private announces = false

  override start() {
    this.countdown.start(15)
    return this.sendPassword()
  }

  override end() {
    super.end()
    this.countdown.stop()
    this.digits.stop()
  }

  /** The last four digits of the phone that the password goes to. */
  get mobile() {
    return `x${this.sent.value?.mobileNo?.slice(6, 10) ?? ''}`
  }

  async resend() {
    if (this.countdown.left.value) return
    this.countdown.start(15)
    this.digits.clear()
    this.hush()
    this.announces = true
    await this.sendPassword()
  }

  enter(text: string) {
    if (this.sent.value && !this.journey.overlay.covers) {
      this.hush()
      this.digits.enter(text)
    }
    return this.typed.value
  }

  private async sendPassword() {
    const { applicationId } = this.journey.application
    const reply = await this.ask(inquiryOtpGenerate, { applicationId })
    if (reply.ok) {
      this.sent.value = reply.data
      if (this.announces) this.say(`ส่งรหัสใหม่ทาง SMS ที่เบอร์ ${this.mobile} เรียบร้อยแล้ว`)
      return
    }
    await this.fail(reply, popupKeys)
    this.input.done()
  }

  private async submit(otp: string) {
    const { applicationId } = this.journey.application
    const { tokenUUID = '', otpKey = '' } = this.sent.value ?? {}
    const { ncbAcceptedFlag } = this.input
    const outcome = await this.send(postOtpValidate, {
      applicationId,
      ncbAcceptedFlag,
      otp,
      tokenUUID,
      otpKey,
    })
    this.digits.clear()
    if (outcome.is === 'done') return this.finish(outcome.data)
    const { refused } = outcome
    if (!refused) return tellMiss(this.journey, outcome, popupKeys)
    switch (refused.code) {
      case 1031:
        return this.sendPassword()
      case 1032:
        return this.refuse('รหัส OTP ไม่ถูกต้อง')
      case 1034:
        return this.refuse('รหัส OTP หมดอายุ')
      case 1201:
      case 1202:
        return this.miss()
      default:
        await this.fail(refused.code === 1033 ? { refused } : {}, popupKeys)
        // The credit bureau's consent lies below, and may be answered anew.
        this.input.done()
    }
  }

  private finish(result: DataOf<typeof postOtpValidate.data> | undefined) {
    const { navigator } = this.journey
    const { borrowerType, submitResult } = result ?? {}
    this.sent.value = undefined
    // From here no way leads back to the password.
    if (borrowerType === 'C') return void navigator.reset(VoskSubmitResultCoborrowerPage, {})
    if (submitResult === 'SUBMIT_ERROR') return this.miss()
    if (submitResult !== 'SUBMIT_COMPLETE') return doubtSubmission(this.journey, popupKeys)
    this.track('VOSK_8_submit')
    void navigator.reset(VoskSubmitResultPage, {})
  }

  /** The bank has said that it didn't take the application. */
  private miss() {
    void this.journey.navigator.replace(VoskSubmitUnsuccessfullyPage, {})
  }

  private refuse(reason: string) {
    this.refusal.value = `${reason} กรุณาลองใหม่อีกครั้งหรือขอรหัสใหม่`
    this.say(this.refusal.value, true)
  }

  /** What was said of the last password doesn't count for the next. */
  private hush() {
    this.refusal.value = ''
    this.journey.overlay.toast.value = undefined
  }

  private say(text: string, failure = false) {
    const keys = { toast: 'otp.titlePlainJaneText', text: 'otp.contentPlainJane' }
    this.journey.overlay.showToast(text, failure, keys)
  }
}
