import type { CorvaneJourney } from '../../CorvaneJourney'
import type { DrawdownOrder } from './placeOrder'

/** How long the same amount is asked about, in milliseconds. */
const guarded = 3 * 60_000

const keyOf = ({ session }: CorvaneJourney) => `lastDrawdown ${session.userId}`

/** Whether the customer drew the same amount of the same product only just now, also before a reload. */
export async function isRepeated(journey: CorvaneJourney, order: DrawdownOrder) {
  const kept = await journey.platform.secureRead(keyOf(journey)).catch(() => null)
  const [product, amount, time] = String(kept).split(' ')
  return (
    product === order.prodPackageId &&
    Number(amount) === order.drawdownAmt &&
    Date.now() - Number(time) < guarded
  )
}

/** Only the last order is remembered. */
export async function remember(journey: CorvaneJourney, order: DrawdownOrder) {
  const last = `${order.prodPackageId} ${order.drawdownAmt} ${Date.now()}`
  await journey.platform.secureWrite(keyOf(journey), last).catch((error) => {
    journey.log.error('The last order could not be kept.', String(error))
  })
}
