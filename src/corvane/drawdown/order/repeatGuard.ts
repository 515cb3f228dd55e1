import type { CorvaneJourney } from '../../CorvaneJourney'
import type { DrawdownOrder } from './placeOrder'

/** How long an order is remembered, in milliseconds. */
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

/**
 * What the customer drew only just now, also before a reload, if it was the same, or if it's still `awaited`: nobody
 * knows what became of it.
 */
export async function findRepeated(journey: CorvaneJourney, order: DrawdownOrder) {
  const kept = String(await recall(journey, keyOf(journey)))
  for (const one of kept.split('\n')) {
    const [prodPackageId = '', amount, time, mark] = one.split(' ')
    const drawn = { amount: Number(amount), time: Number(time) }
    const same = prodPackageId === order.prodPackageId && drawn.amount === order.loanAmtTotal
    // A phone's clock may have been put back since.
    const age = Date.now() - drawn.time
    if ((same || mark) && age >= 0 && age < guarded) {
      return { prodPackageId, awaited: mark ? drawn : undefined }
    }
  }
}

/**
 * Only the last order is remembered, and above it the last one that is still open. Resolves with what to do once it's
 * known what became of it: `settle` it, or `forget` one that never left the phone.
 */
export async function remember(journey: CorvaneJourney, order: DrawdownOrder) {
  const key = keyOf(journey)
  const before = await recall(journey, key)
  const last = `${order.prodPackageId} ${order.loanAmtTotal} ${Date.now()}`
  await keep(journey, key, `${last} open`)
  const open = before?.split('\n').filter((one) => one.endsWith(' open')) ?? []
  return {
    settle: () => keep(journey, key, [...open, last].join('\n')),
    forget: () => keep(journey, key, before),
  }
}
