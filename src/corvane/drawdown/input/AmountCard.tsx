import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import css from './AmountCard.module.css'
import type { CorvaneDrawdownInputHolder, DrawdownInfo } from './CorvaneDrawdownInputHolder'
import { formatRange, readAmount } from './limits'
import { useWholeNumber } from './useWholeNumber'

interface AmountCardProps {
  holder: CorvaneDrawdownInputHolder
  info: DrawdownInfo
}

/** Asks how much money the customer wants, and says how much they can have. */
export function AmountCard({ holder, info }: AmountCardProps) {
  const { amount, product } = holder
  const { minimum, maximum } = amount.limits.value
  const { availableBalance = '0' } = info.creditLine
  const shown = Math.floor(readAmount(info.drawdown?.displayAvailableBalance))
  const wrong = amount.wrong.value
  const remark = holder.remark.value
  const field = useWholeNumber({
    digits: amount.digits.value,
    onType: (digits) => amount.type(digits),
    onLeave: () => amount.leave(),
  })
  return (
    <section class={css.card}>
      <label for="amount">คุณต้องการเบิกใช้วงเงินเท่าไหร่</label>
      <p>
        {product.dailyLimit
          ? `วงเงินคงเหลือ: ${availableBalance} บาท`
          : `จำนวนเงินที่ใช้ได้ ${formatRange(minimum, maximum)} บาท`}
      </p>
      <input
        {...field}
        id="amount"
        placeholder={formatRange(minimum, shown)}
        aria-invalid={wrong !== undefined}
        aria-describedby="amount-note"
        onFocus={() => {
          amount.typing.value = true
        }}
        data-key="loan_drawdown.text_field.input_amount"
      />
      <div id="amount-note" aria-live="polite">
        {wrong ? (
          <p class={css.wrong} data-key="loan_drawdown.text_field.error_input_amount">
            <Icon src={icon('circle_alert')} size={16} />
            {wrong.words}
          </p>
        ) : (
          remark && <p data-key="loan_drawdown.text_field.remark_input_amount">{remark}</p>
        )}
      </div>
    </section>
  )
}
