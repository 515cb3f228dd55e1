import { Button } from '../../ui/Button'
import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import { QmtPicture } from '../parts/QmtPicture'
import { icon } from '../pictures'
import type { QmtJourney } from '../QmtJourney'
import { texts } from '../texts'
import { QmtIntroSheetView } from './QmtIntroSheetView'
import css from './QmtPrivateIdpLandingPage.module.css'
import { type QmtEntry, QmtPrivateIdpLandingStateHolder } from './QmtPrivateIdpLandingStateHolder'

/** Introduces a statement request to a customer of the bank's own identity provider. */
export function QmtPrivateIdpLandingPage(entry: QmtEntry) {
  const holder = useStateHolder(
    (journey: QmtJourney) => new QmtPrivateIdpLandingStateHolder(journey, entry),
  )
  const landing = holder.landing.value
  const [header = '', subHeader = ''] = landing?.introHeader?.split('|') ?? []
  return (
    <Page
      title={texts.landingPrivateidpTitle}
      titleKey="qmt.landingPrivateidpTitle"
      back={{ key: 'qmt.btLandingPrivateidpTitle', run: () => holder.back() }}
    >
      {landing && (
        <div class={css.introduction}>
          <QmtPicture
            path={landing.introImage}
            size={200}
            fallback={icon('default_circle')}
            dataKey="qmt.landingPrivateidpImage"
          />
          <h2 data-key="qmt.landingPrivateidpHeader">{header.trim()}</h2>
          <p data-key="qmt.landingPrivateidpSubHeader">{subHeader.trim()}</p>
          {landing.introDescription?.map((sheet) => (
            <QmtIntroSheetView sheet={sheet} onExplain={() => holder.explain(sheet.sheetCode)} />
          ))}
          <Button
            label={texts.landingPrivateidpTxtButton}
            onClick={() => holder.request()}
            dataKey="qmt.btLandingPrivateidp"
          />
        </div>
      )}
    </Page>
  )
}
