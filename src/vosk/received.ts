/** What counts when the bank's own words about it can't be had: nobody should send it again. */
export const received = {
  title: 'ธนาคารได้รับข้อมูลของคุณแล้ว',
  description: 'ไม่สามารถแสดงรายละเอียดได้ในขณะนี้ ดูสถานะการสมัครได้ที่หน้าหลัก',
}
