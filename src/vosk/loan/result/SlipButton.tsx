import type { Navigator } from '../../../ui/Navigator'
import { VoskNcbSlipPage } from '../bureau/VoskNcbSlipPage'
import css from './result.module.css'

interface SlipButtonProps {
  label: string | undefined
  navigator: Navigator
  dataKey: string
}

/** Leads to what the customer has allowed the credit bureau to tell. */
export function SlipButton({ label, navigator, dataKey }: SlipButtonProps) {
  return (
    <button
      type="button"
      class={css.slip}
      onClick={() => navigator.push(VoskNcbSlipPage, {})}
      data-key={dataKey}
    >
      {label}
    </button>
  )
}
