/*
 * Shows the review and lets the customer confirm it. The holder asks the bank and keeps the answer
 * in a signal; until that is set, the page has its title and way back but no figures and no
 * button. The review then goes through `readFigures` and `readTerms` to the same parts that the
 * slip uses, and a press on the button goes back to the holder, which places the order.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { formatAccount } from '../../../text/formatAccount'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { readFigures, readTerms } from '../details/readDrawdown'
import { findLabel } from '../parts/content'
import { DrawdownFigures } from '../parts/DrawdownFigures'
import { InstalmentTerms } from '../parts/InstalmentTerms'
import { CorvaneReviewDrawdownHolder, type ReviewInput } from './CorvaneReviewDrawdownHolder'
import css from './CorvaneReviewDrawdownPage.module.css'

/** What the customer is about to draw, and what it will cost. */
export function CorvaneReviewDrawdownPage(input: ReviewInput) {
  const holder = useStateHolder(CorvaneReviewDrawdownHolder, input)
  const review = holder.review.value
  // The name falls back to the one in the input when the bank gives none, and the order uses this
  // same value.
  const { accountNumber, accountName } = holder.payee.value
  const key = 'review_draw_down_details'
  // `free` goes by whether the amount is above nothing, not by whether it's there: `readReview`
  // fills a missing amount with the coins asked for, which may be 0.
  return (
    <Page
      title="ตรวจสอบข้อมูล"
      titleKey={`${key}.appBar.app_bar`}
      back={{ key: `${key}.button.back`, run: () => holder.back() }}
      gesture={() => input.done()}
      grey
    >
      {review && (
        <div class={css.review}>
          <h2 class={css.heading}>บัญชีรับเงิน</h2>
          <section class={css.payee}>
            <b data-key={`${key}.text.nickName`}>{accountName}</b>
            <span data-key={`${key}.text.accountNumber`}>
              {formatAccount(accountNumber, holder.journey.session.accountMasking)}
            </span>
          </section>
          <h2 class={css.heading}>รายละเอียดการเบิกใช้วงเงิน</h2>
          <section class={css.figures}>
            <DrawdownFigures
              view="review"
              figures={readFigures(review, {
                prodPackageId: input.prodPackageId,
                name: findLabel(review.content, 'last', 'LOAN_AMOUNT', 'PRODUCT_NAME'),
                free: Boolean(review.drawdownAmountWithCoin),
                label: 'last',
              })}
            />
          </section>
          <InstalmentTerms view="review" terms={readTerms(review)} />
          <div class={css.confirm}>
            <Button
              label="ยืนยัน"
              onClick={() => holder.confirm()}
              dataKey={`${key}.button.confirm`}
            />
          </div>
        </div>
      )}
    </Page>
  )
}
