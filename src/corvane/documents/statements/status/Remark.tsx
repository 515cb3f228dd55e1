import { keepWords } from '../../../../ui/keepWords'
import css from './Remark.module.css'

/** What ends a request, and when there can be another. */
export function Remark({ months }: { months: number }) {
  return (
    <div class={css.remark} data-key="loyalty.tessavoRequestResult.waitingStatus.remark">
      {keepWords(
        'หมายเหตุ: เมื่อ QZ ได้รับรายการเดินบัญชีของคุณอย่างน้อย 1 บัญชี จะถือว่าการทำรายการครั้งนี้เสร็จสมบูรณ์',
      )}
      {months > 0 && ` คุณจะสามารถขอรายการเดินบัญชีใหม่ได้หลังจากครบ ${months} เดือน`}
    </div>
  )
}
