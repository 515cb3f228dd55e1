import { formatAccount } from '../../../text/formatAccount'
import type { CorvaneSession } from '../../CorvaneJourney'
import type { DrawdownDetails } from '../details/getDrawdownData'
import { findAccountName } from './findAccountName'
import css from './PayeeAccount.module.css'

interface PayeeAccountProps {
  drawdown: DrawdownDetails
  session: CorvaneSession
  /** Stands in front of the page keys. */
  page: 'draw_down_confirmation' | 'draw_down_details'
}

/** Where the money went: into an account, or to a biller. */
export function PayeeAccount({ drawdown, session, page }: PayeeAccountProps) {
  const { payeeAcctName, payeeAcctNo = '', billerName, billerId = '', trxnFlag } = drawdown
  const { ref1, ref2, ref3 } = drawdown
  return (
    <section class={css.payee}>
      <h2 data-key={`${page}.payeeAccount`}>บัญชีรับเงิน</h2>
      {trxnFlag === 'B' ? (
        <>
          <b data-key={`${page}.text.billerName`}>{billerName}</b>
          <p data-key={`${page}.text.billerId`}>Biller ID : {billerId}</p>
          {[ref1, ref2, ref3].map((reference, place) => {
            const number = place + 1
            return (
              reference && (
                <p data-key={`${page}.text.ref_${number}`}>
                  Ref.{number} : {reference}
                </p>
              )
            )
          })}
        </>
      ) : (
        <>
          <b data-key={`${page}.text.nickName`}>
            {payeeAcctName || findAccountName(session.casaAccounts, payeeAcctNo)}
          </b>
          <p data-key={`${page}.text.accountNumber`}>
            {formatAccount(payeeAcctNo, session.accountMasking)}
          </p>
        </>
      )}
    </section>
  )
}
