/*
 * Lets the customer pick a smaller loan amount on a slider, shown under the previous amount and
 * the maximum. The holder loads the data and builds the form, and the page draws its content and
 * the next button once `data` is filled. The slider works on the form's `amount` field, so `next`
 * can read the chosen value from there and push the detail page with it. Going back calls `done`
 * directly and saves nothing.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { SliderField } from '../../../ui/form/SliderField'
import { amountText } from '../../parts/amountText'
import { Heading } from '../../parts/Heading'
import { limitsOf } from '../../parts/loan/details'
import { Row } from '../../parts/Row'
import { VoskPage } from '../../parts/VoskPage'
import { VoskPreautoAdviceDecreaseAmountHolder } from './VoskPreautoAdviceDecreaseAmountHolder'

const key = (name: string) => `VOSKPreautoDecreaseAmount.${name}`

/**
 * The slider takes its limits from `limitsOf(data.offers)`, the same call that the holder uses to
 * keep the starting amount in range. Change both together, or the form may hold an amount that the
 * slider can't show.
 */
export function VoskPreautoAdviceDecreaseAmountPage(input: { done(): void }) {
  const holder = useStateHolder(VoskPreautoAdviceDecreaseAmountHolder, input)
  // Reading the signal while rendering subscribes the page to it, so it redraws when the holder's
  // `start` sets the data.
  const data = holder.data.value
  return (
    <VoskPage
      title="ปรับลดวงเงินสินเชื่อ"
      keys={{ page: 'VOSKPreautoDecreaseAmount', title: 'title', chat: 'liveChat' }}
      back={{ run: () => input.done() }}
      chat="preauto_advice_decrease_amount"
      grey
      footer={
        data && <Button label="ถัดไป" onClick={() => holder.next()} dataKey={key('nextButton')} />
      }
    >
      {data && (
        <>
          <Heading text={holder.label('LOAN_AMOUNT_SECTION')} dataKey={key('loanLimitTitle')} />
          <Row
            label={holder.label('PREVIOUS_AMOUNT')}
            value={amountText(data.previousLoanAmount ?? '0')}
            keys={{
              label: key('requestedLoanAmountLeftText'),
              value: key('requestedLoanAmountRightText'),
            }}
          />
          <Row
            label={holder.label('MAXIMUM_AMOUNT')}
            value={amountText(data.offers?.maximumCreditLimit)}
            keys={{ label: key('maxLoanLimitLeftText'), value: key('maxLoanLimitRightText') }}
          />
          <Heading text={holder.label('AMOUNT_SECTION')} dataKey={key('requestLoanLimitTitle')} />
          <Fields>
            <SliderField
              field={data.form.fields.amount}
              {...limitsOf(data.offers)}
              label="วงเงินที่ต้องการ"
              dataKey={key('sliderKey')}
              lessKey={key('decreaseButtonKey')}
              moreKey={key('increaseButtonKey')}
              minKey={key('minimumCreditLimitTextKey')}
              maxKey={key('maximumCreditLimitTextKey')}
            />
          </Fields>
        </>
      )}
    </VoskPage>
  )
}
