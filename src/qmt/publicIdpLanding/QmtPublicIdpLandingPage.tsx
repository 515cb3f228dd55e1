/*
 * Gives the shared IdentityPage the public landing's state holder and this journey's wording and
 * keys; the page itself holds no logic.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { IdentityPage } from '../../statement/identity/IdentityPage'
import type { QmtPublicIdpEntry } from '../request'
import { QmtPublicIdpLandingStateHolder } from './QmtPublicIdpLandingStateHolder'

/**
 * Keep {{time}} in the downtime text as it is: it marks where the time is filled in, as in
 * QmtNdidSheet.
 */
const words = {
  header: 'พิสูจน์และยืนยันตัวตนทางดิจิทัลก่อนขอรายการเดินบัญชี',
  hint: 'กรุณาเลือกช่องทางพิสูจน์และยืนยันตัวตนทางดิจิทัล',
  find: 'ค้นหาสาขาใกล้คุณ',
  downtime: 'เลือกช่องทางนี้ได้หลัง {{time}} น.',
}

/** Lets a customer whom the bank's own identity provider doesn't know prove who they are. */
export function QmtPublicIdpLandingPage(entry: QmtPublicIdpEntry) {
  return (
    <IdentityPage
      holder={useStateHolder(QmtPublicIdpLandingStateHolder, entry)}
      words={words}
      prefix="qmt"
      panelKey="qmt.publicidpNdidBottomSheet"
    />
  )
}
