/** What the customer reads about an answer of the bank. */
export interface Outcome {
  status: 'IN-PROGRESS' | 'REJECTED' | 'CANCELLED'
  title: string
  description: string
  /** Follows the description when the bank names the day. */
  again?: string
  /** Stands above the reference number, which isn't shown without it. */
  note?: string
  picture: string
  /** The analytics event of the outcome. */
  event?: string
  /** Those of the buttons: one leaves, the other leads to a new application. */
  leave: string
  reapply?: string
}

const toHost = 'cvn_regis_app_submit_result_pelliqa'
const preApprovalToHost = 'cvn_regis_app_preapprove_result_pelliqa'
const unqualified = 'เนื่องจากข้อมูลการสมัครของคุณไม่เป็นไปตามหลักเกณฑ์การพิจารณาของธนาคาร'
const rejected = 'submission_status_rejected'

const cancelled = {
  status: 'CANCELLED',
  title: 'ขออภัย\nคำขอสมัครสินเชื่อ QZ\nของคุณถูกยกเลิก',
  description: 'เนื่องจากระบบพบปัญหาขัดข้อง\nกรุณาสมัครอีกครั้ง',
} as const

const preApprovalWaits: Outcome = {
  status: 'IN-PROGRESS',
  title: 'กำลังพิจารณา\nสินเชื่อที่เหมาะกับคุณ',
  description:
    'เรากำลังตรวจสอบข้อมูลการสมัคร\nเพื่อเสนอสินเชื่อที่เหมาะกับคุณ\nโดยจะแจ้งผลให้ทราบเร็วสุดภายใน 5 นาที*',
  note: '*หากคุณสมัครหลัง 23.00 น.\nคุณจะทราบผลการพิจารณาภายใน 07.00 น. ของวันถัดไป',
  picture: 'pre_approve_submission_in_progress_status',
  event: 'cvn_regis_app_preapprove_result_load',
  leave: preApprovalToHost,
}

/** By the status of a pre-application. */
export const preApplicationOutcomes: Partial<Record<string, Outcome>> = {
  SUBMITTED: preApprovalWaits,
  'IN-PROGRESS': preApprovalWaits,
  REJECTED: {
    status: 'REJECTED',
    title: 'คำขอสมัครสินเชื่อ QZ\nไม่ได้รับอนุมัติ',
    description: unqualified,
    again: 'คุณสามารถสมัครได้อีกครั้ง\nตั้งแต่วันที่ {{date}} เป็นต้นไป',
    picture: rejected,
    event: 'cvn_regis_app_preapprove_reject',
    leave: preApprovalToHost,
  },
  CANCELLED: {
    ...cancelled,
    picture: 'pre_approve_submission_cancel_status',
    event: 'cvn_regis_app_preapprove_cancel',
    leave: 'cvn_regis_app_preapprove_later',
    reapply: 'cvn_regis_app_preapprove_reapply',
  },
  EXPIRED: {
    status: 'CANCELLED',
    title: 'กรุณาสมัครขอสินเชื่อ QZ อีกครั้ง',
    description: 'เนื่องจากคุณไม่ได้เลือกรับและทำสัญญาสินเชื่อภายในเวลาที่กำหนด',
    picture: rejected,
    event: 'cvn_regis_app_expired_credit_load',
    leave: 'cvn_regis_app_expired_credit_later',
    reapply: 'cvn_regis_app_expired_credit_reapply',
  },
}

const applicationWaits: Outcome = {
  status: 'IN-PROGRESS',
  title: 'รอผลอนุมัติสินเชื่อ QZ',
  description: 'เรากำลังตรวจสอบข้อมูลของคุณ\nโดยจะแจ้งผลให้ทราบเร็วสุดภายใน 5 นาที*',
  note: '*หากคุณสมัครหลัง 23.00 น.\nคุณจะทราบผลอนุมัติภายใน 07.00 น. ของวันถัดไป',
  picture: 'submission_status_waiting',
  leave: toHost,
}

/** By the status of an application. */
export const applicationOutcomes: Partial<Record<string, Outcome>> = {
  SUBMITTED: applicationWaits,
  'IN-PROGRESS': applicationWaits,
  REJECTED: {
    status: 'REJECTED',
    title: 'สินเชื่อ QZ ไม่ได้รับอนุมัติ',
    description: unqualified,
    again: 'คุณสามารถสมัคร {{productName}} ได้อีกครั้ง\nตั้งแต่วันที่ {{date}} เป็นต้นไป',
    picture: rejected,
    event: 'cvn_regis_app_loansubmit_reject',
    leave: toHost,
  },
  CANCELLED: {
    ...cancelled,
    picture: 'submission_status_cancelled',
    event: 'cvn_regis_app_loansubmit_cancel',
    leave: 'cvn_regis_app_loansubmit_later',
    reapply: 'cvn_regis_app_loansubmit_reapply',
  },
}

/** The bank has just got the application, and can't be asked how it stands. */
export const received: Outcome = {
  status: 'IN-PROGRESS',
  title: 'ธนาคารได้รับคำขอ\nสมัครสินเชื่อของคุณแล้ว',
  description: 'ขณะนี้ยังแสดงผลการสมัครไม่ได้\nเราจะแจ้งผลให้คุณทราบอีกครั้ง',
  picture: 'submission_status_waiting',
  leave: toHost,
}

/** Who doesn't let the bank ask the credit bureau gets no loan. */
export const withoutConsent: Outcome = {
  status: 'REJECTED',
  title: 'คำขอสมัครสินเชื่อ QZ\nไม่ได้รับอนุมัติ',
  description:
    'เนื่องจากข้อมูลการสมัครของคุณไม่เป็นไป\nตามหลักเกณฑ์การพิจารณาของธนาคาร\n\nคุณสามารถยื่นคำขอสมัครสินเชื่อใหม่ได้',
  picture: rejected,
  leave: toHost,
}
