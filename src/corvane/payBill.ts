import { maybe, number, query, record, text } from '../api/operation'
import type { CorvaneJourney } from './CorvaneJourney'

export const getLoanRepaymentData = query(
  'getLoanRepaymentData',
  { prodPackageId: text, tilesVersion: text },
  record({
    prodPackageId: text,
    billerId: text,
    paymentFullAmount: maybe(number),
    paymentPaidOff: maybe(number),
    ref1: text,
    ref2: maybe(text),
    repaymentDate: maybe(text),
    systemDate: maybe(text),
    glPartnerId: maybe(text),
  }),
)

/**
 * Fetches what a payment needs and hands it to the host, which takes the customer through it. When that fails,
 * the customer reads why; after a lost answer they can try again, and after a refusal they go back to where the page
 * came from. `repaymentSource` is set for a payment that no page of lending began. Resolves with whether the page that
 * asked is still there; what is owed is told anew once the customer is back.
 */
export async function payBill(
  journey: CorvaneJourney,
  prodPackageId: string,
  repaymentSource: '' | 'Notification' = '',
) {
  const { api, overlay, navigator, tilesVersion } = journey
  const reply = await overlay.patiently(
    api.call(getLoanRepaymentData, { prodPackageId, tilesVersion }),
  )
  if (journey.ended) return false
  if (!reply) return true
  if (!reply.ok) {
    await journey.explain(reply, 'loan_limit.button.error_dialog_button_title')
    if (reply.failed || repaymentSource) return true
    navigator.close()
    return false
  }
  const { paymentFullAmount, paymentPaidOff, ...bill } = reply.data
  const payment = {
    prodPackageId,
    billerId: bill.billerId,
    ref1: bill.ref1,
    ref2: bill.ref2,
    paymentFullAmount: paymentFullAmount?.toString(),
    paymentPaidOff: paymentPaidOff?.toString(),
    acceptLanguage: 'th',
    repaymentSource,
    glPartnerId: bill.glPartnerId,
    repaymentDate: bill.repaymentDate,
    systemDate: bill.systemDate,
  }
  journey.openPayment('corvaneBillPayment', payment)
  return true
}
