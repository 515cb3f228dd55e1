import type { ComponentChildren } from 'preact'
import { Sheet } from '../../ui/Sheet'
import css from './ExplanationSheet.module.css'

interface ExplanationSheetProps {
  title: string
  /** The page key of the content; that of the title follows from it. */
  dataKey: string
  panelKey?: string
  scrollKey?: string
  done(): void
  children: ComponentChildren
}

export function ExplanationSheet({ title, dataKey, children, ...sheet }: ExplanationSheetProps) {
  return (
    <Sheet label={title} {...sheet}>
      <div class={css.explanation} data-key={dataKey}>
        <h2 data-key={`${dataKey}Title`}>{title}</h2>
        {children}
      </div>
    </Sheet>
  )
}
