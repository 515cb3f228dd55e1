/** What the customer reads when the bank has done something for their loan, and the loan can't be shown. */
export const doneUnseen = (title: string) => ({
  title,
  description: 'ไม่สามารถแสดงข้อมูลสินเชื่อได้ในขณะนี้ คุณเข้ามาดูได้อีกครั้งในภายหลัง',
})

/** What they read when the loan would tell whether the bank has done it. */
export const checkLater = {
  title: 'ไม่สามารถแสดงข้อมูลสินเชื่อได้',
  description: 'กรุณาตรวจสอบในภายหลังก่อนทำรายการอีกครั้ง',
}
