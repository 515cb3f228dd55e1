import { useStateHolder } from '../../../journey/PageHolder'
import { PasswordField } from '../../../journey/password/PasswordField'
import { keepWords } from '../../../ui/keepWords'
import { Page } from '../../../ui/Page'
import { CorvaneOtpHolder, type PasswordInput } from './CorvaneOtpHolder'
import css from './CorvaneOtpPage.module.css'
import { NumberPad } from './NumberPad'

const key = 'registration_otp'

/** Asks for the password that the bank sends to the customer's phone, and hands back what it confirmed. */
export function CorvaneOtpPage(input: PasswordInput) {
  const holder = useStateHolder(CorvaneOtpHolder, input)
  const typed = holder.typed.value
  const wait = holder.countdown.left.value
  return (
    <Page
      title="รหัส OTP"
      titleKey={`${key}.appbar`}
      back={{ key: `${key}.button.back`, run: () => input.done() }}
    >
      <div class={css.page}>
        <div class={css.room}>
          <div class={css.texts}>
            <h2 data-key={`${key}.button.text.confirm_otp`}>ยืนยันรหัส OTP</h2>
            <p>
              <span data-key={`${key}.button.text.input_otp_from_sms`}>
                {keepWords('ใส่รหัส OTP ที่คุณได้รับทาง SMS ผ่านเบอร์')}
              </span>
              <b class={css.number} data-key={`${key}.mobileNo.text`}>
                {holder.mobileNumber.value}
              </b>
            </p>
            <p class={css.reference} data-key={`${key}.button.text.ref_id`}>
              รหัสอ้างอิง: {holder.reference.value}
            </p>
            {/* The keys below stand in for a keyboard. */}
            <PasswordField
              typed={typed}
              wrong={holder.wrong.value}
              disabled={!holder.open.value}
              keyless
              onEnter={(text) => {
                holder.enter(text)
                return holder.typed.value
              }}
              dataKey={`${key}.pin_code_text_field_key`}
            />
            <p data-key={`${key}.button.text.not_receive_otp`}>ถ้าคุณยังไม่ได้รับรหัส OTP</p>
            <p>
              <span data-key={`${key}.button.text.wait`}>รออีก </span>
              <b class={css.seconds} data-key={`${key}.countDownOtp.text`}>
                {wait}
              </b>
              <span data-key={`${key}.countdownSecond.text`}> วินาทีเพื่อ</span>
              <button
                type="button"
                class={css.resend}
                disabled={wait > 0}
                onClick={() => holder.resend()}
                data-key={`${key}.button.text.resend_otp`}
              >
                ขอรหัส OTP ใหม่
              </button>
            </p>
          </div>
        </div>
        <NumberPad
          disabled={!holder.open.value}
          onDigit={(digit) => holder.enter(holder.typed.value + digit)}
          onErase={() => holder.enter(holder.typed.value.slice(0, -1))}
          dataKey={`${key}.button.num_pad_keyboard`}
        />
      </div>
    </Page>
  )
}
