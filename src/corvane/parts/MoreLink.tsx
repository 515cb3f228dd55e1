import css from './MoreLink.module.css'

interface MoreLinkProps {
  /** Tells who can't see the card what there is more of. */
  label: string
  onClick(): void
  dataKey?: string
}

/** Leads from a card to the page behind it. */
export function MoreLink({ label, onClick, dataKey }: MoreLinkProps) {
  return (
    <button
      type="button"
      class={css.more}
      aria-label={`ดูเพิ่ม ${label}`}
      onClick={onClick}
      data-key={dataKey}
    >
      ดูเพิ่ม
    </button>
  )
}
