import { earlierChoice } from '../journey/earlierChoice'
import type { PopupKeys } from '../journey/Journey'
import type { Outcome } from '../journey/Sender'
import { VoskLoanStatusTrackingPage } from './doors'
import { goHome } from './goHome'
import { findStatus } from './parts/findStatus'
import type { VoskJourney } from './VoskJourney'

/** What the customer reads when the bank may have what they sent, though it didn't say so. */
const doubt = {
  title: 'ยังไม่ทราบผลการทำรายการ',
  description: 'รายการของคุณอาจสำเร็จแล้ว กรุณาตรวจสอบสถานะก่อนทำรายการอีกครั้ง',
}

/** The same about who borrows too, where their list tells. */
export const peopleDoubt = {
  ...doubt,
  description: 'กรุณาตรวจสอบรายชื่อผู้กู้ร่วมก่อนทำรายการอีกครั้ง',
}

/** Leads to where the customer sees what the bank has. The question stays until that can be had, or they go home. */
export async function doubtSubmission(
  journey: VoskJourney,
  popupKeys: PopupKeys,
  words = doubt,
): Promise<void> {
  const { navigator, overlay } = journey
  const answer = await overlay.ask({
    ...words,
    primary: { label: 'ตรวจสอบสถานะการสมัคร', key: popupKeys.button },
    secondary: { label: 'กลับหน้าหลัก' },
  })
  if (answer === 'secondary') return goHome(journey)
  if (!(await overlay.patiently(findStatus(journey))))
    return doubtSubmission(journey, popupKeys, words)
  void navigator.reset(VoskLoanStatusTrackingPage, { from: 'VOSK_SUBMIT_RESULT' })
}

/** Tells what became of something that was sent once and isn't surely done. */
export async function tellMiss(
  journey: VoskJourney,
  outcome: Exclude<Outcome<unknown>, { is: 'done' }>,
  popupKeys: PopupKeys,
) {
  if (outcome.is === 'refused') await journey.explain(outcome, popupKeys)
  else await doubtSubmission(journey, popupKeys, outcome.earlier ? earlierChoice : doubt)
}
