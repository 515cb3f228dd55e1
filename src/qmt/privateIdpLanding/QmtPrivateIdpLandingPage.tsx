import { useStateHolder } from '../../journey/PageHolder'
import { Picture } from '../../journey/Picture'
import { Button } from '../../ui/Button'
import { Page } from '../../ui/Page'
import { icon } from '../../ui/pictures'
import type { QmtEntry } from '../request'
import { QmtIntroSheetView } from './QmtIntroSheetView'
import css from './QmtPrivateIdpLandingPage.module.css'
import { QmtPrivateIdpLandingStateHolder } from './QmtPrivateIdpLandingStateHolder'

/** Introduces a statement request to a customer of the bank's own identity provider. */
export function QmtPrivateIdpLandingPage(entry: QmtEntry) {
  const holder = useStateHolder(QmtPrivateIdpLandingStateHolder, entry)
  const landing = holder.landing.value
  const [header = '', subHeader = ''] = landing?.introHeader?.split('|') ?? []
  return (
    <Page
      title="รายการเดินบัญชีของธนาคารอื่น"
      titleKey="qmt.landingPrivateidpTitle"
      back={{ key: 'qmt.btLandingPrivateidpTitle', run: () => holder.back() }}
    >
      {landing && (
        <div class={css.introduction}>
          <Picture
            path={landing.introImage}
            size={200}
            fallback={icon('default_circle')}
            dataKey="qmt.landingPrivateidpImage"
          />
          {header.trim() && <h2 data-key="qmt.landingPrivateidpHeader">{header.trim()}</h2>}
          {subHeader.trim() && <p data-key="qmt.landingPrivateidpSubHeader">{subHeader.trim()}</p>}
          {landing.introDescription?.map((sheet) => (
            <QmtIntroSheetView sheet={sheet} onExplain={() => holder.explain(sheet.sheetCode)} />
          ))}
          <Button
            label="เริ่มขอรายการเดินบัญชี"
            onClick={() => holder.request()}
            dataKey="qmt.btLandingPrivateidp"
          />
        </div>
      )}
    </Page>
  )
}
