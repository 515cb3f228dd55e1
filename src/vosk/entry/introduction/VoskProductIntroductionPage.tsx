/*
 * Draws a product's introduction from what its holder has loaded, and passes the customer's
 * presses back to that holder. Until the product is there, the frame has a way back but no button,
 * so nobody can apply before the load has succeeded.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { plainText } from '../../../ui/HtmlText'
import { BankText } from '../../parts/BankText'
import { markupOf } from '../../parts/markupOf'
import { pictureAddress } from '../../parts/pictures'
import { VoskPage } from '../../parts/VoskPage'
import { VoskProductIntroductionHolder } from './VoskProductIntroductionHolder'
import css from './VoskProductIntroductionPage.module.css'

export function VoskProductIntroductionPage(input: { done(): void }) {
  const holder = useStateHolder(VoskProductIntroductionHolder, input)
  // Reading the signal while drawing makes the page draw anew when the holder sets it.
  const product = holder.product.value
  // A text that is undefined or empty gets no block of its own. The privacy text alone is given
  // onLink, which opens its links through the holder.
  const text = (html: string | undefined, name = '', onLink?: (address: string) => void) =>
    html && <BankText html={html} onLink={onLink} class={name} dataKey="productIntro.htmlRender" />
  return (
    <VoskPage
      title={plainText(markupOf(product?.name ?? ''))}
      keys={{ page: 'productIntro', title: 'title' }}
      back={{ run: () => input.done() }}
      footer={
        product && (
          <Button
            label="สมัครเลย"
            onClick={() => holder.apply()}
            dataKey="productIntro.applyButton"
          />
        )
      }
    >
      {product && (
        <>
          <img class={css.picture} src={pictureAddress(product.photo)} alt="" />
          <div class={css.texts}>
            {text(product.name, css.name)}
            {text(product.description)}
            {text(product.introductionDetail, css.section)}
            {text(product.qualification, css.section)}
            {text(product.privacyShortMsg, css.section, (address) => holder.readNotice(address))}
          </div>
        </>
      )}
    </VoskPage>
  )
}
