/*
 * Draws one bank of the list with its logo, name and fee, and whatever link to details and remark
 * it has. An available bank is wrapped in a checkbox bound to the holder's `choice`; one that
 * isn't available shows the same content with nothing to tick. The card keeps no state of its own:
 * presses go to the holder or its choice, whose signals draw it anew.
 */
import type { Journey } from '../journey/Journey'
import { BankLogo, Picture } from '../journey/Picture'
import { CheckBox } from '../ui/CheckBox'
import { Icon } from '../ui/Icon'
import { icon } from '../ui/pictures'
import css from './BankCard.module.css'
import type { BanksHolder } from './BanksHolder'
import type { Bank } from './bank'

/** The page keys of what can be pressed. */
export interface BankCardKeys {
  tick: string
  details: string
}

interface BankCardProps {
  holder: BanksHolder<Journey, { requestId: string; done(): void }>
  /**
   * For ticking, this must be the very object that was offered: `choice` compares by identity, and
   * an equal copy would look unticked.
   */
  bank: Bank
  prefix: string
  keys: BankCardKeys
  /** Shown, but nothing to tick. */
  notAvailable?: boolean
}

export function BankCard({ holder, bank, prefix, keys, notAvailable }: BankCardProps) {
  // With a maximum of 3 and three banks ticked, `refuses` disables the other cards, while the
  // ticked ones stay enabled and can be cleared to make room.
  const { choice } = holder
  const { asAbbrevNameTh: name, urlInfo } = bank
  // Built once for both branches below, so a bank looks alike whether or not it can be ticked.
  const content = (
    <>
      <BankLogo
        path={bank.asLogoPath}
        fallback="packages/qmt_ui/lib/assets/qmt_icons/bank/lg_bank_default.png"
        dataKey={`${prefix}.selectAs.bankItem.logo`}
        fallbackKey={`${prefix}.selectAs.bankItem.logo.default`}
      />
      <span>
        <b data-key={`${prefix}.selectAs.bankItem.title`}>{name}</b>
        <span data-key={`${prefix}.selectAs.bankItem.description`}>{describeFee(bank)}</span>
      </span>
    </>
  )
  return (
    <div class={css.card}>
      {notAvailable ? (
        <div class={css.closed}>{content}</div>
      ) : (
        <CheckBox
          ticked={choice.has(bank)}
          disabled={choice.refuses(bank)}
          onToggle={() => choice.toggle(bank)}
          class={css.bank}
          dataKey={keys.tick}
        >
          {content}
        </CheckBox>
      )}
      {urlInfo && (
        <button
          type="button"
          aria-label={`รายละเอียด ${name}`}
          onClick={() => holder.showDetails(bank)}
          data-key={keys.details}
        >
          รายละเอียด
          <Icon src={icon('angle_right')} size={16} />
        </button>
      )}
      {bank.additionalRemarkText && (
        <p>
          {bank.additionalRemarkIconPath && (
            <Picture
              path={bank.additionalRemarkIconPath}
              size={16}
              dataKey={`${prefix}.selectAs.bankItem.remark.icon`}
            />
          )}
          {bank.additionalRemarkText}
        </p>
      )}
    </div>
  )
}

function describeFee({ minFee, maxFee }: Bank) {
  // Compared with `undefined`, so that a fee of 0 is still shown as a fee; if either end is
  // missing, the text says that no fee is given.
  if (minFee === undefined || maxFee === undefined) return 'ไม่ระบุค่าธรรมเนียม'
  // Fees of 10 and 10 give `10`, fees of 10 and 25 give `10-25`.
  const fee = minFee === maxFee ? minFee : `${minFee}-${maxFee}`
  return `${fee} บาท ต่อบัญชี`
}
