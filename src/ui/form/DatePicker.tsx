import { useEffect, useState } from 'preact/hooks'
import { readThaiDay } from '../../text/readThaiDay'
import { thaiDate } from '../../text/thaiDate'
import { Button } from '../Button'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import { Sheet } from '../Sheet'
import { Calendar } from './Calendar'
import css from './DatePicker.module.css'
import { Form } from './Form'
import { TextField } from './TextField'
import { typings } from './typings'

interface DatePickerProps {
  title: string
  /** The day on which the calendar opens, such as "2026-12-30". */
  day: string
  /** The days that may be chosen lie between these two, both included. */
  first: string
  last: string
  /** What the customer reads when they type another one. */
  outside: string
  done(day?: string): void
}

/** Asks for a day, which is found in a calendar or typed. */
export function DatePicker({ title, day, first, last, outside, done }: DatePickerProps) {
  const [chosen, choose] = useState(day)
  const [types, setTypes] = useState(false)
  const [form] = useState(() => {
    const wrong = 'ต้องเป็นวัน/เดือน/ปี พ.ศ.'
    const isOutside = (typed = '') => typed < first || typed > last
    return new Form(
      { typed: '' },
      {
        typed: {
          required: wrong,
          rules: [
            (typed) => !readThaiDay(typed) && wrong,
            (typed) => isOutside(readThaiDay(typed)) && outside,
          ],
        },
      },
    )
  })
  useEffect(() => {
    if (types) form.fields.typed.call()
  }, [types])

  const confirm = () => {
    if (!types) done(chosen)
    else if (form.check()) done(readThaiDay(form.values.typed))
  }
  return (
    <Sheet label={title} done={() => done()}>
      <div class={css.head}>
        <p>
          {title}
          {!types && <b>{thaiDate(chosen, 'EEEE d MMM')}</b>}
        </p>
        <button
          type="button"
          aria-label={types ? 'เลือกจากปฏิทิน' : 'พิมพ์วันที่'}
          onClick={() => setTypes(!types)}
          data-key="edit"
        >
          <Icon src={icon(types ? 'calendar' : 'edit')} />
        </button>
      </div>
      {types ? (
        <TextField
          field={form.fields.typed}
          label="วันที่"
          typing={typings.date}
          hint="วว/ดด/ปปปป"
          dataKey="textField"
        />
      ) : (
        <Calendar day={chosen} first={first} last={last} onChoose={choose} />
      )}
      <div class={css.buttons}>
        <Button type="secondary" label="ยกเลิก" onClick={() => done()} />
        <Button label="เลือก" onClick={confirm} dataKey="OK" />
      </div>
    </Sheet>
  )
}
