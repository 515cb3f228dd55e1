import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import type { QmtJourney } from '../QmtJourney'
import { texts } from '../texts'
import { QmtBranchWay } from './QmtBranchWay'
import { QmtNdidCard } from './QmtNdidCard'
import css from './QmtPublicIdpLandingPage.module.css'
import {
  type QmtPublicIdpEntry,
  QmtPublicIdpLandingStateHolder,
} from './QmtPublicIdpLandingStateHolder'

/** Lets a customer whom the bank's own identity provider doesn't know prove who they are. */
export function QmtPublicIdpLandingPage(entry: QmtPublicIdpEntry) {
  const holder = useStateHolder(
    (journey: QmtJourney) => new QmtPublicIdpLandingStateHolder(journey, entry),
  )
  const landing = holder.landing.value
  return (
    <Page
      title={texts.publicidpPageTitle}
      titleKey="qmt.landingPublicidpTitle"
      back={{ key: 'qmt.btLandingPublicidpTitle', run: () => holder.back() }}
      scrollKey="qmt.tessavo.publicidpPage"
      grey
    >
      {landing && (
        <div class={css.ways}>
          <h2>{texts.publicidpHeader}</h2>
          <p>{texts.publicidpSubHeader}</p>
          {landing.publicidp && (
            <QmtNdidCard way={landing.publicidp} onClick={() => holder.explainNdid()} />
          )}
          <p class={css.or}>{texts.or}</p>
          {landing.publicidpBranch && (
            <QmtBranchWay way={landing.publicidpBranch} onFind={() => holder.findBranch()} />
          )}
        </div>
      )}
    </Page>
  )
}
