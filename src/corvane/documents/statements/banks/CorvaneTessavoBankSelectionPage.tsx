/*
 * Joins the shared BanksPage to this flow: useStateHolder gives the page a
 * CorvaneTessavoBanksHolder for its input, and the texts, key prefix and element keys kept here go
 * along with it. What happens on a choice is up to the holder.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { BanksPage, type BanksPageProps } from '../../../../statement/BanksPage'
import { type BanksInput, CorvaneTessavoBanksHolder } from './CorvaneTessavoBanksHolder'

const words: BanksPageProps['words'] = {
  header: 'คุณจะขอรายการเดินบัญชี\nธนาคารใด',
  ownBank: ['QZ มีรายการเดินบัญชีWKRของคุณแล้ว'],
  maximum: 'เลือกได้ {maxBank} ธนาคาร',
  hint: 'คิดค่าธรรมเนียมต่อบัญชี',
  terms: ['ฉันได้อ่านและยอมรับ', 'ในการขอรายการเดินบัญชีของธนาคารอื่น'],
  submit: 'ถัดไป',
}

const keys: BanksPageProps['keys'] = {
  scroll: 'loyalty.tessavo.selectAsScrollView',
  // Takes no argument, so the cards share the same two keys.
  card: () => ({
    tick: 'loyalty.selectAs.bankItem.checkbox',
    details: 'loyalty.selectAs.bankItem.btDetail',
  }),
}

/** Lets the customer choose the banks that are asked for their statements. */
export function CorvaneTessavoBankSelectionPage(input: BanksInput) {
  const holder = useStateHolder(CorvaneTessavoBanksHolder, input)
  return <BanksPage holder={holder} words={words} prefix="loyalty" keys={keys} />
}
