/*
 * Draws the products as cards and passes the customer's taps to the holder. Only the page frame
 * shows until the first load has succeeded. After that a tap on a card calls choose, which loads
 * the list again afterwards, and the footer's button opens the list of sales sheets.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { amountText } from '../../parts/amountText'
import { BankText } from '../../parts/BankText'
import { pictureAddress } from '../../parts/pictures'
import { VoskPage } from '../../parts/VoskPage'
import { VoskProductSelectionHolder } from './VoskProductSelectionHolder'
import css from './VoskProductSelectionPage.module.css'

export function VoskProductSelectionPage(input: { done(): void }) {
  const holder = useStateHolder(VoskProductSelectionHolder, input)
  return (
    <VoskPage title="สมัครสินเชื่อ" back={{ run: () => input.done() }} chat="product_selection" grey>
      {holder.shown.value && (
        <div class={css.products}>
          {holder.products.map((product) => {
            // Only an explicit false in enabled blocks a card, so a product that comes without the
            // flag can still be chosen. sortSequence tells the data keys apart: a product with 2
            // gets ProductSelection.productCard_2, so two products with the same number would
            // share their keys.
            const { name, description, creditLimit, enabled, photo, sortSequence } = product
            return (
              <button
                type="button"
                class={css.product}
                disabled={enabled === false}
                onClick={() => holder.choose(product)}
                data-key={`ProductSelection.productCard_${sortSequence}`}
              >
                <img src={pictureAddress(photo)} alt="" />
                <span data-key={`ProductSelection.productCardTitle_${sortSequence}`}>{name}</span>
                <small data-key={`ProductSelection.productCardDescription_${sortSequence}`}>
                  {description}
                </small>
                {creditLimit && (
                  <small data-key={`ProductSelection.productCardCreditLimit_${sortSequence}`}>
                    {amountText(creditLimit)}
                  </small>
                )}
              </button>
            )
          })}
          <footer>
            <BankText html={holder.remark} />
            <Button
              type="secondary"
              label="รายละเอียดผลิตภัณฑ์สินเชื่อ"
              onClick={() => holder.readSheets()}
              dataKey="ProductSelection.productDetailButton"
            />
          </footer>
        </div>
      )}
    </VoskPage>
  )
}
