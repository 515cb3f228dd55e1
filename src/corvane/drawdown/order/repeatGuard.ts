import type { CorvaneJourney } from '../../CorvaneJourney'
import type { DrawdownOrder } from './placeOrder'

/** How long the same amount is asked about, in milliseconds. */
const guarded = 3 * 60_000

/** What a phone refused to keep holds until the module is closed. */
const unkept = new Map<string, string | null>()

const keyOf = ({ session }: CorvaneJourney) => `lastDrawdown ${session.userId}`

const recall = async ({ platform }: CorvaneJourney, key: string) =>
  unkept.get(key) ?? (await platform.secureRead(key).catch(() => null))

async function keep({ platform, log }: CorvaneJourney, key: string, last: string | null) {
  unkept.delete(key)
  await platform.secureWrite(key, last).catch((error) => {
    unkept.set(key, last)
    log.error('The last order could not be kept.', String(error))
  })
}

/** Whether the customer drew the same amount of the same product only just now, also before a reload. */
export async function isRepeated(journey: CorvaneJourney, order: DrawdownOrder) {
  const [product, amount, time] = String(await recall(journey, keyOf(journey))).split(' ')
  // A phone's clock may have been put back since.
  const age = Date.now() - Number(time)
  return (
    product === order.prodPackageId &&
    Number(amount) === order.loanAmtTotal &&
    age >= 0 &&
    age < guarded
  )
}

/** Only the last order is remembered. Resolves with what forgets it again, for one that never left the phone. */
export async function remember(journey: CorvaneJourney, order: DrawdownOrder) {
  const key = keyOf(journey)
  const before = await recall(journey, key)
  await keep(journey, key, `${order.prodPackageId} ${order.loanAmtTotal} ${Date.now()}`)
  return () => keep(journey, key, before)
}
