/*
 * Shows whose application, and for which product, wasn't submitted. Picture, names and the button
 * that leads on appear together once the answer is there; before that the customer can only go
 * back. Back and a missed answer both call `done(true)`, while the button resets the navigator to
 * the rejection page, so that this page isn't returned to.
 */
import { Button } from '../../../ui/Button'
import { dialogKeys } from '../../parts/dialogKeys'
import { pictureAddress } from '../../parts/pictures'
import { useAnswer } from '../../parts/useAnswer'
import { VoskPage } from '../../parts/VoskPage'
import { inquiryLoanSubmitInformation } from './operations'
import css from './result.module.css'
import { VoskSubmitRejectPage } from './VoskSubmitRejectPage'

const key = (name: string) => `VOSKSubmitUnsuccessfullyPageKey.${name}`

/** Whose application for what couldn't be submitted. Back leads to the loan, which may be chosen anew. */
export function VoskSubmitUnsuccessfullyPage({ done }: { done(leaves?: boolean): void }) {
  const { answer, journey } = useAnswer({
    operation: inquiryLoanSubmitInformation,
    args: ({ applicationId }) => ({ applicationId }),
    popupKeys: dialogKeys(key('singleActionDialog')),
    event: 'VOSK_9_feedback',
    missed: () => done(true),
  })
  // The list may be absent or hold no such entry. `pictureAddress` is then asked with undefined.
  const feature = answer?.features?.find(({ productType }) => productType === 'VOSK_FEATURES')
  // Any of the three may be missing. The filter below drops undefined and empty parts before
  // joining, so no title with "A" and "B" gives "A B", without a space in front.
  const name = [answer?.title, answer?.thaiFirstName, answer?.thaiLastName]
  return (
    <VoskPage
      title="รายละเอียดการสมัคร"
      keys={{ page: 'VOSKSubmitUnsuccessfullyPageKey' }}
      back={{ run: () => done(true) }}
      footer={
        answer && (
          <Button
            label="ถัดไป"
            onClick={() => journey.navigator.reset(VoskSubmitRejectPage, {})}
            dataKey={key('nextButton')}
          />
        )
      }
    >
      {answer && (
        <>
          <img
            class={css.picture}
            src={pictureAddress(feature?.photo)}
            alt=""
            data-key="submit-unsuccessfully/header"
          />
          <dl class={css.known}>
            <dt data-key={key('customerNameTitle')}>ผู้สมัคร</dt>
            <dd data-key={key('customerName')}>{name.filter(Boolean).join(' ')}</dd>
            <dt data-key={key('productNameTitle')}>ประเภทสินเชื่อ</dt>
            <dd data-key={key('productName')}>{answer.productNameTh}</dd>
          </dl>
        </>
      )}
    </VoskPage>
  )
}
