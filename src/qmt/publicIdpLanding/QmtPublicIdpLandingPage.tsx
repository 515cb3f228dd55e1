import { useStateHolder } from '../../journey/PageHolder'
import { Page } from '../../ui/Page'
import type { QmtPublicIdpEntry } from '../request'
import { QmtBranchWay } from './QmtBranchWay'
import { QmtNdidCard } from './QmtNdidCard'
import css from './QmtPublicIdpLandingPage.module.css'
import { QmtPublicIdpLandingStateHolder } from './QmtPublicIdpLandingStateHolder'

/** Lets a customer whom the bank's own identity provider doesn't know prove who they are. */
export function QmtPublicIdpLandingPage(entry: QmtPublicIdpEntry) {
  const holder = useStateHolder(QmtPublicIdpLandingStateHolder, entry)
  const landing = holder.landing.value
  return (
    <Page
      title="ยืนยันตัวตน"
      titleKey="qmt.landingPublicidpTitle"
      back={{ key: 'qmt.btLandingPublicidpTitle', run: () => holder.back() }}
      scrollKey="qmt.tessavo.publicidpPage"
      grey
    >
      {landing && (
        <div class={css.ways}>
          <h2>พิสูจน์และยืนยันตัวตนทางดิจิทัลก่อนขอรายการเดินบัญชี</h2>
          <p>กรุณาเลือกช่องทางพิสูจน์และยืนยันตัวตนทางดิจิทัล</p>
          {landing.publicidp && (
            <QmtNdidCard way={landing.publicidp} onClick={() => holder.explainNdid()} />
          )}
          {landing.publicidp && landing.publicidpBranch && <p class={css.or}>หรือ</p>}
          {landing.publicidpBranch && (
            <QmtBranchWay way={landing.publicidpBranch} onFind={() => holder.findBranch()} />
          )}
        </div>
      )}
    </Page>
  )
}
