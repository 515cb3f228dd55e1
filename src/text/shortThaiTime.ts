import { shortThaiDate } from './shortThaiDate'
import { thaiDate } from './thaiDate'

/** A moment as "5 ม.ค. - 09:41". Nothing for a day without a time. */
export function shortThaiTime(text = '') {
  // The bank may write a fraction of the second behind another blank.
  const [day = '', time = ''] = text.split(' ')
  const minute = time && thaiDate(`${day} ${time}`, 'HH:mm')
  return minute ? `${shortThaiDate(day)} - ${minute}` : ''
}
