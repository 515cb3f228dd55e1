/*
 * Shows four numbered steps in a sheet, of which the caller words only the last.
 */
import { Sheet } from '../../ui/Sheet'
import css from './OtherBankHelpSheet.module.css'

interface OtherBankHelpSheetProps {
  title: string
  /** The last step, which is to pay. */
  payment: string
  dataKey: string
  panelKey?: string
  done(): void
}

/** What to do in the other banks' apps. */
export function OtherBankHelpSheet(props: OtherBankHelpSheetProps) {
  const { title, payment, dataKey, panelKey, done } = props
  // The numbers come from the position when drawn, so `payment` reads as step 4, and a step put
  // before it moves it to 5 by itself.
  const steps = [
    'เข้าแอปธนาคารที่รอทำรายการ',
    'เลือกเมนูการแจ้งเตือน',
    'มองหาการแจ้งเตือนเกี่ยวกับรายการเดินบัญชี',
    payment,
  ]
  return (
    <Sheet label={title} panelKey={panelKey} done={done}>
      <div class={css.help} data-key={dataKey}>
        <h2>{title}</h2>
        {steps.map((step, place) => (
          <p>{`${place + 1}. ${step}`}</p>
        ))}
      </div>
    </Sheet>
  )
}
