import type { Platform } from '../../../platform/platform'
import type { CorvaneJourney } from '../../CorvaneJourney'
import type { DrawdownOrder } from './placeOrder'

/** How long an order is remembered, in milliseconds. */
const guarded = 3 * 60_000

/** What each phone was last told to keep. It may refuse to, or never say what it has. */
const told = new WeakMap<Platform, Map<string, string | null>>()

function memoryOf({ platform }: CorvaneJourney) {
  const memory = told.get(platform) ?? new Map<string, string | null>()
  told.set(platform, memory)
  return memory
}

const keyOf = ({ session }: CorvaneJourney) => `lastDrawdown ${session.userId}`

async function recall(journey: CorvaneJourney, key: string) {
  const memory = memoryOf(journey)
  if (memory.has(key)) return memory.get(key) ?? null
  return journey.platform.secureRead(key).catch(() => null)
}

async function keep(journey: CorvaneJourney, key: string, last: string | null) {
  memoryOf(journey).set(key, last)
  await journey.platform.secureWrite(key, last).catch((error) => {
    journey.log.error('The last order could not be kept.', String(error))
  })
}

/**
 * What the customer drew only just now, also before a reload, if it was the same. Otherwise what is still `awaited`:
 * nobody knows what became of it.
 */
export async function findRepeated(journey: CorvaneJourney, order: DrawdownOrder) {
  const kept = String(await recall(journey, keyOf(journey)))
  const drawn = kept.split('\n').map((one) => {
    const [prodPackageId = '', amount, time, mark] = one.split(' ')
    return { prodPackageId, amount: Number(amount), time: Number(time), open: mark !== undefined }
  })
  // A phone's clock may have been put back since.
  const recent = drawn.filter(({ time }) => Date.now() >= time && Date.now() < time + guarded)
  const same = recent.find(({ prodPackageId, amount }) => {
    return prodPackageId === order.prodPackageId && amount === order.loanAmtTotal
  })
  const last = same ?? recent.find(({ open }) => open)
  return last && { prodPackageId: last.prodPackageId, awaited: last.open ? last : undefined }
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
