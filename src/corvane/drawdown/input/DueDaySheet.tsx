import { useState } from 'preact/hooks'
import { Button } from '../../../ui/Button'
import { Modal } from '../../../ui/Modal'
import { Radio } from '../../../ui/Radio'
import { useOpen } from '../../../ui/Screens'
import { dueDayLabel } from '../parts/dueDayLabel'
import css from './DueDaySheet.module.css'

interface DueDaySheetProps {
  /** Days of the month. */
  days: string[]
  /** As the bank writes the day that holds now. */
  current: string
  done(day?: string): void
}

/** Lets the customer choose another day. Whoever leaves it without "OK" changes nothing. */
export function DueDaySheet({ days, current, done }: DueDaySheetProps) {
  const [chosen, choose] = useState(days.find((day) => dueDayLabel(day) === current))
  const title = 'เปลี่ยนวันครบกำหนดจ่าย'
  return (
    <Modal
      open={useOpen()}
      label={title}
      dataKey="loan_drawdown.input.popup_background"
      onOutside={done}
    >
      <div class={css.popup}>
        <h2>{title}</h2>
        <p>วันครบกำหนดจ่ายปัจจุบัน : {current}</p>
        <div class={css.days} role="radiogroup" aria-label={title} data-known>
          {days.map((day) => (
            <Radio
              name="dueDay"
              chosen={day === chosen}
              onChoose={() => choose(day)}
              class={css.day}
              dataKey="loan_drawdown.radioKey"
            >
              {dueDayLabel(day)}
            </Radio>
          ))}
        </div>
        <Button label="ตกลง" onClick={() => done(chosen)} dataKey="loan_drawdown.modalButton" />
      </div>
    </Modal>
  )
}
