import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { picture } from '../../pictures'
import css from './CorvaneWaitingListPage.module.css'

/** Tells that the customer waits for an invitation, and hands back that they have read it. */
export function CorvaneWaitingListPage({ done }: { done(joined?: boolean): void }) {
  return (
    <Page
      back={{ run: () => done() }}
      footer={
        <Button
          label="ตกลง"
          onClick={() => done(true)}
          dataKey="introduction.waiting_list_button"
        />
      }
    >
      <div class={css.page}>
        <img src={picture('waiting_list_icon')} width={160} height={160} alt="" />
        <h1 data-key="introduction.waiting_list_popup_title">กำลังรอคิว</h1>
        <p data-key="introduction.waiting_list_popup_sub_title">
          {'ตอนนี้สินเชื่อ QZ\nให้บริการแก่ผู้ที่ได้รับเชิญเท่านั้น\nคุณจะสามารถสมัครสินเชื่อได้เมื่อถึงคิวของคุณ'}
        </p>
      </div>
    </Page>
  )
}
