/*
 * Supplies ready-made parts of a conversation as the bank's side would send them. Most of the
 * entries are templates that offer choices, built by one helper, while a separate function wraps
 * free text as coming from an agent.
 */
import type { Part } from './ChatStore'

/**
 * The label doubles as the text of the message: '1' becomes { type: 'message', label: '1', text:
 * '1' }.
 */
const actions = (...labels: string[]) =>
  labels.map((label) => ({ type: 'message', label, text: label }))

/** What the bank's service writes by itself in a conversation. */
export const chatTemplates: Record<string, Part> = {
  Products: {
    template: {
      id: 'item-selection-vertical',
      subTemplateId: 'product',
      text: 'สวัสดีค่ะ สนใจสอบถามเรื่องสินเชื่อใดคะ',
      actions: actions('สินเชื่อบ้านคือเงิน Vellum Equity', 'สินเชื่อเพื่อที่อยู่อาศัย'),
    },
  },
  Issues: {
    template: {
      id: 'item-selection-vertical',
      subTemplateId: 'issue',
      text: 'ต้องการสอบถามเรื่องใดคะ',
      actions: actions(
        'ขั้นตอนการสมัครสินเชื่อ',
        'ขั้นตอนการส่งเอกสาร',
        'การทำประกันอัคคีภัย / ประกันชีวิตคุ้มครองวงเงินสินเชื่อ',
        'ติดตามผลการพิจารณา',
      ),
    },
  },
  Queue: {
    template: {
      id: 'item-selection-horizontal',
      subTemplateId: 'leave-message-wait-in-queue',
      text: 'ขณะนี้เจ้าหน้าที่กำลังให้บริการลูกค้าท่านอื่น ต้องการรอหรือไม่คะ',
      actions: actions('รอ', 'ฝากข้อความ', 'ไม่เป็นไร'),
    },
  },
  'Free text': { template: { id: 'enable-text-input', text: 'พิมพ์ข้อความที่ต้องการฝากไว้ได้เลยค่ะ' } },
  'Agent left': { template: { id: 'live-agent-left', text: 'เจ้าหน้าที่ออกจากการสนทนาแล้ว' } },
  Survey: {
    template: {
      id: 'item-selection-horizontal',
      subTemplateId: 'satisfaction-survey',
      text: 'กรุณาให้คะแนนความพึงพอใจในการให้บริการค่ะ',
      actions: actions('1', '2', '3', '4', '5'),
    },
  },
}

/**
 * The text stands beside the template here, not inside it as in the entries above.
 */
export const fromAgent = (text: string): Part => ({
  text,
  template: { id: 'live-agent-text', agent: { displayName: 'มะลิ' } },
})
