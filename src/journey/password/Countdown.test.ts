import { expect, test, vi } from 'vitest'
import { Countdown } from './Countdown'

test('the wait is over when a phone wakes up that slept for longer', async () => {
  vi.useFakeTimers()
  const countdown = new Countdown()
  countdown.start(15)
  await vi.advanceTimersByTimeAsync(2000)
  expect(countdown.left.value).toBe(13)
  // While the phone sleeps, the clock goes on and nothing runs.
  vi.setSystemTime(Date.now() + 60_000)
  await vi.advanceTimersByTimeAsync(1000)
  expect(countdown.left.value).toBe(0)
  vi.useRealTimers()
})
