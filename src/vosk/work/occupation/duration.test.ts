import { expect, test } from 'vitest'
import { countDuration, durationText, settleDuration } from './duration'

test.each([
  ['the wheels as they open', [0, 0], [1, 2], '1 เดือน', ['0', '1']],
  ['years without a month', [4, 0], [4, 1], '3 ปี', ['3', '0']],
  ['months alone', [0, 6], [1, 6], '5 เดือน', ['0', '5']],
  ['both', [11, 12], [11, 12], '10 ปี 11 เดือน', ['10', '11']],
  ['more than is counted', [12, 6], [12, 0], '>10 ปี', ['11', '0']],
])('%s settle on what can be', (_turned, places, settled, text, [years, months]) => {
  const duration = settleDuration(places)
  expect(duration).toEqual(settled)
  expect(durationText(duration)).toBe(text)
  expect(countDuration(duration)).toEqual({ years, months })
})
