import { HtmlText } from '../../../../ui/HtmlText'
import type { Product } from './arrange'
import css from './ProductDetails.module.css'

interface ProductDetailsProps {
  product: Product
  onLink(): void
  titleKey: string
  /** The page key of a line, by its place below its title. */
  lineKey(place: number): string
}

/** What a product offers, point by point. */
export function ProductDetails({ product, onLink, titleKey, lineKey }: ProductDetailsProps) {
  return (
    <div class={css.details}>
      {product.descriptions.map(({ title, lines }) => (
        <section>
          <b data-key={titleKey}>{title}</b>
          <ul>
            {lines.map((line, place) => (
              <li>
                <HtmlText html={line} onLink={onLink} dataKey={lineKey(place)} />
              </li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  )
}
