/** What the customer reads below a field that they left out. */
export const required = 'กรุณาใส่ข้อมูลนี้ก่อนดำเนินการต่อ'
