import { useStateHolder } from '../../../../journey/PageHolder'
import { IdentityPage } from '../../../../statement/identity/IdentityPage'
import { CorvaneTessavoIdentityHolder, type IdentityInput } from './CorvaneTessavoIdentityHolder'

const words = {
  header: 'ยืนยันตัวตน\nก่อนขอรายการเดินบัญชี',
  hint: 'กรุณาเลือกช่องทางยืนยันตัวตน',
  find: 'ค้นหาสาขาใกล้ฉัน',
  downtime: 'เลือกช่องทางได้หลัง {{time}} น.',
}

/** Lets a customer whom the bank's own identity provider doesn't know prove who they are. */
export function CorvaneTessavoLandingPublicIdpPage(input: IdentityInput) {
  return (
    <IdentityPage
      holder={useStateHolder(CorvaneTessavoIdentityHolder, input)}
      words={words}
      prefix="loyalty"
      panelKey="loyalty.tessavo.bottomSheetBlur"
    />
  )
}
