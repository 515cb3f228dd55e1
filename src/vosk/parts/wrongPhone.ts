/** A mobile number has ten digits, one of a house or an office nine. The customer may leave it out. */
export function wrongPhone(number: string) {
  return (
    number !== '' && !/^(0[1689]\d{8}|0[23457]\d{7})$/.test(number) && 'กรุณาใส่หมายเลขโทรศัพท์ที่ถูกต้อง'
  )
}
