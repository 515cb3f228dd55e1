import { h } from 'preact'

/** Words that the browser takes for two or more, and would break between them. */
const words =
  `กู้ร่วม เกี่ยวกับ กรมสรรพากร ขณะนี้ ขั้นตอน ขั้นต่ำ ข้อกำหนด ข้อเสนอ คงเหลือ ครบถ้วน คนเดียว คอนโด ค่าธรรมเนียม คำขอ
คำเชิญ คำตอบ คำนำหน้า คำแนะนำ คู่สมรส เงินเดือน เงินต้น เงินฝาก จดทะเบียน เจ้าบ้าน เจ้าหน้าที่ ช่องทาง
ดอกเบี้ย ด้านหน้า ดำเนินการ ได้รับ ตรวจสอบ ต่อเนื่อง ต่อไป ตัวตน ตัวอักษร ต่ำกว่า ถัดไป ถ่ายภาพ ถ่ายรูป ถูกต้อง
ที่ทำงาน ที่อยู่ นัดหมาย น่าเชื่อถือ เบื้องต้น ใบแจ้ง แจ้งเตือน แบบจำลอง ประจำตัว ประเมินราคา เปิดเผย ผู้กู้ พี่น้อง เพิ่มเติม
ภายหลัง มากขึ้น มือถือ ย้อนกลับ ย้อนหลัง ระยะเวลา รหัสผ่าน ร้อยละ รายเดือน รายได้ รายละเอียด เลขที่ วันเกิด วันทำการ
วันที่ วันนี้ ส่วนตัว ส่วนบุคคล สักครู่ สถานที่ สินเชื่อ สิ้นสุด เดินบัญชี หน้าแรก หน้าหลัก หมดอายุ หลักเกณฑ์ หลักประกัน
ออมทรัพย์ อย่างน้อย อยู่อาศัย อัคคีภัย อัปโหลด อีกครั้ง`.split(/\s+/)

const whole = new RegExp(
  [
    // The last word of a friendly sentence stays with the one before it.
    '(?:กัน|ตอบ|นี้|แรก|หลัง|เหรียญ|อีกครั้ง)นะ(?!นำ)',
    ...words,
    '\\([^()\\n]{1,18}\\)',
    '\\b\\d{1,2} (?:ครั้ง|ชั่วโมง|เดือน|นาที|ปี|วัน)',
  ].join('|'),
  'g',
)

/** A short text, none of whose words breaks into two lines. What is read, copied or found in it stays the same. */
export function keepWords(text: string) {
  const parts = []
  let end = 0
  for (const { 0: word, index } of text.matchAll(whole)) {
    parts.push(text.slice(end, index), h('nobr', null, word))
    end = index + word.length
  }
  // One element around them: where things stand side by side, they are still one.
  return parts.length ? h('whole-words', null, parts, text.slice(end)) : text
}
