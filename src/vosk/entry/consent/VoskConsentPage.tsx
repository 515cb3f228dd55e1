/*
 * Shows one text from the bank and hands the customer's yes or no to whoever opened the page.
 */
import { Button } from '../../../ui/Button'
import { BankText } from '../../parts/BankText'
import css from '../../parts/text.module.css'
import { VoskPage } from '../../parts/VoskPage'

interface ConsentInput {
  text: string
  /**
   * Gets true from the accepting button alone; declining and the way back both give false. This
   * page never calls it without a value, though the type allows that.
   */
  done(accepted?: boolean): void
}

/** One thing that the customer agrees to, or not. Leaving is no. */
export function VoskConsentPage({ text, done }: ConsentInput) {
  return (
    <VoskPage
      title="ข้อกำหนดและเงื่อนไข"
      dataKey="app_bar"
      headingKey="app_bar_title"
      back={{ key: 'app_bar_back', run: () => done(false) }}
      footer={
        <>
          <Button label="ไม่ยินยอม" onClick={() => done(false)} dataKey="decline_btn" />
          <Button label="ยินยอม" onClick={() => done(true)} dataKey="accept_btn" />
        </>
      }
    >
      <BankText html={text} class={css.text} dataKey="html_render" />
    </VoskPage>
  )
}
