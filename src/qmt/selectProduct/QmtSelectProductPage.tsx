/*
 * Shows the bank's products in their groups and lets the customer tick them up to a maximum. The
 * state holder loads the list and owns the choice, which the counter bar and the cards share, so a
 * tick on one card shows at once in the others. The button hands over to the holder's submit,
 * which sends the choice and opens the next page, while the back button just closes this one.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { ChoiceBar } from '../../statement/ChoiceBar'
import { fillTemplate } from '../../text/fillTemplate'
import { Button } from '../../ui/Button'
import { Page } from '../../ui/Page'
import type { QmtRequest } from '../request'
import { QmtProductCheckCard } from './QmtProductCheckCard'
import css from './QmtSelectProductPage.module.css'
import { QmtSelectProductStateHolder } from './QmtSelectProductStateHolder'

/** Asks for which of the bank's products the customer wants the statements. */
export function QmtSelectProductPage(input: QmtRequest & { done(): void }) {
  const holder = useStateHolder(QmtSelectProductStateHolder, input)
  const { choice } = holder
  // Undefined until the bank has answered, which hides both the products and the button. An empty
  // list is truthy, so a customer without products still gets the button and can go on. Keys count
  // places from zero, groups without products included: the first product of the third group is
  // select_product_checkbox_2_0, even if the second group shows nothing.
  const groups = holder.groups.value
  return (
    <Page
      title="เลือกผลิตภัณฑ์"
      titleKey="qmt.tessavo.select.product.appbar"
      back={{ key: 'qmt.tessavo.select.product.back.button', run: () => input.done() }}
      scrollKey="qmt.tessavo.select.product.scrollbar"
      grey
      footer={
        groups && (
          <Button
            label="ถัดไป"
            onClick={() => holder.submit()}
            dataKey="qmt.tessavo.select.product.submit"
          />
        )
      }
    >
      {groups && (
        <div class={css.products}>
          <h2 data-key="qmt.tessavo.select.product.header">คุณขอรายการเดินบัญชีเนื่องจากสนใจผลิตภัณฑ์ใด</h2>
          <ChoiceBar
            title={fillTemplate('เลือกได้สูงสุด {maximumSelectProduct} ผลิตภัณฑ์', {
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
          <p data-key="qmt.tessavo.select.product.header">
            {'คุณอาจได้รับการเสนอสินเชื่อที่คุณเลือก\nและสินเชื่ออื่นจากธนาคาร'}
          </p>
        </div>
      )}
    </Page>
  )
}
