import { h } from 'preact'

/** Words that the browser takes for two or more, and would break between them. */
const words =
  `กรมสรรพากร ก่อนหน้า กู้ร่วม เกี่ยวกับ ใกล้เคียง ขณะนี้ ข้อกำหนด ของวันถัดไป ข้อเสนอ ขั้นตอน ขั้นต่ำ คงเหลือ คนเดียว ครบถ้วน ความยินยอม
คอนโด ค่าใช้จ่าย ค่าธรรมเนียม คำขอ คำเชิญ คำตอบ คำถาม คำนำหน้า คำแนะนำ คู่สมรส เงินเดือน เงินต้น เงินฝาก เงื่อนไข
จดจำนอง จดทะเบียน เจ้าบ้าน เจ้าหน้าที่ เจ้าหนี้ แจ้งเตือน ช่องทาง ใช้งาน ดอกเบี้ย ดังกล่าว ด้านหน้า ดำเนินการ เดินบัญชี ได้รับ
ตรวจสอบ ต่อเนื่อง ต่อไป ตั้งค่า ตัวตน ตัวเลือก ตัวอักษร ต่างประเทศ ต่ำกว่า เตรียม ถัดไป ถ่ายภาพ ถ่ายรูป ถูกต้อง ทรัพย์สิน
ทางดิจิทัล ที่ทำงาน ที่อยู่ เท่าไหร่ นัดหมาย น่าเชื่อถือ แนวนอน เบื้องต้น แบบจำลอง บางรายการ ใบแจ้ง ประกันชีวิต ประจำตัว ประเมินราคา เปิดเผย ผู้กู้ พี่น้อง
เพิ่มเติม ฟรีแลนซ์ ภายหลัง มากขึ้น มือถือ ไม่ได้รับ ย้อนกลับ ย้อนหลัง รหัสผ่าน ร้อยละ ระยะเวลา รายเดือน รายได้ รายย่อย รายละเอียด
ลายเซ็น เลขที่ วันเกิด วันทำการ วันที่ วันนี้ สถานที่ ส่วนตัว ส่วนบุคคล สักครู่ สินเชื่อ สิ้นสุด เสร็จสิ้น หน้าจอ หน้าต่าง หน้าแรก
หน้าหลัก หมดอายุ หลักเกณฑ์ หลักประกัน หลากหลาย อย่างน้อย อยู่อาศัย ออมทรัพย์ อัคคีภัย อัปโหลด อีกครั้ง`.split(/\s+/)

const whole = new RegExp(
  [
    // The last word of a friendly sentence stays with the one before it.
    '(?:กัน|ตอบ|นี้|แรก|หลัง|เหรียญ|อีกครั้ง)นะ(?!นำ)',
    ...words,
    '\\([^()\\n]{1,22}\\)',
    '\\b\\d{1,2} (?:ครั้ง|ชั่วโมง|เดือน|นาที|ปี|วัน)',
  ].join('|'),
  'g',
)

/** A short text, none of whose words breaks into two lines. What is read, copied or found in it stays the same. */
export function keepWords(text = '') {
  const parts = []
  let end = 0
  for (const { 0: word, index } of text.matchAll(whole)) {
    parts.push(text.slice(end, index), h('nobr', null, word))
    end = index + word.length
  }
  // One element around them: where things stand side by side, they are still one.
  return parts.length ? h('whole-words', null, parts, text.slice(end)) : text
}
