/*
 * Draws one kind of document as a button with its picture, name and state, and passes a tap to the
 * caller.
 */
import { Icon } from '../../../../ui/Icon'
import { keepWords } from '../../../../ui/keepWords'
import { icon } from '../../../../ui/pictures'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import { isClosed, type Uploaded } from '../document'
import type { Kind } from '../kinds'
import css from './KindTile.module.css'

interface KindTileProps {
  kind: Kind
  known: Uploaded
  onOpen(): void
}

export function KindTile({ kind, known, onOpen }: KindTileProps) {
  // aria-disabled leaves the button clickable, so onOpen runs for a closed kind too; the entry
  // holder's open is what turns it away.
  return (
    <button
      type="button"
      class={css.tile}
      aria-disabled={isClosed(known)}
      onClick={onOpen}
      data-key="loyalty.documentUpload.tileDocumentItem"
    >
      <img src={loyaltyPicture(kind.picture)} width={48} height={48} alt="" />
      <span>
        <b>{keepWords(kind.name)}</b>
        {tellState(known)}
      </span>
      <Icon src={icon('angle_right')} dataKey="loyalty.documentUpload.rightArrow" />
    </button>
  )
}

/**
 * A review under way comes first, even when others are approved. With none, 0 approved and 30
 * coins promise 30 coins.
 */
function tellState({ pendingForApproval, approved, coinsToEarn = 0 }: Uploaded) {
  if (pendingForApproval) return 'อยู่ระหว่างการตรวจสอบ'
  return approved === 0 ? `รับ ${coinsToEarn} เหรียญ` : `ได้รับ ${coinsToEarn} เหรียญแล้ว`
}
