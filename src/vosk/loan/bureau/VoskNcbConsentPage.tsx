/*
 * Shows the consent text with one button for each answer. The buttons wait until the text has
 * loaded, so that nobody answers before the bank has replied; an empty text counts as loaded. Each
 * button only passes its flag to the holder, which asks for confirmation and moves on.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { BankText } from '../../parts/BankText'
import css from '../../parts/text.module.css'
import { VoskPage } from '../../parts/VoskPage'
import { VoskNcbConsentHolder } from './VoskNcbConsentHolder'

export function VoskNcbConsentPage(input: { done(): void }) {
  const holder = useStateHolder(VoskNcbConsentHolder, input)
  const text = holder.text.value
  return (
    <VoskPage
      title="ความยินยอมให้เปิดเผยข้อมูล"
      keys={{ page: 'ncbConsent', title: 'title' }}
      back={{ run: () => input.done() }}
      footer={
        text !== undefined && (
          <>
            <Button
              type="secondary"
              label="ไม่ยินยอม"
              onClick={() => holder.answer('D')}
              dataKey="ncbConsent.declineButton"
            />
            <Button
              label="ยินยอม"
              onClick={() => holder.answer('A')}
              dataKey="ncbConsent.acceptButton"
            />
          </>
        )
      }
    >
      <BankText html={text} class={css.text} dataKey="ncbConsent.htmlRender" />
    </VoskPage>
  )
}
