/** What the customer reads when the bank may have what they had chosen before, and not what they chose last. */
export const earlierChoice = {
  title: 'ธนาคารอาจได้รับข้อมูลก่อนหน้านี้ของคุณ',
  description: 'ข้อมูลล่าสุดอาจยังไม่ถูกบันทึก กรุณาตรวจสอบก่อนทำรายการอีกครั้ง',
}
