import { thaiDate } from '../../../text/thaiDate'
import { amountText } from '../../parts/amountText'
import { ChatButton } from '../../parts/ChatButton'
import { DetailSection } from '../../parts/loan/DetailSection'
import type { Detail } from '../../parts/loan/details'
import { HouseInstallments } from '../../parts/loan/HouseInstallments'
import { namesOf } from '../../parts/loan/LoanSections'
import { readLines } from '../../parts/readRecords'
import { useAnswer } from '../../parts/useAnswer'
import { VoskPage } from '../../parts/VoskPage'
import { inquiryLoanInformationDetail } from './operations'

const amounts =
  /^(AMOUNT|HOUSE_LOAN|MULTI_LOAN|(FIRE|LIFE)_INSURANCE|SURPLUS(_LIMIT)?|ESTIMATED_PRICE|APPRAISAL_PRICE|DOWN_PAYMENT|FIRE_NATURE_TOPUP)$/
const counted = /^(DURATION|FIRE_SUM_INSURED|(FIRE|LIFE)_TERMS_.+|LIFE_MAXIMUM_COVERAGE)$/

function write({ key = '', value, remark }: Detail) {
  if (amounts.test(key)) return amountText(value)
  if (counted.test(key)) return [value, remark].filter(Boolean).join(' ')
  switch (key) {
    case 'SIGNING_DATE':
    case 'OWNERSHIP_SPOUSE_BIRTHDATE':
      return thaiDate(value ?? '', 'dd MMM yyyy') ?? value
    case 'LOCATION':
      return readLines(value)
    case 'OWNERSHIP':
      return namesOf(value)
    default:
      return value
  }
}

/** The loan of an application that is on its way. */
export function VoskLoanInfoDetailPage({ done }: { done(): void }) {
  const { answer } = useAnswer({
    operation: inquiryLoanInformationDetail,
    args: ({ productType, leadsAppId }) => ({ productType, leadsAppId }),
    popupKey: 'loanInfoDetail.errorDialog',
    missed: () => done(),
  })
  const details = answer?.details
  const section = (name: string, key: string, looks: { strong?: RegExp; soft?: RegExp } = {}) => (
    <DetailSection
      details={details}
      section={name}
      // Headings are no rows.
      shown={/^(?!.*_SECTION$)/}
      {...looks}
      write={write}
      keys="loanInfoDetail"
      headingKey={`${key}SectionHeader`}
    />
  )
  return (
    <VoskPage
      title={details?.find(({ key }) => key === 'LOAN_INFO_SECTION')?.label ?? ''}
      titleKey="loanInfoDetail.title"
      back={{ key: 'loanInfoDetail.backButton', run: () => done() }}
      actions={
        answer?.liveChatToggleFlag === 'Y' && (
          <ChatButton screen="loan_information_detail" dataKey="loanInfoDetail.liveChatButton" />
        )
      }
      grey
    >
      {section('LOAN_INFO', 'loanInfo', {
        strong: /^(APPROVE_AMOUNT|DURATION)$/,
        soft: /^(HOUSE_LOAN|MULTI_LOAN|(FIRE|LIFE)_INSURANCE|SURPLUS(_LIMIT)?)$/,
      })}
      {section('BORROWER_INFO', 'borrower')}
      {section('COLLATERAL_INFO', 'collateral')}
      <HouseInstallments details={details} />
      {section('INSURANCE', 'insurance', { strong: /^(FIRE|LIFE)_INSURANCE$/, soft: /./ })}
    </VoskPage>
  )
}
