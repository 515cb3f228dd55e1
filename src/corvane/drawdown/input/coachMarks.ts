import type { CorvaneJourney } from '../../CorvaneJourney'
import { fetchMark } from '../../parts/fetchMark'
import { picture } from '../../pictures'

const words = ['ใส่จำนวนเงินที่คุณต้องการ', 'ใช้เหรียญของคุณเพื่อลดดอกเบี้ย', 'เลือกบัญชีที่จะรับเงิน']

/** What explains a product with coins. */
export const ownMarks = {
  words,
  pictures: words.map((_words, place) => picture(`drawdown_coachmark_${place + 1}`)),
}

/** What explains any other: the bank's picture, if it sends one. */
export async function loadMarks(journey: CorvaneJourney, path?: string) {
  const sent = path && (await fetchMark(journey, path).catch(() => ''))
  const pictureKey = 'loan_drawdown.coachMarkNanoImageKey'
  return sent ? { pictures: [sent], pictureKey, finish: 'เริ่ม', top: true } : undefined
}
