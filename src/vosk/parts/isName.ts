/** Letters, blanks and hyphens, as a name has them. */
export const isName = (text: string) => /^[a-zA-Zก-ฯะ-ฺเ-์\s-]+$/.test(text)

export const wrongName = (text: string) => !isName(text) && 'ใส่ได้แค่ตัวอักษร วรรค และ -'
