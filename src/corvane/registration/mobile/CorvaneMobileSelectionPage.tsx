import { useStateHolder } from '../../../journey/PageHolder'
import { maskMobile } from '../../../text/maskMobile'
import { Button } from '../../../ui/Button'
import { keepWords } from '../../../ui/keepWords'
import { Page } from '../../../ui/Page'
import { Radio } from '../../../ui/Radio'
import { CorvaneMobileHolder, type MobileInput } from './CorvaneMobileHolder'
import css from './CorvaneMobileSelectionPage.module.css'

const key = 'loan_registration_select_mobile_radio'

/** Asks which mobile number gets the password, and tells whether the bank has taken it. */
export function CorvaneMobileSelectionPage(input: MobileInput) {
  const holder = useStateHolder(CorvaneMobileHolder, input)
  const chosen = holder.chosen.value
  return (
    <Page
      title="ยืนยันเบอร์มือถือ"
      titleKey="select_mobile.appbar"
      back={{ key: 'select_mobile.button.back', run: () => input.done() }}
      footer={
        <div class={css.buttons}>
          <Button
            label="ถัดไป"
            disabled={!chosen}
            onClick={() => holder.confirm()}
            dataKey="select_mobile.button.confirm"
          />
          <Button
            type="secondary"
            label="ไว้ภายหลัง"
            onClick={() => input.done()}
            dataKey="select_mobile.button.later"
          />
        </div>
      }
    >
      <div class={css.page}>
        <fieldset>
          <legend>เลือกเบอร์มือถือเพื่อรับรหัส OTP ผ่าน SMS</legend>
          {holder.numbers.map(({ mobileNumber }, place) => (
            <div data-key={`${key}SelectMobile${place}`}>
              <Radio
                name="mobileNumber"
                chosen={mobileNumber === chosen}
                onChoose={() => {
                  holder.chosen.value = mobileNumber
                }}
                class={css.number}
                dataKey={`${key}SelectMobile_key${place}`}
              >
                <span data-key={`${key}Key${place}`}>{maskMobile(mobileNumber)}</span>
              </Radio>
            </div>
          ))}
        </fieldset>
        <p>{keepWords('หากไม่พบเบอร์มือถือที่คุณต้องการ\nกรุณาติดต่อสาขาเพื่ออัปเดตเบอร์มือถือ')}</p>
      </div>
    </Page>
  )
}
