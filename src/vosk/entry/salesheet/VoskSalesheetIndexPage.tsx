/*
 * Lists the products it is given, in their given order, and opens the sales sheet of the one
 * tapped. It asks the bank for nothing itself and keeps no state.
 */
import { useContext } from 'preact/hooks'
import { SurroundingsContext } from '../../../ui/surroundings'
import { openSalesheet } from '../../parts/openSalesheet'
import { Rows } from '../../parts/Rows'
import { VoskPage } from '../../parts/VoskPage'
import type { Product } from '../products/VoskProductSelectionHolder'

/** The products by name, each with its sales sheet. */
export function VoskSalesheetIndexPage({ products, done }: { products: Product[]; done(): void }) {
  // Outside the surroundings navigator is undefined; the list is still drawn, but a tap does
  // nothing.
  const { navigator } = useContext(SurroundingsContext) ?? {}
  return (
    <VoskPage title="รายละเอียดผลิตภัณฑ์" back={{ run: () => done() }}>
      <Rows
        rows={products.map(({ name, productType, sortSequence }) => ({
          text: name ?? '',
          key: `SalesheetIndex.salesheetItem_${sortSequence}`,
          textKey: `SalesheetIndex.salesheetItemTitle_${sortSequence}`,
          open: () => navigator && openSalesheet(navigator, name ?? '', productType ?? ''),
        }))}
      />
    </VoskPage>
  )
}
