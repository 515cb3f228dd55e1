/*
 * Joins the shared bank selection page to the QMT state holder, adding wording and keys.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { BanksPage, type BanksPageProps } from '../../statement/BanksPage'
import type { QmtRequest } from '../request'
import { QmtSelectAsStateHolder } from './QmtSelectAsStateHolder'

/**
 * `{maxBank}` is a slot that is handed on unfilled and must stay in the text.
 */
const words: BanksPageProps['words'] = {
  header: 'กรุณาเลือกธนาคารที่ต้องการขอรายการเดินบัญชี',
  ownBank: ['แอป WKR PELLIQA', 'มีรายการเดินบัญชีของ WKR ของคุณแล้ว'],
  maximum: 'เลือกได้สูงสุด {maxBank} ธนาคาร',
  hint: 'กรุณาเลือกธนาคารที่คุณมีโมบายแอปพลิเคชันเพื่อขอรายการเดินบัญชี (คิดค่าธรรมเนียมต่อบัญชี)',
  terms: ['ข้าพเจ้าได้อ่านและตกลงยอมรับ', 'การขอใช้บริการขอรายการเดินบัญชีของธนาคารอื่น'],
  submit: 'ตกลง',
}

const keys: BanksPageProps['keys'] = {
  scroll: 'qmt.tessavo.select.product.scrollbar',
  // Builds the keys from a card's list and place: list 'banks' and place 2 give 'banks_2_checkbox'
  // and 'banks_2_moreDetail'.
  card: (list, place) => ({
    tick: `${list}_${place}_checkbox`,
    details: `${list}_${place}_moreDetail`,
  }),
}

/** Lets the customer choose the banks that are asked for their statements. */
export function QmtSelectAsPage(input: QmtRequest & { done(): void }) {
  const holder = useStateHolder(QmtSelectAsStateHolder, input)
  return <BanksPage holder={holder} words={words} prefix="qmt" keys={keys} />
}
