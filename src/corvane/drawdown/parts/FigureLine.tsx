import type { ComponentChildren } from 'preact'
import { keepWords } from '../../../ui/keepWords'
import css from './FigureLine.module.css'

interface FigureLineProps {
  label?: ComponentChildren
  value: ComponentChildren
  /** How much the figure stands out. A small line explains the one above it. */
  look?: 'usual' | 'heading' | 'title' | 'plainTitle' | 'small'
  dataKey?: string
  labelKey?: string
  valueKey?: string
}

/** A figure at the end of its line, or below its label when the two don't fit. */
export function FigureLine({ label, value, look = 'usual', ...keys }: FigureLineProps) {
  return (
    <div class={`${css.line} ${css[look]}`} data-key={keys.dataKey}>
      <span data-key={keys.labelKey}>{typeof label === 'string' ? keepWords(label) : label}</span>
      <span data-key={keys.valueKey}>{value}</span>
    </div>
  )
}
