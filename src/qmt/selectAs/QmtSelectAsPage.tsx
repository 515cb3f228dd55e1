import { fillTemplate } from '../../text/fillTemplate'
import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import { QmtChoiceBar } from '../parts/QmtChoiceBar'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { QmtBankCard } from './QmtBankCard'
import { QmtOwnBankCard } from './QmtOwnBankCard'
import { QmtSelectAsFooter } from './QmtSelectAsFooter'
import css from './QmtSelectAsPage.module.css'
import { QmtSelectAsStateHolder } from './QmtSelectAsStateHolder'

/** Lets the customer choose the banks that are asked for their statements. */
export function QmtSelectAsPage({ done, ...request }: QmtRequest & { done(): void }) {
  const holder = useStateHolder(
    (journey: QmtJourney) => new QmtSelectAsStateHolder(journey, request, done),
  )
  const { choice } = holder
  const { texts, key } = holder.settings
  const banks = holder.banks.value
  return (
    <Page
      title={texts.selectAsTitle}
      titleKey={key('selectAsPageAbbBar')}
      back={{ key: key('tessavo.backButton'), run: done }}
      scrollKey={key('tessavo.select.product.scrollbar')}
      grey
      footer={banks && <QmtSelectAsFooter holder={holder} />}
    >
      {banks && (
        <div class={css.banks}>
          <h2 data-key={key('selectAsPageHeaderTitle')}>{texts.selectAsHeader}</h2>
          <QmtOwnBankCard settings={holder.settings} />
          {banks.available.length > 0 && (
            <>
              <QmtChoiceBar
                title={fillTemplate(texts.selectAsMaxBankSelectTitle, {
                  maxBank: choice.maximum.value,
                })}
                titleKey={key('selectAsPageTitleListDetail')}
                choice={choice}
                counterKey={key('selectPageMaximumNumber')}
              />
              <p data-key={key('selectAsPageSubTitleListDetail')}>
                {texts.selectAsBankSelectDescription}
              </p>
              <div class={css.list} data-key={key('tessavoAvailable.list')}>
                {banks.available.map((bank, place) => (
                  <QmtBankCard holder={holder} bank={bank} dataKey={`availableAs_${place}`} />
                ))}
              </div>
            </>
          )}
          {banks.notAvailable.length > 0 && (
            <>
              <h3 data-key={key('selectPageTitleListNotAvailableDetail')}>
                {texts.selectAsNoAvailableBankSelectTitle}
              </h3>
              <p data-key={key('selectPageTitleListNotAvailableDetail')}>
                {texts.selectAsNoAvailableBankSelectDescription}
              </p>
              {banks.notAvailable.map((bank, place) => (
                <QmtBankCard
                  holder={holder}
                  bank={bank}
                  dataKey={`noAvailableAs_${place}`}
                  notAvailable
                />
              ))}
            </>
          )}
        </div>
      )}
    </Page>
  )
}
