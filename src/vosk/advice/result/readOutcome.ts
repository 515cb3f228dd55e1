/*
 * Turns the bank's reply into what the customer sees. readEnd tells whether the application is
 * over and with which message, and readOutcome picks icon, tone, text, button and destination for
 * one that goes on. The holder asks readEnd first and keeps a decision only if that finds no end.
 */
import type { DataOf } from '../../../api/operation'
import { bankTime } from '../../../text/bankTime'
import { entryOf } from '../../../text/entryOf'
import { thaiDate } from '../../../text/thaiDate'
import type { inquiryLoanStatusTrackingDetail } from '../../parts/operations'
import { received } from '../../received'

/**
 * Partial, because the holder falls back to an empty object when it has no decision yet.
 */
export type Decision = Partial<DataOf<typeof inquiryLoanStatusTrackingDetail.data>>

/** Why there is nothing to go on with, if so. */
export function readEnd({ loanStatus, loanSubStatus, ...times }: Decision, now: number) {
  // Cancelling outranks any deadline, so no time is looked at.
  if (loanStatus === 'CANCEL') {
    return {
      title: 'ไม่สามารถดำเนินการต่อได้',
      description: 'คำขอสมัครสินเชื่อของคุณหมดอายุแล้ว คุณสามารถส่งคำขอสมัครสินเชื่อใหม่ในวันถัดไป',
    }
  }
  // Only these two statuses have a deadline, each its own. A rejection never runs out, even with a
  // time from 2020.
  const ends = { ADVICE: times.preAutoAdviceDateTime, APPROVE: times.preAutoApproveDateTime }
  // A status or time that is missing counts as not over. The comparison is strict, so the very
  // moment of the deadline is still in time.
  const isOver = bankTime(entryOf(ends, loanSubStatus ?? '') ?? '') < now
  if (!isOver) return
  return {
    title: 'คำขอสมัครสินเชื่อของคุณหมดอายุแล้ว',
    description: 'คุณสามารถส่งคำขอสมัครสินเชื่อใหม่ในวันถัดไป',
  }
}

/** What the customer reads of the decision, and where its button leads. */
export function readOutcome(decision: Decision) {
  const { loanSubStatus, borrowerType, coborrowerPendingFlag, userSubmitDoc } = decision
  const approved = loanSubStatus === 'APPROVE'
  const rejected = loanSubStatus === 'REJECT'
  const advised = loanSubStatus === 'ADVICE'
  /** Somebody else has still to answer. */
  const pending = coborrowerPendingFlag === 'Y' && borrowerType !== 'C'
  // Pending alone disables the button; waiting also changes tone, icon and label. An approval for
  // M with the flag Y is open and disabled, while the same reply for C is good and enabled.
  const waits = pending && borrowerType === 'M'
  // Type C goes home on anything but an approval: ADVICE leads C home, but M to the advice.
  const home = rejected || (!approved && borrowerType === 'C')

  // An unknown status falls through to approve. That affects only the date, since the text has its
  // own fallback below.
  const name = advised ? 'advice' : rejected ? 'reject' : 'approve'
  const time = name === 'advice' ? decision.preAutoAdviceDateTime : decision.preAutoApproveDateTime
  // For a rejection the left side is false, and the last fallback turns it into an empty string,
  // so both date values stay strings.
  const date = (name !== 'reject' && thaiDate(time ?? '', 'dd MMM yyyy')) || ''
  return {
    icon: rejected ? 'error_icon' : approved && !waits ? 'ic_green_check_filled' : 'ic_amber_alert',
    tone: waits ? 'open' : approved ? 'good' : rejected ? 'bad' : 'open',
    // The bank may decide in a way that isn't known here.
    text:
      approved || rejected || advised
        ? decision.contents?.find(({ keyName }) => keyName === `pre_auto_${name}`)?.textArea
        : `<h4>${received.title}</h4><p>${received.description}</p>`,
    values: {
      leadsAppId: decision.leadsAppId ?? '',
      preAutoAdviceDateTime: date,
      // The bank's texts and its replies spell it in two ways.
      preAutoApprovedDateTime: date,
    },
    button: home ? 'กลับหน้าหลัก' : approved && !waits ? 'ดำเนินการต่อ' : 'ดูคำแนะนำ',
    disabled: pending,
    leads: home
      ? 'home'
      : advised
        ? 'advice'
        : approved && userSubmitDoc === 'Y'
          ? 'submitted'
          : 'documents',
  } as const
}
