/** The last digit of a Thai identity card fits the twelve before it. */
export function wrongCitizenId(id: string) {
  if (!/^\d{13}$/.test(id)) return 'ใส่ได้แค่ตัวเลข 13 หลัก'
  const sum = Array.from(id.slice(0, 12)).reduce(
    (sum, digit, place) => sum + Number(digit) * (13 - place),
    0,
  )
  return (11 - (sum % 11)) % 10 !== Number(id[12]) && 'กรุณาใส่เลขประจำตัวประชาชนที่ถูกต้อง'
}
