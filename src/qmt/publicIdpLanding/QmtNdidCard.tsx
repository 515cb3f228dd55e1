/*
 * Shows the NDID way as one large button, with its picture, heading and texts inside, and reports
 * a press through onClick.
 */
import { Picture } from '../../journey/Picture'
import { Icon } from '../../ui/Icon'
import { icon } from '../../ui/pictures'
import css from './QmtPublicIdpLandingPage.module.css'
import type { IdpWay } from './QmtPublicIdpLandingStateHolder'

export function QmtNdidCard({ way, onClick }: { way: IdpWay; onClick(): void }) {
  // The texts are spans because HTML allows no headings or lists inside a button. The explicit
  // type keeps it from submitting a form around it.
  return (
    <button type="button" class={css.card} onClick={onClick} data-key="qmt.tessavo.ndidTile">
      <Picture path={way.introImage} size={48} dataKey="qmt.tessavoDetailIcon" />
      <span class={css.lines}>
        <b>{way.introHeader}</b>
        {way.introDescription?.map(({ description, subDescriptions }) => (
          <>
            {description && <span>{description}</span>}
            {subDescriptions?.map(({ subDescription }) => (
              <span>{subDescription}</span>
            ))}
          </>
        ))}
      </span>
      <Icon src={icon('angle_right')} />
    </button>
  )
}
