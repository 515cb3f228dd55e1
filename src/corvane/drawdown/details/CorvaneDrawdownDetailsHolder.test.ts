/*
 * Checks what happens when a draw-down's details can't be had: a popup tells it, and closing that
 * popup leaves the page. It runs twice, once as if opened from a link and once from another page.
 */
import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../testCorvane'
import { CorvaneDrawdownDetailsHolder } from './CorvaneDrawdownDetailsHolder'

test.each([
  ['in the bank’s words', { code: 7, head: 'ไม่พบรายการ' }, 'ไม่พบรายการ', true],
  ['in our own', {}, 'กรุณาลองอีกครั้ง', false],
])('a draw-down that can’t be shown is told %s, and the page is left', async (...given) => {
  const [_name, answer, title, fromLink] = given
  const { journey, documents, page, press } = testCorvane({ getDrawdownData: [answer] })
  const done = vi.fn()
  // Gives the navigator pages to go back to; without them the way out is the landing.
  if (!fromLink) for (const _page of [1, 2]) void journey.navigator.push(() => null, {})
  const input = { prodPackageId: 'P1', drawdownId: 'D1', done }
  // Not awaited yet, because `start` ends only after the popup is pressed.
  const started = new CorvaneDrawdownDetailsHolder(journey, input).start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe(title)
  await press()
  await started
  expect(documents()[0]).toContain(
    '(Drawdown: { drawdownTrxnSeq: "D1", prodPackageId: "P1", tilesVersion: "68" })',
  )
  // Behind a link lies the landing, and else the page that led here.
  expect(page().name).toBe(fromLink ? 'CorvaneLandingPage' : '')
  expect(done).toHaveBeenCalledTimes(fromLink ? 0 : 1)
})
