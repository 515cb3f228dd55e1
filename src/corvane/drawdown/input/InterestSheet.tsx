import { Sheet } from '../../../ui/Sheet'
import type { DrawdownInfo } from './CorvaneDrawdownInputHolder'
import css from './InterestSheet.module.css'

type Label = NonNullable<DrawdownInfo['content']>[number]

interface InterestSheetProps {
  descriptions: NonNullable<Label['interestRateDesc']>
  done(): void
}

/** Explains how the interest is calculated, in the bank's words. */
export function InterestSheet({ descriptions, done }: InterestSheetProps) {
  return (
    <Sheet
      label={descriptions[0]?.description ?? ''}
      panelKey="loan_drawdown.bottom_sheet_background"
      handleKey="loan_drawdown.bottom_sheet_bar"
      scrollKey="loan_drawdown.bottom_sheet_scroll_view"
      done={done}
    >
      <div class={css.descriptions} data-key="loan_drawdown.bottom_sheet_child">
        {descriptions.map(({ description, subDescriptions = [] }, place) => (
          <>
            <h2 data-key={`loan_drawdown.bottom_sheet_title_${place}`}>{description}</h2>
            {subDescriptions.length > 1 ? (
              <ul>
                {subDescriptions.map(({ subDescription }) => (
                  <li>{subDescription}</li>
                ))}
              </ul>
            ) : (
              <p>{subDescriptions[0]?.subDescription}</p>
            )}
          </>
        ))}
      </div>
    </Sheet>
  )
}
