import { useStateHolder } from '../../../journey/PageHolder'
import { Page } from '../../../ui/Page'
import { Tabs } from '../../../ui/Tabs'
import { BillCard } from './BillCard'
import { BillHistory } from './BillHistory'
import { CorvaneLoanSummaryHolder, type LoanSummaryInput } from './CorvaneLoanSummaryHolder'
import css from './CorvaneLoanSummaryPage.module.css'
import { CreditLineCard } from './CreditLineCard'
import { DrawdownHistory } from './DrawdownHistory'

/** The customer's credit line: what is left of it, what is due, and what happened so far. */
export function CorvaneLoanSummaryPage(input: LoanSummaryInput) {
  const holder = useStateHolder(CorvaneLoanSummaryHolder, input)
  const summary = holder.summary.value
  const expanded = holder.expanded.value
  return (
    <Page
      title="วงเงินของฉัน"
      titleKey="loan_summary.appBar.app_bar"
      back={{ key: 'loan_summary.button.back', run: () => input.done() }}
      purple
    >
      {summary && (
        <div class={css.summary}>
          <div class={expanded ? css.state : css.folded} inert={!expanded}>
            <div>
              <CreditLineCard summary={summary} product={holder.label('PRODUCT', 'PRODUCT_NAME')} />
              <BillCard holder={holder} summary={summary} />
            </div>
          </div>
          <section class={css.history}>
            <button
              type="button"
              class={css.handle}
              aria-label="ข้อมูลวงเงิน"
              aria-expanded={expanded}
              onClick={() => holder.fold()}
            />
            <Tabs
              selected={holder.tab.value}
              onSelect={(tab) => holder.select(tab)}
              dataKey="loan_summary.tabBar.tab_bar"
              tabs={[
                {
                  label: 'ประวัติการใช้ QZ',
                  dataKey: 'loan_summary.tab.withdrawal_history',
                  content: <DrawdownHistory holder={holder} />,
                },
                {
                  label: 'ใบแจ้งยอด',
                  dataKey: 'loan_summary.tab.statement',
                  content: <BillHistory holder={holder} />,
                },
              ]}
            />
          </section>
        </div>
      )}
    </Page>
  )
}
