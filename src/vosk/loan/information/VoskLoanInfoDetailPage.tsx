/*
 * Fetches the details of a submitted loan and shows them as lines, without anything to fill in.
 * Title, lines and chat button all come from the one answer, so until it arrives the title is
 * empty and the rest is absent.
 */
import { ChatButton } from '../../parts/ChatButton'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { LoanLines } from '../../parts/loan/LoanLines'
import { submittedLoan } from '../../parts/loan/submittedLoan'
import { useAnswer } from '../../parts/useAnswer'
import { VoskPage } from '../../parts/VoskPage'
import { inquiryLoanInformationDetail } from './operations'

/** The loan of an application that is on its way. */
export function VoskLoanInfoDetailPage({ done }: { done(): void }) {
  const { answer } = useAnswer({
    operation: inquiryLoanInformationDetail,
    args: ({ productType, leadsAppId }) => ({ productType, leadsAppId }),
    popupKeys: dialogTextKeys('loanInfoDetail.errorDialog'),
    // Without an answer there is nothing to show, so the page ends just as it does by the back
    // arrow.
    missed: () => done(),
  })
  // Undefined until the answer is there, hence the optional look-up of the title.
  const details = answer?.details
  return (
    <VoskPage
      title={details?.find(({ key }) => key === 'LOAN_INFO_SECTION')?.label ?? ''}
      keys={{ page: 'loanInfoDetail', title: 'title' }}
      back={{ run: () => done() }}
      actions={
        answer?.liveChatToggleFlag === 'Y' && (
          <ChatButton screen="loan_information_detail" dataKey="loanInfoDetail.liveChatButton" />
        )
      }
      grey
    >
      {answer && <LoanLines lines={submittedLoan(details)} />}
    </VoskPage>
  )
}
