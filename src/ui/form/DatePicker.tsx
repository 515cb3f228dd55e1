import { useEffect, useRef, useState } from 'preact/hooks'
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

/** The days that may be chosen. */
export interface Days {
  /** They lie between these two, both included, such as "2026-12-30". */
  first: string
  last: string
  /** Those between that can't be chosen all the same. */
  closed?(day: string): boolean
  /** What the customer reads when they type another one. */
  outside: string
  /** Begins with typing, for a day long gone. */
  types?: boolean
}

interface DatePickerProps extends Days {
  title: string
  /** The day that was chosen before, if any. */
  day?: string
  done(day?: string): void
}

/** Asks for a day, which is found in a calendar or typed. */
export function DatePicker({ title, day, outside, done, ...days }: DatePickerProps) {
  const { first, last, closed } = days
  // A day that was chosen before may have passed; the nearest one that is left takes its place.
  const [chosen, choose] = useState([first, day || last, last].toSorted()[1] ?? last)
  const [types, setTypes] = useState(days.types)
  const field = useRef<HTMLDivElement>(null)
  const [form] = useState(() => {
    const wrong = 'ต้องเป็นวัน/เดือน/ปี พ.ศ.'
    const isOutside = (typed = '') => typed < first || typed > last || closed?.(typed)
    return new Form(
      { typed: (day && thaiDate(day, 'ddMMyyyy')) || '' },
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
    field.current?.querySelector('input')?.select()
  }, [types])

  const turn = () => {
    // What is typed is chosen in the calendar too.
    const typed = types && form.right && readThaiDay(form.values.typed)
    if (typed) choose(typed)
    setTypes(!types)
  }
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
          onClick={turn}
          data-key="edit"
        >
          <Icon src={icon(types ? 'calendar' : 'edit')} />
        </button>
      </div>
      {types ? (
        <div ref={field}>
          <TextField
            field={form.fields.typed}
            label="วันที่"
            typing={typings.date}
            hint="วว/ดด/ปปปป"
            dataKey="textField"
          />
        </div>
      ) : (
        <Calendar day={chosen} first={first} last={last} closed={closed} onChoose={choose} />
      )}
      <div class={css.buttons}>
        <Button type="secondary" label="ยกเลิก" onClick={() => done()} />
        <Button label="เลือก" onClick={confirm} dataKey="OK" />
      </div>
    </Sheet>
  )
}
