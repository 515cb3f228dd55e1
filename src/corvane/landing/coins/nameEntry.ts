import { entryOf } from '../../../text/entryOf'
import type { Entry } from './CorvaneMyCoinsHolder'

/** What earned the coins, by the bank's number for it. */
const earned: Record<string, string> = {
  '01': 'อัปโหลดเอกสาร',
  '02': 'ตอบคำถาม',
  '03': 'ผ่อนจ่ายตรงเวลา',
  '04': 'ซื้อของหรือจ่ายบิลด้วย QR Code',
  '05': 'ผ่อนจ่ายตรงเวลา',
  '06': 'รายการปรับเพิ่มเหรียญ',
}

/** Where coins went. */
const spent: Record<string, string> = {
  '05': 'เหรียญหมดอายุ',
  '06': 'ใช้ลดดอกเบี้ย',
  '07': 'รายการปรับลดเหรียญ',
}

export function isEarned({ igTrxnType }: Entry) {
  return igTrxnType === '01'
}

export function nameEntry(entry: Entry) {
  const { marketActivityId = '', igChangeCause = '' } = entry
  const name = isEarned(entry) ? entryOf(earned, marketActivityId) : entryOf(spent, igChangeCause)
  return name ?? ''
}
