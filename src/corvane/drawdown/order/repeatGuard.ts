import type { CorvaneJourney } from '../../CorvaneJourney'
import type { DrawdownOrder } from './placeOrder'

/** How long the same amount is asked about, in milliseconds. */
const guarded = 3 * 60_000

/** What a phone refused to keep holds until the module is closed. */
const unkept = new Map<string, string>()

const keyOf = ({ session }: CorvaneJourney) => `lastDrawdown ${session.userId}`

/** Whether the customer drew the same amount of the same product only just now, also before a reload. */
export async function isRepeated(journey: CorvaneJourney, order: DrawdownOrder) {
  const key = keyOf(journey)
  const kept = unkept.get(key) ?? (await journey.platform.secureRead(key).catch(() => null))
  const [product, amount, time] = String(kept).split(' ')
  return (
    product === order.prodPackageId &&
    Number(amount) === order.loanAmtTotal &&
    Date.now() - Number(time) < guarded
  )
}

/** Only the last order is remembered. */
export async function remember(journey: CorvaneJourney, order: DrawdownOrder) {
  const key = keyOf(journey)
  const last = `${order.prodPackageId} ${order.loanAmtTotal} ${Date.now()}`
  unkept.delete(key)
  await journey.platform.secureWrite(key, last).catch((error) => {
    unkept.set(key, last)
    journey.log.error('The last order could not be kept.', String(error))
  })
}
