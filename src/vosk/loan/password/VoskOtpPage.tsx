/*
 * Draws the screen where the password from the SMS is typed. All state lives in the holder: the
 * page reads its signals while rendering, so a change there draws it anew, and hands typed text
 * and presses back to it. Apart from the page's frame nothing shows while the holder's `sent` is
 * empty, which is so before the first reply and again after a submission is through. Back calls
 * `done` without an argument, and the gesture may pass true.
 */
import { useEffect, useRef } from 'preact/hooks'
import { useStateHolder } from '../../../journey/PageHolder'
import { PasswordField } from '../../../journey/password/PasswordField'
import { VoskPage } from '../../parts/VoskPage'
import { type PasswordInput, VoskOtpHolder } from './VoskOtpHolder'
import css from './VoskOtpPage.module.css'

export function VoskOtpPage(input: PasswordInput) {
  const holder = useStateHolder(VoskOtpHolder, input)
  const sent = holder.sent.value
  const ref = useRef<HTMLDivElement>(null)
  const { waiting, popup } = holder.journey.overlay
  const covered = waiting.value || popup.value !== undefined
  // The password can be typed at once, also the next one.
  useEffect(() => {
    // There is no field until a password has been sent. The ref is empty then, and the optional
    // calls below do nothing.
    const field = ref.current?.querySelector('input')
    // Both dependencies matter: `sent` gets a new object with each reply, and `covered` turns
    // false when the overlay neither waits nor shows a popup. Either change brings the caret back.
    if (covered) return
    field?.focus()
    // The press that has closed a popup leaves the caret where it was made.
    field?.select()
  }, [sent, covered])
  return (
    <VoskPage
      title="ยืนยันเบอร์มือถือ"
      keys={{ page: 'otp', title: 'title' }}
      back={{ run: () => input.done() }}
      // It leads past the consent to the loan, unless the customer is tired of waiting.
      gesture={() => input.done(sent !== undefined && !covered)}
    >
      {sent && (
        <div class={css.password} ref={ref}>
          <p data-key="otp.inputOtpDescText">ใส่รหัสที่คุณได้รับที่เบอร์ {holder.mobile}</p>
          <p class={css.reference} data-key="otp.referenceCodeText">
            รหัสอ้างอิง: {sent.reference}
          </p>
          <PasswordField
            typed={holder.typed.value}
            wrong={holder.refusal.value !== ''}
            aria-describedby="otp-refusal"
            onEnter={(text) => holder.enter(text)}
            dataKey="otp.otpTextField"
          />
          <p class={css.refusal} id="otp-refusal">
            {holder.refusal.value}
          </p>
          <p class={css.another}>
            <span data-key="otp.didNotReceivedText">ไม่ได้รับ SMS?</span>
            <button
              type="button"
              disabled={holder.countdown.left.value > 0}
              onClick={() => holder.resend()}
              data-key="otp.resendButton"
            >
              ส่งรหัสอีกครั้ง &gt;
            </button>
          </p>
        </div>
      )}
    </VoskPage>
  )
}
