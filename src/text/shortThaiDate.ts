import { thaiDate } from './thaiDate'

/** A day as "5 ม.ค.", with its year only when that isn't the present one. */
export function shortThaiDate(text = '') {
  const now = thaiDate(new Date().toISOString(), 'yyyy')
  return thaiDate(text, thaiDate(text, 'yyyy') === now ? 'd MMM' : 'd MMM yy') ?? ''
}
