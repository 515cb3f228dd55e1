import { signal } from '@preact/signals'
import type * as v from 'valibot'
import type { ArgumentsOf, DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { Countdown } from '../../../journey/password/Countdown'
import { PasswordDigits } from '../../../journey/password/PasswordDigits'
import type { Arrived, Outcome } from '../../../journey/Sender'
import { maskMobile } from '../../../text/maskMobile'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { type confirmationInfo, getOtpValidation, sendMobileOtp } from './operations'

/** What the customer confirms. */
export type PasswordRequest = Omit<v.InferInput<typeof confirmationInfo>, 'deviceId'> & {
  /** Analytics hear it with each outcome. */
  event: string
  /** Asks whether the bank has it, when its answer was lost. Without it only the customer can find out. */
  arrived?: Arrived<Confirmation>
}

/** What the bank hands back for a correct password. */
export type Confirmation = DataOf<typeof getOtpValidation.data>

/** What became of it: the bank has it, or may have it. */
type Confirmed = Exclude<Outcome<Confirmation>, { is: 'refused' }>

export type PasswordInput = PasswordRequest & { done(outcome?: Confirmed): void }

const toastKeys = {
  toast: 'registration_otp.toastOtp.toast',
  text: 'registration_otp.toastOtp.text',
}
const popupKey = 'registration_otp.btnPopupPrimary.button'

/** Has a password sent to the customer's phone, and asks the bank whether they typed it. */
export class CorvaneOtpHolder extends PageHolder<CorvaneJourney, PasswordInput> {
  override readonly screen = 'corvane_otp'
  readonly mobileNumber = signal('')
  readonly reference = signal('')
  private readonly digits = new PasswordDigits((password) => this.validate(password))
  readonly typed = this.digits.typed
  /** The password that was typed is a wrong one. */
  readonly wrong = signal(false)
  /** Seconds until another password may be asked for. */
  readonly countdown = new Countdown()
  /** There is a password to type. */
  readonly open = signal(false)
  private sent = { otpKey: '', otpTokenUUID: '' }
  private clearing?: ReturnType<typeof setTimeout>

  override start() {
    return this.sendPassword()
  }

  override end() {
    super.end()
    this.countdown.stop()
    this.digits.stop()
    clearTimeout(this.clearing)
  }

  private async sendPassword() {
    const { custInfoDraftId, productType } = this.input
    const reply = await this.ask(sendMobileOtp, { custInfoDraftId, productType: productType ?? '' })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      if (reply.refused) this.input.done()
      return
    }
    const { mobileNo, reference, otpKey, tokenUUID } = reply.data
    this.mobileNumber.value = maskMobile(mobileNo)
    this.reference.value = reference
    this.sent = { otpKey, otpTokenUUID: tokenUUID }
    this.open.value = true
    this.countdown.start(15)
    this.journey.overlay.showToast('รหัส OTP ถูกส่งไปที่เบอร์มือถือของคุณแล้ว', false, toastKeys)
  }

  /** The customer wants another password. */
  resend() {
    if (this.countdown.left.value) return
    this.track(`${this.input.event}_resend`)
    return this.sendPassword()
  }

  /** The customer types, or their phone fills in what it has received. */
  enter(text: string) {
    if (!this.open.value || this.journey.overlay.covers) return
    this.unmark()
    this.digits.enter(text)
  }

  private unmark() {
    clearTimeout(this.clearing)
    this.wrong.value = false
  }

  private clear() {
    this.unmark()
    this.digits.clear()
  }

  private async validate(otpValue: string) {
    const { event: _event, arrived, done, ...request } = this.input
    const otpValidation = {
      data: { ...this.sent, otpValue },
      confirmationInfo: { ...request, deviceId: this.journey.session.deviceId },
    }
    const outcome = await this.send(getOtpValidation, { otpValidation }, arrived)
    if (outcome.is === 'unknown') return this.findOut({ otpValidation }, outcome)
    const passed = outcome.is === 'done'
    if (!passed && !outcome.refused) return this.fail(outcome, popupKey)
    this.trackResult(passed)
    if (passed) return done(outcome)
    switch (outcome.refused?.code) {
      case 1003:
        this.clear()
        return this.fail({}, popupKey)
      case 1004:
        return this.refuse()
      case 1005:
      case 1006:
        return this.offerAnother('คุณใส่ OTP ผิดเกินจำนวนครั้งที่กำหนด')
      default:
        return this.offerAnother('เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง')
    }
  }

  private trackResult(passed: boolean) {
    this.track(this.input.event, {
      entry_point: this.journey.entryPoint,
      otp_verification_result: passed ? 'pass' : 'fail',
    })
  }

  /** Nothing leads back to a password that would confirm it a second time. The question stays until the bank tells. */
  private async findOut(
    sent: ArgumentsOf<typeof getOtpValidation.arguments.entries>,
    outcome: Confirmed,
  ): Promise<unknown> {
    const { arrived, done } = this.input
    if (outcome.is === 'done') this.trackResult(true)
    if (outcome.is === 'done' || outcome.earlier) return done(outcome)
    const answer = await this.askCustomer({
      title: 'ยังไม่ทราบผลการส่งคำขอ',
      description: 'ธนาคารอาจได้รับคำขอของคุณแล้ว กรุณาตรวจสอบก่อนทำรายการอีกครั้ง',
      primary: { label: 'ตรวจสอบ', key: popupKey },
      secondary: { label: 'กลับหน้าหลัก' },
      stays: true,
    })
    if (answer === 'secondary') return this.journey.leave()
    if (!arrived) return done(outcome)
    const found = await this.during(
      () => this.journey.sender.lookUp(getOtpValidation, sent, arrived),
      true,
    )
    return found.is === 'refused' ? done({ is: 'unknown' }) : this.findOut(sent, found)
  }

  private refuse() {
    this.wrong.value = true
    this.clearing = setTimeout(() => this.clear(), 3500)
    this.journey.overlay.showToast('รหัส OTP ไม่ถูกต้อง ลองใส่รหัสอีกครั้งนะ', true, toastKeys)
  }

  /** The password that was sent is worth nothing any more. */
  private async offerAnother(description: string) {
    this.clear()
    this.open.value = false
    const button = await this.askCustomer({
      title: 'กรุณาขอ OTP ใหม่',
      description,
      primary: { label: 'ขอ OTP ใหม่', key: popupKey },
      secondary: { label: 'ยกเลิก', key: 'registration_otp.btnSecondaryKey.button' },
      closable: true,
    })
    if (button === 'primary') return this.sendPassword()
  }
}
