import type { VoskJourney } from '../../VoskJourney'

/** Resolves with whether the customer does without this co-borrower. */
export async function confirmDelete({ overlay }: VoskJourney) {
  const answer = await overlay.ask({
    title: 'ต้องการลบผู้กู้ร่วมคนนี้หรือไม่',
    description: '',
    primary: { label: 'ลบ' },
    secondary: { label: 'ยกเลิก' },
  })
  return answer === 'primary'
}
