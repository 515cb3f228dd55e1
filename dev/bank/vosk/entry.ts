import type { Answers, Story } from '../story'
import { usualData } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

/** Who has accepted the terms meets them no more, but can still read them. */
export const accepted: Answers<Operations> = {
  inquiryVOSKContentPage: (_call, { checklatestVersion }) => {
    const data = usualData(operations.inquiryVOSKContentPage)
    return { data: checklatestVersion ? { ...data, displayFlag: 'NO' } : data }
  },
}

export const entryStories: Story<Operations>[] = [
  { name: 'home-loan', deepLink: 'wkrvosk://vosktc?entryPoint=WKR1Tile', answers: {} },
  { name: 'home-loan-terms-accepted', deepLink: 'wkrvosk://vosktc', answers: accepted },
  { name: 'home-loan-product', deepLink: 'wkrvosk://lending/product/NEW_HOME', answers: {} },
  {
    name: 'home-loan-applied',
    deepLink: 'wkrvosk://loantracking/landing',
    answers: {
      inquiryDeeplinkValidate: () => ({
        code: 1042,
        head: 'คุณมีคำขอสินเชื่อที่กำลังดำเนินการ',
        desc: 'ตรวจสอบสถานะการสมัครได้เลย',
      }),
    },
  },
  {
    name: 'home-loan-old-app',
    deepLink: 'wkrvosk://lending/product/VLEQ',
    answers: { inquiryDeeplinkValidate: () => ({ data: { voskCurrentMinVersion: 69 } }) },
  },
]
