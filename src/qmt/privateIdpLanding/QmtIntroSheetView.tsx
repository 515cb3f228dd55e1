/*
 * Renders one sheet of the introduction as a heading, a list of lines and a link, leaving out
 * whichever has no data. Lines appear in the order they arrive in, so any sorting has to be done
 * beforehand. A click on the link passes no argument: the parent must know which sheet it belongs
 * to.
 */
import { Picture } from '../../journey/Picture'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import css from './QmtIntroSheetView.module.css'
import type { IntroSheet } from './QmtPrivateIdpLandingStateHolder'

/** One part of the introduction, with a link to what explains it further. */
export function QmtIntroSheetView({ sheet, onExplain }: { sheet: IntroSheet; onExplain(): void }) {
  // An absent list becomes an empty one, so its length can be read below. The default steps in for
  // undefined, not for null.
  const { subDescriptions: lines = [] } = sheet
  // The list is tested with > 0 because a bare length of 0 would be rendered as the text 0.
  return (
    <section class={css.sheet}>
      {sheet.subHeader && <h3 data-key="qmt.tessavoDetailHeader">{sheet.subHeader}</h3>}
      {lines.length > 0 && (
        <ul>
          {lines.map(({ subImagePath, description, subDescription }) => (
            <li>
              <Picture path={subImagePath} size={40} dataKey="qmt.tessavoDetailIcon" />
              <div class={subDescription ? css.two : ''}>
                <p data-key="qmt.tessavoDetailTitle">{description}</p>
                {subDescription && <p data-key="qmt.tessavoDetailSubTitle">{subDescription}</p>}
              </div>
            </li>
          ))}
        </ul>
      )}
      {sheet.sheetLabel && (
        <LinkButton
          icon={icon('circle_question')}
          label={sheet.sheetLabel}
          onClick={onExplain}
          dataKey="qmt.stepStatementBottomSheetTxt"
        />
      )}
    </section>
  )
}
