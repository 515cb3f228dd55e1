import { formatAmount } from '../../../text/formatAmount'
import { thaiDate } from '../../../text/thaiDate'
import { FigureLine } from './FigureLine'
import css from './InstalmentTerms.module.css'

/** How a draw-down is paid back. */
export interface Terms {
  months: number
  /** The days of the first and the last instalment. */
  from?: string
  to?: string
  /** Nothing when the bank doesn't tell the day. */
  dueDay?: string
  monthly: number
}

export function formatPeriod({ from = '', to = '' }: Terms) {
  const month = (day: string) => thaiDate(day, 'MMM yy') ?? ''
  return `${month(from)} - ${month(to)}`
}

const keys = {
  review: {
    months: 'draw_down_details.text.drawDownDetailsInstallmentDate',
    period: 'draw_down_details.text.numberOfInstallmentMonths',
    monthly: 'draw_down_details.text.remainingToBePaid',
  },
  slip: {
    months: 'draw_down_confirmation.text.drawDownDetailsInstallmentDate',
    period: 'draw_down_confirmation.installmentPeriod',
    monthly: 'draw_down_confirmation.monthly.amount',
  },
}

/** How long and how much the customer will pay, on the review and on the slip. */
export function InstalmentTerms({ view, terms }: { view: keyof typeof keys; terms: Terms }) {
  const { months, period, monthly } = keys[view]
  return (
    <>
      <section class={css.terms}>
        <FigureLine label="ระยะเวลาผ่อนจ่าย" value={`${terms.months} เดือน`} valueKey={months} />
        <FigureLine look="small" value={formatPeriod(terms)} valueKey={period} />
        {terms.dueDay && <FigureLine label="กำหนดจ่าย" value={terms.dueDay} valueKey={months} />}
      </section>
      <section class={css.terms}>
        <FigureLine
          look="title"
          label="ผ่อนจ่ายเดือนละ"
          value={formatAmount(terms.monthly)}
          valueKey={monthly}
        />
        <p>ยอดผ่อนจ่ายเดือนสุดท้ายอาจต่างไปจากนี้</p>
      </section>
    </>
  )
}
