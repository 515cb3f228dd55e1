import { fillTemplate } from '../../text/fillTemplate'
import { Button } from '../../ui/Button'
import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import { QmtChoiceBar } from '../parts/QmtChoiceBar'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { texts } from '../texts'
import { QmtProductCheckCard } from './QmtProductCheckCard'
import css from './QmtSelectProductPage.module.css'
import { QmtSelectProductStateHolder } from './QmtSelectProductStateHolder'

/** Asks for which of the bank's products the customer wants the statements. */
export function QmtSelectProductPage({ done, ...request }: QmtRequest & { done(): void }) {
  const holder = useStateHolder(
    (journey: QmtJourney) => new QmtSelectProductStateHolder(journey, request, done),
  )
  const { choice } = holder
  const groups = holder.groups.value
  return (
    <Page
      title={texts.tessavoSelectProductAppbarTitle}
      titleKey="qmt.tessavo.select.product.appbar"
      back={{ key: 'qmt.tessavo.select.product.back.button', run: done }}
      scrollKey="qmt.tessavo.select.product.scrollbar"
      grey
      footer={
        groups && (
          <Button
            label={texts.nextButton}
            onClick={() => holder.submit()}
            dataKey="qmt.tessavo.select.product.submit"
          />
        )
      }
    >
      {groups && (
        <div class={css.products}>
          <h2 data-key="qmt.tessavo.select.product.header">{texts.tessavoSelectProductHeader}</h2>
          <QmtChoiceBar
            title={fillTemplate(texts.tessavoSelectProductMaximumSelectProduct, {
              maximumSelectProduct: choice.maximum.value,
            })}
            titleKey="qmt.tessavo.select.product.maximum.product.select.left.text"
            choice={choice}
            counterKey="qmt.tessavo.select.product.maximum.product.select.right.text"
          />
          {groups.map(({ group, product: products = [] }, groupPlace) => (
            <>
              {group && products.length > 0 && <h4>{group}</h4>}
              {products.map((product, place) => (
                <QmtProductCheckCard
                  product={product}
                  choice={choice}
                  dataKey={`select_product_checkbox_${groupPlace}_${place}`}
                />
              ))}
            </>
          ))}
          <p data-key="qmt.tessavo.select.product.header">{texts.tessavoSelectProductRemark}</p>
        </div>
      )}
    </Page>
  )
}
