import type { VoskJourney } from '../../VoskJourney'

const keys = 'collateralOwnershipSelection.confirmDialog'

/** Whether the customer gives up what they have entered. Otherwise they go on adding. */
export async function abandons({ overlay }: VoskJourney) {
  const answer = await overlay.ask({
    title: 'ต้องการยกเลิกการเพิ่มผู้ถือกรรมสิทธิ์หรือไม่',
    description: 'หากยกเลิก ข้อมูลในหน้านี้จะไม่ถูกบันทึก',
    keys: { title: `${keys}TitleText`, description: `${keys}ContentText` },
    primary: { label: 'เพิ่ม' },
    secondary: { label: 'ยกเลิก', key: `${keys}Action` },
  })
  return answer === 'secondary'
}
