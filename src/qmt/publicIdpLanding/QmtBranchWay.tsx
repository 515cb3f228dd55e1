/*
 * Shows proving one's identity at a branch, with picture, heading and bulleted texts, and reports
 * a press on its link through onFind. Texts are drawn in the order they are given.
 */
import { Picture } from '../../journey/Picture'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import css from './QmtPublicIdpLandingPage.module.css'
import type { IdpWay } from './QmtPublicIdpLandingStateHolder'

export function QmtBranchWay({ way, onFind }: { way: IdpWay; onFind(): void }) {
  // Absent descriptions draw nothing. Only the link responds to a press, whereas in QmtNdidCard
  // the whole card does.
  return (
    <section class={css.branch}>
      <Picture path={way.introImage} size={48} dataKey="qmt.tessavoDetailIcon" />
      <div>
        <h3>{way.introHeader}</h3>
        {way.introDescription?.map(({ description, subDescriptions }) => (
          <>
            {description && <p>{description}</p>}
            <ul class={css.bullets}>
              {subDescriptions?.map(({ subDescription }) => (
                <li>{subDescription}</li>
              ))}
            </ul>
          </>
        ))}
        <LinkButton
          icon={icon('location')}
          label="ค้นหาสาขาใกล้คุณ"
          onClick={onFind}
          dataKey="qmt.tessavo.btFindUs"
        />
      </div>
    </section>
  )
}
