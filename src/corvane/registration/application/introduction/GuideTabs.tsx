import { useId } from 'preact/hooks'
import type { Guide } from './arrange'
import css from './GuideTabs.module.css'
import { GuideView } from './GuideView'

interface GuideTabsProps {
  guides: (Guide & { title: string })[]
  selected: number
  onSelect(place: number): void
}

/** One of several guides. */
export function GuideTabs({ guides, selected, onSelect }: GuideTabsProps) {
  const id = useId()
  const guide = guides[selected]
  return (
    <section class={css.tabs} data-key="introduction.billPaymentTab">
      <div role="tablist">
        {guides.map(({ title }, place) => (
          <button
            type="button"
            role="tab"
            id={`${id}${place}`}
            aria-selected={place === selected}
            onClick={() => onSelect(place)}
            data-key={`introduction.btnBillPaymentTab_${place}`}
          >
            {title}
          </button>
        ))}
      </div>
      {guide && (
        <div
          role="tabpanel"
          aria-labelledby={`${id}${selected}`}
          data-key={`introduction.billPaymentTabInfoSection_${selected}`}
        >
          <GuideView guide={guide} />
        </div>
      )}
    </section>
  )
}
