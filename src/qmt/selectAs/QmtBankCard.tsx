/*
 * Draws one bank with its logo, name and fee, and lets the customer tick it. The card keeps no
 * state: `choice` on the holder decides whether the bank is ticked or refused, and a toggle goes
 * back there. Details and remark appear just when the bank's data has them.
 */
import { CheckBox } from '../../ui/CheckBox'
import { Icon } from '../../ui/Icon'
import { QmtBankLogo } from '../parts/QmtBankLogo'
import { QmtPicture } from '../parts/QmtPicture'
import { icon } from '../pictures'
import { texts } from '../texts'
import css from './QmtBankCard.module.css'
import type { QmtSelectAsStateHolder } from './QmtSelectAsStateHolder'
import type { Bank } from './selectAsSettings'

interface QmtBankCardProps {
  holder: QmtSelectAsStateHolder
  bank: Bank
  dataKey: string
  /** Shown, but nothing to tick. */
  notAvailable?: boolean
}

export function QmtBankCard({ holder, bank, dataKey, notAvailable }: QmtBankCardProps) {
  const { choice, settings } = holder
  const { asAbbrevNameTh: name, urlInfo } = bank
  // Built once because both forms of the card, with and without a tick box, show the same content.
  const content = (
    <>
      <QmtBankLogo
        path={bank.asLogoPath}
        fallback="packages/qmt_ui/lib/assets/qmt_icons/bank/lg_bank_default.png"
        dataKey={settings.key('selectAs.bankItem.logo')}
        fallbackKey={settings.key('selectAs.bankItem.logo.default')}
      />
      <span>
        <b>{name}</b>
        {describeFee(bank)}
      </span>
    </>
  )
  // An unavailable bank loses its tick box but keeps its details button and remark. The button's
  // label includes the bank's name, since its visible text is the same on all cards.
  return (
    <div class={css.card}>
      {notAvailable ? (
        <div class={css.bank}>{content}</div>
      ) : (
        <CheckBox
          ticked={choice.has(bank)}
          disabled={choice.refuses(bank)}
          onToggle={() => choice.toggle(bank)}
          class={css.bank}
          dataKey={settings.bankKey(dataKey, 'checkbox')}
        >
          {content}
        </CheckBox>
      )}
      {urlInfo && (
        <button
          type="button"
          aria-label={`${texts.selectAsCardBackMoreDetail} ${name}`}
          onClick={() => holder.showDetails(bank, urlInfo)}
          data-key={settings.bankKey(dataKey, 'moreDetail')}
        >
          {texts.selectAsCardBackMoreDetail}
          <Icon src={icon('angle_right')} size={16} />
        </button>
      )}
      {bank.additionalRemarkText && (
        <p>
          {bank.additionalRemarkIconPath && (
            <QmtPicture
              path={bank.additionalRemarkIconPath}
              size={16}
              dataKey={settings.key('selectAs.bankItem.remark.icon')}
            />
          )}
          {bank.additionalRemarkText}
        </p>
      )}
    </div>
  )
}

function describeFee({ minFee, maxFee }: Bank) {
  // Compares with undefined so that a fee of 0 still counts as known. If either end is missing,
  // the default text replaces the whole line.
  if (minFee === undefined || maxFee === undefined) return texts.selectAsBankDefaultDescription
  // Equal ends collapse into one figure: 50 and 50 give '50', while 50 and 100 give '50-100'.
  const fee = minFee === maxFee ? minFee : `${minFee}-${maxFee}`
  return `${fee} ${texts.selectAsBankDescription}`
}
