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
 * the customer reads why and goes back to where the page came from. `repaymentSource` is set for a payment
 * that no page of lending began.
 */
export async function payBill(
  journey: CorvaneJourney,
  prodPackageId: string,
  repaymentSource: '' | 'Notification' = '',
) {
  const { api, overlay, navigator, host, log, tilesVersion } = journey
  const reply = await overlay.during(
    api.call(getLoanRepaymentData, { prodPackageId, tilesVersion }),
  )
  if (!reply.ok) {
    await journey.explain(reply, 'loan_limit.button.error_dialog_button_title')
    if (!repaymentSource) navigator.close()
    return
  }
  const { paymentFullAmount, paymentPaidOff, ...data } = reply.data
  host
    .call('corvaneBillPayment', {
      prodPackageId,
      billerId: data.billerId,
      ref1: data.ref1,
      ref2: data.ref2 ?? null,
      paymentFullAmount: paymentFullAmount?.toString() ?? null,
      paymentPaidOff: paymentPaidOff?.toString() ?? null,
      acceptLanguage: 'th',
      repaymentSource,
      glPartnerId: data.glPartnerId ?? null,
      repaymentDate: data.repaymentDate ?? null,
      systemDate: data.systemDate ?? null,
    })
    .catch((error) => log.error('Exception in invoking Method channel', String(error)))
}
