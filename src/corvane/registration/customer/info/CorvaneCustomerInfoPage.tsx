import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import type { Application } from '../../application'
import { CorvaneCustomerInfoHolder } from './CorvaneCustomerInfoHolder'
import css from './CorvaneCustomerInfoPage.module.css'
import { GeneralFields } from './GeneralFields'
import { IncomeFields } from './IncomeFields'
import { OccupationFields } from './OccupationFields'

/** The first step of an application: the customer completes what the bank knows of them. */
export function CorvaneCustomerInfoPage(input: { application: Application; done(): void }) {
  const holder = useStateHolder(CorvaneCustomerInfoHolder, input)
  const customer = holder.customer.value
  return (
    <Page
      title="สมัครขอสินเชื่อ QZ"
      back={{ key: 'loan_customer_info.back_button', run: () => input.done() }}
      scrollKey="loan_customer_info.scroll_view"
    >
      {customer && (
        <>
          <p class={css.head}>อัปเดตข้อมูลของคุณ</p>
          <h2 class={css.section}>ข้อมูลทั่วไป</h2>
          <GeneralFields holder={holder} customer={customer} />
          <h2 class={css.section}>ข้อมูลอาชีพ</h2>
          <OccupationFields holder={holder} customer={customer} />
          <h2 class={css.section}>ข้อมูลรายได้</h2>
          <IncomeFields holder={holder} customer={customer} />
          <div class={css.end}>
            <p data-key="loan_customer_info.text.privacy">
              {keepWords('อ่านวิธีที่เราเก็บรวบรวม ใช้ เปิดเผยข้อมูลส่วนบุคคล และเข้าใจสิทธิของคุณที่')}{' '}
              <button
                type="button"
                onClick={() => holder.readPrivacyNotice()}
                data-key="loan_customer_info.privacy_text_button"
              >
                ประกาศนโยบายความเป็นส่วนตัว
              </button>
            </p>
            <Button
              label="ยืนยัน"
              onClick={() => holder.confirm(customer)}
              dataKey="loan_customer_info.confirm_button"
            />
          </div>
        </>
      )}
    </Page>
  )
}
