import { Sheet } from '../../../../ui/Sheet'
import { ProductLogo } from '../../../parts/ProductLogo'
import type { Product } from './arrange'
import { ProductDetails } from './ProductDetails'

interface ChannelSheetProps {
  product: Product
  onLink(): void
  done(): void
}

/** What the loan can do for a customer who has it. */
export function ChannelSheet({ product, onLink, done }: ChannelSheetProps) {
  return (
    <Sheet
      label={product.productName}
      handleKey="introduction.tabBarChannelBottomSheet"
      scrollKey="introduction.svChannelBottomSheet"
      done={done}
    >
      <ProductLogo
        path={product.productImagePath}
        name={product.productName}
        dataKey="introduction.imageChannelBottomSheet"
        nameKey="introduction.defaultImageChannelBottomSheet"
      />
      <ProductDetails
        product={product}
        onLink={onLink}
        titleKey="introduction.headerChannelBottomSheet"
        lineKey={() => 'introduction.detailChannelBottomSheet'}
      />
    </Sheet>
  )
}
