import { entryOf } from '../../text/entryOf'
import type { Conversation } from './conversations'

/** Each kind of question with choices has codes of its own in the bank's log. */
export const questions: Record<string, { event: string; action: string }> = {
  'item-selection-horizontal': { event: '684', action: '2' },
  'item-selection-vertical': { event: '685', action: '3' },
}

const transactions: Record<string, string> = {
  ฝากข้อความ: '2',
  ฝากข้อความเพิ่ม: '3',
  ยืนยันข้อความ: '4',
}

interface Report {
  screen: string
  event: string
  action: string
  done: boolean
  agent?: string
  /** What the customer has chosen. */
  label?: string
}

/** An entry in the bank's log of its chats. */
export function reportOf(conversation: Conversation | undefined, report: Report) {
  const { screen, event, action, done, agent = '', label = '' } = report
  const { id = '', productSelected, issueSelected } = conversation ?? {}
  return {
    requestId: id,
    screen,
    eventCode: event,
    subEventCode: `${event}${done ? 'A' : 'B'}`,
    statusCode: done ? '1000' : '3015',
    statusDescription: done
      ? 'สำเร็จ'
      : `ขออภัย Nestora Live Chat ขัดข้องชั่วคราว กรุณาลองใหม่อีกครั้ง หรือติดต่อศูนย์บริการลูกค้า โทร. ${import.meta.env.VITE_CALL_CENTRE}`,
    productSelected: productSelected || '-',
    issueSelected: issueSelected || '-',
    actionFlag: action,
    agentName: agent,
    startDate: '',
    endDate: '',
    transactionType: entryOf(transactions, label) ?? '',
  }
}

/** Answers that analytics know by names of their own. */
export const trackedAnswers: Record<string, string> = {
  รอ: 'VOSK_livechat_Wait_in_queue',
  ไม่เป็นไร: 'VOSK_livechat_Leave_no_message',
}

const products: Record<string, string> = {
  'สินเชื่อบ้านคือเงิน Vellum Equity': 'VLEQ',
  สินเชื่อเพื่อที่อยู่อาศัย: 'NEW_HOME',
}

/** Without their blanks, which differ from text to text. */
const issues: Record<string, string> = {
  ขั้นตอนการสมัครสินเชื่อ: 'Loan_app_pro',
  ขั้นตอนการส่งเอกสาร: 'Doc_submit_pro',
  ขั้นตอนการประเมินราคา: 'Appraisal_pro',
  'การทำประกันอัคคีภัย/ประกันชีวิตคุ้มครองวงเงินสินเชื่อ': 'Fire_CL_insurance',
  'วงเงินสินเชื่อ/อัตราผ่อน/อัตราดอกเบี้ย': 'Loan_info',
  ติดตามผลการพิจารณา: 'Follow_up_status',
  'ขั้นตอนการนัดจำนอง/โอนบ้าน': 'Mortgage_transfer_prop_pro',
  ค่าใช้จ่ายต่างๆ: 'Expenses',
  ขั้นตอนการเพิ่มผู้กู้: 'Adding_Co_pro',
}

/** What a conversation is about, in the words of analytics. */
export function subjectOf({ productSelected = '', issueSelected = '' }: Conversation) {
  return {
    product_type: entryOf(products, productSelected) ?? '',
    issue_type: entryOf(issues, issueSelected.trim().replaceAll(' ', '')) ?? 'Other',
  }
}
