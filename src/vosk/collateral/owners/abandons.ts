import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'

const keys = dialogTextKeys('collateralOwnershipSelection.confirmDialog')

/** Whether the customer gives up what they have entered. Otherwise they go on adding. */
export async function abandons({ overlay }: VoskJourney) {
  const answer = await overlay.ask({
    title: 'ต้องการยกเลิกการเพิ่มผู้ถือกรรมสิทธิ์หรือไม่',
    description: 'หากยกเลิก ข้อมูลในหน้านี้จะไม่ถูกบันทึก',
    keys,
    primary: { label: 'เพิ่ม' },
    secondary: { label: 'ยกเลิก', key: keys.button },
  })
  return answer === 'secondary'
}
