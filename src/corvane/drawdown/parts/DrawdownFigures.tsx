import type { ComponentChildren } from 'preact'
import { formatAmount } from '../../../text/formatAmount'
import { keepWords } from '../../../ui/keepWords'
import { picture } from '../../pictures'
import css from './DrawdownFigures.module.css'
import { FigureLine } from './FigureLine'
import type { Figures, Part } from './Figures'
import { type PartKeys, type View, views } from './views'

interface DrawdownFiguresProps {
  view: keyof typeof views
  figures: Figures
}

export function DrawdownFigures({ view, figures }: DrawdownFiguresProps) {
  const { look, title, titleKey, amountKey, interestKey, rates, ...shown }: View = views[view]
  const { name, amount, interest = 0, monthlyRate, yearlyRate, free, charged } = figures
  return (
    <div class={`${css.figures} ${css[view]}`}>
      <FigureLine
        look={look}
        label={title(name)}
        labelKey={titleKey}
        value={formatAmount(amount)}
        valueKey={amountKey}
      />
      {interestKey && (
        <FigureLine
          label={`ดอกเบี้ยทั้งหมด (ร้อยละ ${formatAmount(monthlyRate)} ต่อเดือน*)`}
          value={formatAmount(interest)}
          valueKey={interestKey}
        />
      )}
      {rates(figures).map(({ text, key }) => (
        <p class={css.rate} data-key={key}>
          {keepWords(text)}
        </p>
      ))}
      {free && (
        <PartOfAmount part={free} label="ยอดที่ไม่คิดดอกเบี้ย" keys={shown.free}>
          <img src={picture('ic_coin')} alt="" /> ใช้ {formatAmount(free.coins, 0)} เหรียญ
        </PartOfAmount>
      )}
      {charged && (
        <PartOfAmount
          part={charged}
          label={`ยอดที่คิดดอกเบี้ย (ร้อยละ ${monthlyRate} ต่อเดือน*)`}
          keys={shown.charged}
        >
          {shown.yearlyRate(yearlyRate)}
        </PartOfAmount>
      )}
    </div>
  )
}

interface PartOfAmountProps {
  part: Part
  label: string
  keys: PartKeys
  /** What keeps the part free of interest, or how its rate reads for a year. */
  children: ComponentChildren
}

function PartOfAmount({ part, label, keys, children }: PartOfAmountProps) {
  const { amount, monthly } = part
  return (
    <div class={css.part} data-key={keys.part}>
      <FigureLine
        label={label}
        labelKey={keys.label}
        value={formatAmount(amount)}
        valueKey={keys.amount}
      />
      <FigureLine
        look="small"
        label={children}
        labelKey={keys.note}
        value={monthly !== undefined && `ผ่อนจ่ายเดือนละ ${formatAmount(monthly)}`}
        valueKey={keys.monthly}
      />
    </div>
  )
}
