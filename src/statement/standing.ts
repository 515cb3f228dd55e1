import type { Reply } from '../api/readReply'
import type { Introduction } from './introduction/introduction'
import type { RequestResult } from './status/requestResult'

const sent = [
  'REQUESTED_PRIVATE',
  'IDP_AUTHEN_PASS',
  'IDP_AUTHEN_FAILED',
  'STATEMENT_SUCCESS',
  'STATEMENT_TIMEOUT',
  'STATEMENT_FAILED',
]

/**
 * Where a request stands that may have been sent, or whether it was; nothing when the bank can't tell. A request that
 * the bank only keeps for the customer has no result that counts, and the landing tells whether it was sent.
 */
export async function findSent<Result extends RequestResult>(
  findResult: () => Promise<Reply<Result>>,
  findLanding: () => Promise<Reply<Introduction>>,
) {
  const result = await findResult()
  if (result.ok && sent.includes(result.data.requestStatus ?? '')) return result.data
  if (!result.ok && result.failed) return
  const landing = await findLanding()
  return landing.ok ? landing.data.routingFlow === 'WAITING_SCREEN' : undefined
}

/** Whether the bank has done with a request, so that a new one can begin; nothing when it can't tell. */
export async function isOver(findLanding: () => Promise<Reply<Introduction>>) {
  const landing = await findLanding()
  if (!landing.ok) return
  return !['WAITING_SCREEN', 'IDENTITY_SCREEN'].includes(landing.data.routingFlow)
}

/** What the customer reads when the line breaks before the bank has told how their request stands. */
export const untold = (key: string, words = unknownRequest) => ({
  ...words,
  primary: { label: 'ตรวจสอบ', key },
})

const unknownRequest = {
  title: 'ยังไม่ทราบสถานะการขอรายการเดินบัญชี',
  description: 'ธนาคารอาจได้รับคำขอของคุณแล้ว กรุณาตรวจสอบก่อนทำรายการอีกครั้ง',
}

/** The same after they have cancelled it. */
export const unknownCancellation = {
  title: 'ยังไม่ทราบผลการยกเลิกคำขอ',
  description: 'คำขอของคุณอาจถูกยกเลิกแล้ว กรุณาตรวจสอบก่อนทำรายการอีกครั้ง',
}
