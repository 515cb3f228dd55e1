import type { Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations

/** Who is on the way opens no terms again. */
export const accepted = { inquiryVOSKContentPage: () => ({ data: { displayFlag: 'NO' } }) }

export const entryStories: Story<Operations>[] = [
  { name: 'home-loan', deepLink: 'wkrvosk://vosktc?entryPoint=WKR1Tile', answers: {} },
  {
    name: 'home-loan-terms-accepted',
    deepLink: 'wkrvosk://vosktc',
    answers: {
      inquiryVOSKContentPage: () => ({ data: { displayFlag: 'NO', liveChatToggleFlag: 'Y' } }),
    },
  },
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
