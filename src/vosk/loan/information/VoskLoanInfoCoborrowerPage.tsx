/*
 * Shows a co-borrower the chosen loan with the agreement fields below it, and offers to submit
 * once the agreement is complete. The holder loads and sends; the fields write into the agreement
 * that the holder keeps, and the button reads the same object. Before the loan is there, neither
 * content nor button is shown.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { chosenLoan } from '../../parts/loan/calculatedLoan'
import { LoanLines } from '../../parts/loan/LoanLines'
import { VoskPage } from '../../parts/VoskPage'
import { AgreementFields } from './AgreementFields'
import { VoskLoanInfoCoborrowerHolder } from './VoskLoanInfoCoborrowerHolder'

const key = (name: string) => `VoskLoanInformationCoBorrower.${name}`

export function VoskLoanInfoCoborrowerPage(input: { done(): void }) {
  const holder = useStateHolder(VoskLoanInfoCoborrowerHolder, input)
  // The button's state comes from agreement.complete, which reads signals during rendering, so a
  // tick or an answer is enough to enable or disable it.
  const loan = holder.loan.value
  return (
    <VoskPage
      title="ข้อมูลสินเชื่อ"
      keys={{ page: 'VoskLoanInformationCoBorrower', frame: 'navigationBar' }}
      back={{ run: () => input.done() }}
      step={3}
      chat="loan_information_coborrower"
      grey
      footer={
        loan && (
          <Button
            label="ส่งคำขอสินเชื่อ"
            disabled={!loan.agreement.complete}
            onClick={() => holder.submit()}
            dataKey={key('submitButton')}
          />
        )
      }
    >
      {loan && (
        <>
          <LoanLines lines={chosenLoan(loan, true)} />
          <AgreementFields
            agreement={loan.agreement}
            labels={loan.information.labelList}
            journey={holder.journey}
          />
        </>
      )}
    </VoskPage>
  )
}
