/** Asks whether pictures may be put into the phone's gallery. */
export function galleryQuestion(keys: { allow: string; refuse: string }, description = '') {
  return {
    title: 'QZ ต้องการเข้าถึงและบันทึก\nรูปภาพลงอัลบั้มของคุณ',
    description,
    primary: { label: 'อนุญาต', key: keys.allow },
    secondary: { label: 'ไม่อนุญาต', key: keys.refuse },
  }
}
