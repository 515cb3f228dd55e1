import { entryOf } from '../../../text/entryOf'

interface Slide {
  title: string
  description: string
  picture: string
}

const limit: Slide = {
  title: 'เพิ่มวงเงินได้',
  description: 'มีโอกาสรับวงเงินที่สูงขึ้น เพียงยื่นรายการเดินบัญชีออนไลน์ (tessavo)',
  picture: 'onboard_mascot1.svg',
}
const account: Slide = {
  title: 'เข้าถึงบัญชี QZ\nผ่านแอป WKR Pelliqa',
  description: 'บัญชี QZ ของคุณถูกเพิ่มลงในหน้ารวมบัญชีบนแอป WKR Pelliqa แล้ว',
  picture: 'onboard_mascot3.svg',
}
const payLater: Slide = {
  title: 'ใช้บริการ WKR Pay Later ได้',
  description: 'บริการซื้อก่อน จ่ายทีหลัง\nผ่อนสินค้าและบริการผ่านเมนู สแกนจ่าย หรือจ่ายบิล บนแอป WKR PELLIQA',
  picture: 'wkr_pay_later.svg',
}

const ofProduct: Record<string, Slide[]> = {
  '0014_NN_NN_01': [account],
  '0014_TJ_RV_01': [limit, account],
}

/** What a new borrower learns about their product. */
export function slidesOf(prodPackageId: string) {
  return entryOf(ofProduct, prodPackageId) ?? [account, payLater]
}
