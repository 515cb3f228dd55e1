/*
 * Shows a past draw-down: heading, payee and a card with figures and instalments. The holder
 * fetches the data, and the body stays empty until it's there. `readTerms` and `readFigures` turn
 * the bank's answer into what the shared parts can draw, while the texts that depend on the
 * product are looked up in the answer's own `content`.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { formatAmount } from '../../../text/formatAmount'
import { shortThaiTime } from '../../../text/shortThaiTime'
import { Page } from '../../../ui/Page'
import { findLabel } from '../parts/content'
import { DrawdownFigures } from '../parts/DrawdownFigures'
import { FigureLine } from '../parts/FigureLine'
import { formatPeriod } from '../parts/InstalmentTerms'
import { PayeeAccount } from '../parts/PayeeAccount'
import {
  CorvaneDrawdownDetailsHolder,
  type DrawdownDetailsInput,
} from './CorvaneDrawdownDetailsHolder'
import css from './CorvaneDrawdownDetailsPage.module.css'
import type { DrawdownDetails } from './getDrawdownData'
import { readFigures, readTerms } from './readDrawdown'

/** One draw-down of the past in full. */
export function CorvaneDrawdownDetailsPage(input: DrawdownDetailsInput & { done(): void }) {
  const holder = useStateHolder(CorvaneDrawdownDetailsHolder, input)
  // Read during render, so the page is drawn again when the answer sets the signal. If the request
  // fails it stays undefined, and the holder leaves the page.
  const drawdown = holder.drawdown.value
  return (
    <Page
      title="รายละเอียดการใช้ QZ"
      titleKey="draw_down_details.appBar.app_bar"
      back={{ key: 'draw_down_details.button.back', run: () => holder.leave() }}
      grey
    >
      {drawdown && (
        <div class={css.details}>
          <Heading drawdown={drawdown} />
          <PayeeAccount
            drawdown={drawdown}
            session={holder.journey.session}
            page="draw_down_details"
          />
          <DetailsCard drawdown={drawdown} />
        </div>
      )}
    </Page>
  )
}

/**
 * The tag for a loan that is paid off appears only when `settInd` is set.
 */
function Heading({ drawdown: { content, settInd, trxnFlag } }: { drawdown: DrawdownDetails }) {
  // Both titles lie in the same HEADER section; a flag of 'B' takes the one for bills, and any
  // other value, or none, the plain one.
  const title = trxnFlag === 'B' ? 'TITLE_BNPL' : 'TITLE'
  return (
    <header class={css.heading}>
      {settInd && (
        <span class={css.paid} data-key="draw_down_details.fullInstallmentPaidTag">
          ผ่อนจ่ายครบแล้ว
        </span>
      )}
      <h2>
        <span data-key="draw_down_details.title">
          {findLabel(content, 'last', 'PRODUCT', 'PRODUCT_NAME')}
        </span>{' '}
        <small data-key="draw_down_details.titleDescription">
          {findLabel(content, 'last', 'HEADER', title)}
        </small>
      </h2>
    </header>
  )
}

function DetailsCard({ drawdown }: { drawdown: DrawdownDetails }) {
  // The due day can be missing or empty, and its line is then left out. The other terms fall back
  // to 0, so their lines are shown in any case.
  const terms = readTerms(drawdown)
  // `free` follows the number of coins: with 50 it's true, with 0 or nothing it's false, and no
  // part free of interest is told. Even when true it has an effect only for a product with coins,
  // as `readFigures` checks that first. `label: 'last'` agrees with the lookups of the heading, so
  // the whole page takes the last label that fits.
  const figures = readFigures(drawdown, {
    // The layout follows the product that the money was drawn from, not the page's.
    prodPackageId: drawdown.originalProdPackageId ?? '',
    name: findLabel(drawdown.content, 'last', 'DETAIL', 'TRANSACTION_NAME'),
    free: Boolean(drawdown.integral),
    label: 'last',
  })
  return (
    <section class={css.card}>
      <p data-key="draw_down_details.text.borrowMoneyDate">{shortThaiTime(drawdown.trxnDate)}</p>
      <DrawdownFigures view="details" figures={figures} />
      <hr />
      <FigureLine
        label="ผ่อนจ่ายเดือนละ"
        value={formatAmount(terms.monthly)}
        dataKey="draw_down_details.text.monthlyPayment"
      />
      <FigureLine look="small" value="ยอดผ่อนจ่ายเดือนสุดท้ายอาจต่างไปจากนี้" />
      {terms.dueDay && (
        <FigureLine
          label="กำหนดจ่าย"
          value={terms.dueDay}
          dataKey="draw_down_details.text.drawDownDetailsInstallmentDate"
        />
      )}
      <FigureLine look="small" value={`${terms.months} เดือน (${formatPeriod(terms)})`} />
    </section>
  )
}
