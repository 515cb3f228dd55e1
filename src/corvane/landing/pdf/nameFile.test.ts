/*
 * Pins the names given to saved PDFs, with the clock stopped so that the time in each name is
 * known.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { nameFile } from './nameFile'

// Only Date is faked, as nameFile needs nothing else of the clock.
beforeEach(() => void vi.useFakeTimers({ now: 1_700_000_000_000, toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

// A broken escape such as "%.pdf" leaves the whole name undecoded. A dot in first place starts no
// ending, so ".pdf" is kept whole.
test.each([
  ['/docs/terms.pdf?v=1.2', 'terms-1700000000000.pdf'],
  ['/docs/%E0%B8%81.v2.pdf', 'ก.v2-1700000000000.pdf'],
  ['/docs/terms', 'terms-1700000000000.pdf'],
  ['/docs/terms.apk', 'terms-1700000000000.pdf'],
  ['/docs/.pdf', '.pdf-1700000000000.pdf'],
  ['/docs/', '-1700000000000.pdf'],
  ['/docs/..%2F..%5Cterms%.pdf', '..%2F..%5Cterms%-1700000000000.pdf'],
  ['/docs/..%2F..%5Cterms.pdf', '.._.._terms-1700000000000.pdf'],
])('%s is saved as %s', (path, name) => {
  expect(nameFile(`https://bank.example${path}`)).toBe(name)
})
