/*
 * Shows the consent slip with a button to download it. The button appears once the text has
 * loaded, even if that is empty, and calls save. The holder tells the customer how that went, and
 * may close the page if the bank refuses the picture.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import { BankText } from '../../parts/BankText'
import css from '../../parts/text.module.css'
import { VoskPage } from '../../parts/VoskPage'
import { VoskNcbSlipHolder } from './VoskNcbSlipHolder'

export function VoskNcbSlipPage(input: { done(): void }) {
  const holder = useStateHolder(VoskNcbSlipHolder, input)
  const text = holder.text.value
  return (
    <VoskPage
      title="ความยินยอมให้เปิดเผยข้อมูล"
      keys={{ page: 'ncbSlip', title: 'title' }}
      back={{ run: () => input.done() }}
      scrollKey="ncbSlip.htmlSingleScrollbar"
      actions={
        text !== undefined && (
          <button
            type="button"
            aria-label="ดาวน์โหลด"
            onClick={() => holder.save()}
            data-key="ncbSlip.closeButton"
          >
            <Icon src={icon('download')} />
          </button>
        )
      }
    >
      <BankText html={text} class={css.text} dataKey="ncbSlip.htmlRenderContainer" />
    </VoskPage>
  )
}
