import { tidyText } from '../../text/tidyText'

/** Letters, blanks and hyphens, as a name has them. */
export const isName = (text: string) => /^[a-zA-Zก-ฯะ-ฺเ-์\s-]+$/.test(text)

export const wrongName = (text: string) => !isName(text) && 'ใส่ได้แค่ตัวอักษร วรรค และ -'

/** Letters, digits and signs, as a company or a housing project has them in its name. The text says which. */
export const wrongTradeName = (text: string) => (name: string) =>
  !/^[A-Za-zก-ฯะ-ฺเ-์๐-๙0-9_*#&()@.,'"“”‘’\s/-]+$/.test(tidyText(name)) && text
