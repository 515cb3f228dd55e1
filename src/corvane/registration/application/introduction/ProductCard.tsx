import { useState } from 'preact/hooks'
import { formatAmount } from '../../../../text/formatAmount'
import { Icon } from '../../../../ui/Icon'
import { icon } from '../../../../ui/pictures'
import { ProductLogo } from '../../../parts/ProductLogo'
import type { Product } from './arrange'
import type { CorvaneIntroductionHolder } from './CorvaneIntroductionHolder'
import css from './ProductCard.module.css'
import { ProductDetails } from './ProductDetails'

interface ProductCardProps {
  holder: CorvaneIntroductionHolder
  product: Product
  /** A card that has no other beside it stays as it is. */
  alone: boolean
}

export function ProductCard({ holder, product, alone }: ProductCardProps) {
  const { productType, productName, productImagePath, maxCreditLimit } = product
  const [unfolded, setUnfolded] = useState(product.unfolded)
  const key = (name: string) => `${productType}introduction.${name}`
  const turn = () => {
    holder.trackProduct(product)
    if (!alone) setUnfolded(!unfolded)
  }
  return (
    <section class={css.card}>
      <button type="button" aria-expanded={unfolded} onClick={turn} data-key={key('btnExpand')}>
        <span class={css.limit}>
          <ProductLogo
            path={productImagePath}
            name={productName}
            dataKey={key('imgProductGroup')}
          />
          <span>
            วงเงินสูงสุด <b data-key={key('txtMaxCreditLimit')}>{formatAmount(maxCreditLimit, 0)}</b>
          </span>
        </span>
        {!alone && (
          <span class={unfolded ? css.up : css.down} data-key={key('iconProductGroup')}>
            <Icon src={icon('angle_right')} />
          </span>
        )}
      </button>
      {unfolded && <Details holder={holder} product={product} />}
    </section>
  )
}

/** What the product offers; its links lead to all that's written about it. */
export function Details({ holder, product }: Omit<ProductCardProps, 'alone'>) {
  return (
    <ProductDetails
      product={product}
      onLink={() => holder.openSalesSheet(product)}
      titleKey="introduction.txtDetail"
      lineKey={(place) =>
        `${product.productType}introduction.txtProductIntroductionDetailSubdescription-${place}`
      }
    />
  )
}
