import { LinkButton } from '../../ui/LinkButton'
import { QmtPicture } from '../parts/QmtPicture'
import { icon } from '../pictures'
import { texts } from '../texts'
import css from './QmtPublicIdpLandingPage.module.css'
import type { IdpWay } from './QmtPublicIdpLandingStateHolder'

export function QmtBranchWay({ way, onFind }: { way: IdpWay; onFind(): void }) {
  return (
    <section class={css.branch}>
      <QmtPicture path={way.introImage} size={48} dataKey="qmt.tessavoDetailIcon" />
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
          label={texts.findUs}
          onClick={onFind}
          dataKey="qmt.tessavo.btFindUs"
        />
      </div>
    </section>
  )
}
