/*
 * Shows one product as a tick box that keeps no state of its own: the shared choice says whether
 * it is ticked and whether another tick still fits. A product the bank has disabled stays locked,
 * even when ticked.
 */
import type { Choice } from '../../statement/Choice'
import { CheckBox } from '../../ui/CheckBox'
import css from './QmtProductCheckCard.module.css'
import type { Product } from './QmtSelectProductStateHolder'

interface QmtProductCheckCardProps {
  product: Product
  choice: Choice<Product>
  dataKey: string
}

export function QmtProductCheckCard({ product, choice, dataKey }: QmtProductCheckCardProps) {
  return (
    <CheckBox
      ticked={choice.has(product)}
      disabled={product.disabled || choice.refuses(product)}
      onToggle={() => choice.toggle(product)}
      class={css.card}
      dataKey={dataKey}
    >
      {product.nameth}
    </CheckBox>
  )
}
