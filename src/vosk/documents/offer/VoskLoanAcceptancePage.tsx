/*
 * Draws the offer that its holder loads, and passes the two footer buttons on to the holder's
 * decline and accept. Until the offer arrives the page has an empty title and no content. The main
 * borrower gets the buttons, while others read the same approval and loan lines without them. The
 * back button leaves through done and sends no answer.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { BankText } from '../../parts/BankText'
import { LoanLines } from '../../parts/loan/LoanLines'
import { offeredLoan } from '../../parts/loan/offeredLoan'
import { picture } from '../../parts/pictures'
import { VoskPage } from '../../parts/VoskPage'
import { VoskLoanAcceptanceHolder } from './VoskLoanAcceptanceHolder'
import css from './VoskLoanAcceptancePage.module.css'

const key = (name: string) => `VOSKLoanAcceptanceKey.${name}`

export function VoskLoanAcceptancePage(input: { done(): void }) {
  const holder = useStateHolder(VoskLoanAcceptanceHolder, input)
  const offer = holder.offer.value
  // This is false while the offer is still loading, so nobody can answer before there is something
  // to answer.
  const main = offer?.borrowerType === 'M'
  // Of the bank's contents just the first is shown, and without one the whole approval block is
  // left out. Its text is filled with values from the offer; the co-borrower's sequence is added
  // for those who aren't the main borrower.
  return (
    <VoskPage
      title={offer ? 'แจ้งผลการอนุมัติสินเชื่อ' : ''}
      keys={{
        page: 'VOSKLoanAcceptanceKey',
        title: 'appBarTitle',
        back: 'appBarBackButton',
        chat: 'appBarActionBtn',
      }}
      back={{ run: () => input.done() }}
      chat="loan_acceptance"
      grey
      footer={
        main && (
          <>
            <Button
              type="secondary"
              label="ยกเลิกคำขอ"
              onClick={() => holder.decline()}
              dataKey={key('cancelBtn')}
            />
            <Button label="ยืนยัน" onClick={() => holder.accept()} dataKey={key('submitBtn')} />
          </>
        )
      }
    >
      {offer && (
        <>
          {offer.loanAcceptContent?.[0] && (
            <div class={css.approval}>
              <img
                src={picture('ic_green_check_filled')}
                width={45}
                height={45}
                alt=""
                data-key={key('approveCheckIcon')}
              />
              <BankText
                html={offer.loanAcceptContent[0].contentDetail}
                values={{
                  approvedDatetime: offer.loanApprovalDateTime ?? '',
                  leadsAppId: offer.leadsAppId ?? '',
                  ...(!main && { sequenceCoborrower: offer.sequenceCoborrower ?? '' }),
                }}
                dataKey={key('approveHtml')}
              />
            </div>
          )}
          <LoanLines lines={offeredLoan(offer.loanAcceptInfo)} />
        </>
      )}
    </VoskPage>
  )
}
