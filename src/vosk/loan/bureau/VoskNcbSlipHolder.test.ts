/*
 * Checks when a failed save also leaves the slip: a refusal by the bank does, an unreachable bank
 * doesn't.
 */
import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskNcbSlipHolder } from './VoskNcbSlipHolder'

test.each([
  ['refuses the picture of the slip closes it', { code: 1999 }, 1],
  ['can’t be reached leaves the slip to read', 'offline' as const, 0],
])('a bank that %s', async (_case, answer, closed) => {
  const { journey, press } = testVosk({ inquiryNcbSlipJpg: [answer] })
  const done = vi.fn()
  const holder = new VoskNcbSlipHolder(journey, { done })
  // Started before save, which waits for its popup to be answered.
  void press()
  await holder.save()
  expect(done).toHaveBeenCalledTimes(closed)
})
