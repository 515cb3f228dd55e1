/*
 * Lets the customer agree to the terms, confirm the offers or put the decision off. It holds
 * nothing itself: the tick lives in the holder's agreed signal, and the holder's complete signal
 * decides whether the confirm button can be pressed. The terms, the confirmation and the delay are
 * each handed to a method of the holder.
 */
import { Button } from '../../../ui/Button'
import { CheckBox } from '../../../ui/CheckBox'
import type { CorvaneLimitOfferHolder } from './CorvaneLimitOfferHolder'
import css from './OfferFooter.module.css'

export function OfferFooter({ holder }: { holder: CorvaneLimitOfferHolder }) {
  const agreed = holder.agreed.value
  return (
    <div class={css.decision}>
      <CheckBox
        ticked={agreed}
        onToggle={() => {
          // Writes the opposite of the value that was drawn: a ticked box had true, so false is
          // written.
          holder.agreed.value = !agreed
        }}
        dataKey="loan_limit.button.selected_checkbox_loan_limit"
      >
        <span class={css.terms}>
          ฉันได้อ่านและตกลงผูกพันตาม{' '}
          <button
            type="button"
            onClick={() => holder.readTerms()}
            data-key="loan_limit.button.read_and_agree_bond_button_loan_limit"
          >
            ข้อกำหนดและเงื่อนไข
          </button>
        </span>
      </CheckBox>
      <Button
        label="ยืนยันรับวงเงินเพิ่ม"
        disabled={!holder.complete.value}
        onClick={() => holder.accept()}
        dataKey="loan_limit.button.confirm_button_loan_limit"
      />
      <Button
        type="text"
        label="ไว้ภายหลัง"
        onClick={() => holder.decideLater()}
        dataKey="loan_limit.button.later_button_loan_limit"
      />
    </div>
  )
}
