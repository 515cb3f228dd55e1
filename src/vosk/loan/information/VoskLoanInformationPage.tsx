/*
 * Draws the step in which the customer sets the amount and the duration of a loan, sees the
 * figures and agrees to the terms. The holder keeps all state, and the page only reads its signals
 * and calls it back. First the loan arrives and opens the two fields, then a chosen duration calls
 * for a calculation, and its result uncovers the lines, the agreement and, where the bank flags
 * it, the way to a higher limit. Submitting needs the holder to be ready.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { entryOf } from '../../../text/entryOf'
import { formatAmount } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { SliderField } from '../../../ui/form/SliderField'
import { WheelField } from '../../../ui/form/WheelField'
import { Heading } from '../../parts/Heading'
import { chosenLoan } from '../../parts/loan/calculatedLoan'
import { limitsOf } from '../../parts/loan/details'
import { LoanLines } from '../../parts/loan/LoanLines'
import { Rows } from '../../parts/Rows'
import { numberOf } from '../../parts/readAmount'
import { VoskPage } from '../../parts/VoskPage'
import { AgreementFields } from './AgreementFields'
import { durationsOf } from './loanForm'
import { type Loan, VoskLoanInformationHolder } from './VoskLoanInformationHolder'

/**
 * Keeps the data keys of the whole page under one prefix: key('submitButton') gives
 * "LoanInfoPageKey.submitButton".
 */
const key = (name: string) => `LoanInfoPageKey.${name}`

export function VoskLoanInformationPage(input: { done(): void }) {
  const holder = useStateHolder(VoskLoanInformationHolder, input)
  // Without a loan neither the fields nor the submit button are drawn, so the handlers below can
  // pass it on without a check.
  const loan = holder.loan.value
  const calculation = holder.calculation.value
  // Serves twice, as the heading and as the wheel's own label. The wheel gets an empty string when
  // the label is absent, while the heading takes undefined.
  const duration = holder.label('LOAN_DURATION', 'LOAN_DURATION_SECTION')
  return (
    <VoskPage
      title="สินเชื่อ"
      keys={{ page: 'LoanInfoPageKey', frame: 'navigationBar' }}
      back={{ run: () => input.done() }}
      step={3}
      chat="loan_information"
      grey
      footer={
        loan && (
          <Button
            label="ส่งคำขอสินเชื่อ"
            disabled={!holder.ready.value}
            onClick={() => holder.submit(loan)}
            dataKey={key('submitButton')}
          />
        )
      }
    >
      {loan && (
        <>
          <Heading
            text={holder.label('AMOUNT', 'AMOUNT_SECTION')?.label}
            dataKey={key('amountSectionTitle')}
          />
          <Fields>
            <SliderField
              field={loan.amount}
              {...limitsOf(loan.information.offers)}
              label="วงเงินสินเชื่อ"
              boxKey={key('slideBar')}
              dataKey={key('slideBarSlider')}
              lessKey={key('slideBarDecreaseButton')}
              moreKey={key('slideBarIncreaseButton')}
              minKey={key('slideBarMinText')}
              maxKey={key('slideBarMaxText')}
            />
          </Fields>
          <Heading text={duration?.label} dataKey={key('durationSectionTitle')} />
          <Fields>
            <WheelField
              field={loan.years}
              choices={durationsOf(loan.information.offers)}
              dash
              onChoose={() => holder.calculate()}
              label={duration?.label ?? ''}
              silent
              hint={duration?.labelPlaceholder}
              boxKey={key('titleWithDurationPicker')}
              dataKey={key('durationInputTextField')}
              pickerKey={key('durationPickerTitle')}
              buttonKey={key('durationButton')}
            />
          </Fields>
          {calculation && (
            <>
              {loan.information.needMoreLineFlag === '1' && (
                <MoreLine holder={holder} loan={loan} />
              )}
              <LoanLines lines={chosenLoan(calculation)} />
              <AgreementFields
                agreement={loan.agreement}
                labels={loan.information.labelList}
                journey={holder.journey}
              />
            </>
          )}
        </>
      )}
    </VoskPage>
  )
}

/**
 * Maps the code in the form's needMoreLine to the key of the detail that words it. "N" has no
 * entry, so MoreLine then shows the general invitation, INCREASE_CREDIT_LINE.
 */
const ways: Record<string, string> = { C: 'ADD_COBORROWER', I: 'INCREASE_INCOME' }

/** Leads to a higher limit, and tells by which way the customer has asked for it. */
function MoreLine({ holder, loan }: { holder: VoskLoanInformationHolder; loan: Loan }) {
  // The page draws this part only beside a calculation, but the signal's type still allows none,
  // hence the empty object.
  const { details } = holder.calculation.value ?? {}
  const way = entryOf(ways, loan.form.values.needMoreLine)
  // Both section and key must match, so a detail of another section with the same key isn't taken.
  const find = (key: string) =>
    details?.find((detail) => detail.section === 'CREDIT_LINE' && detail.key === key)
  // A detail that the bank leaves out gives undefined texts instead of an error, and the joined
  // line below drops its empty parts.
  const { label, labelPlaceholder, remark } = find(way ?? 'INCREASE_CREDIT_LINE') ?? {}
  // Shown only while no way is chosen. After that the row tells the placeholder of the chosen way
  // instead.
  const most = numberOf(loan.information.offers?.ltvLoanAmount)
  return (
    <section>
      <Heading
        text={find('CREDIT_LINE_SECTION')?.label}
        dataKey={key('increaseCreditLineSectionTitle')}
      />
      <Rows
        rows={[
          {
            text: label,
            ...(way
              ? { told: labelPlaceholder }
              : { more: [labelPlaceholder, formatAmount(most), remark].filter(Boolean).join(' ') }),
            key: key('increaseCreditLineSection'),
            textKey: key('increaseCreditLineTitle'),
            toldKey: key('increaseCreditLineValue'),
            moreKey: key('increaseCreditLineDetail'),
            // Stays open to a tap after a way is chosen, so the customer can change it.
            open: () => holder.raise(loan),
          },
        ]}
      />
    </section>
  )
}
