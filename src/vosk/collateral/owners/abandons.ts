import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'

const keys = dialogTextKeys('collateralOwnershipSelection.confirmDialog')

/** Whether the customer gives up what they have entered. Otherwise they go on. */
export async function abandons({ overlay }: VoskJourney) {
  const answer = await overlay.ask({
    title: 'ต้องการระบุผู้ถือกรรมสิทธิ์ต่อหรือไม่',
    description: 'หากออกจากหน้านี้ ข้อมูลที่ยังไม่ได้บันทึกจะหายไป',
    keys,
    primary: { label: 'ระบุต่อ' },
    secondary: { label: 'ออกจากหน้านี้', key: keys.button },
  })
  return answer === 'secondary'
}
