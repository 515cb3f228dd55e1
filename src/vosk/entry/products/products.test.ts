/*
 * Runs the holders of the product pages against a journey with scripted answers, and checks which
 * page opens, what the journey's application holds and which operations were sent. Calls that last
 * as long as the page they open are started with void, and the test then looks at the page or the
 * popup.
 */
import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskProductIntroductionHolder } from '../introduction/VoskProductIntroductionHolder'
import { VoskProductSelectionHolder } from './VoskProductSelectionHolder'

/**
 * home has no nextPageCode and leads to the introduction, while cash has 11 and leads to the
 * loan's status.
 */
const home = { sortSequence: 1, productType: 'NEW_HOME', name: 'Home', leadsAppId: 'L1' }
const cash = { sortSequence: 2, productType: 'VLEQ', nextPageCode: 11, applicationId: 'A2' }

test('a product leads where the bank says, and nothing of another one comes along', async () => {
  // The tiles come as 2, 1, so the expected order of home before cash proves the sorting.
  const host = testVosk({ inquiryVOSKProductList: [{ data: { tiles: [cash, home] } }] })
  const { journey, operations, page } = host
  const holder = new VoskProductSelectionHolder(journey, { done: vi.fn() })
  await holder.start()
  expect(holder.products).toMatchObject([home, cash])

  void holder.choose(home as never)
  expect(page().name).toBe('VoskProductIntroductionPage')
  expect(journey.application).toMatchObject({ leadsAppId: 'L1', applicationId: '' })
  journey.navigator.close()
  void holder.choose(cash as never)
  expect(page()).toMatchObject({
    name: 'VoskLoanStatusTrackingPage',
    from: 'VOSK_PRODUCT_SELECTION',
  })
  // The L1 of home must be gone: an id that the chosen product lacks becomes empty text.
  expect(journey.application).toMatchObject({ leadsAppId: '', applicationId: 'A2' })
  // There has been no await since the first load, so a reload after the closed page can't have
  // been sent yet.
  expect(operations()).toEqual(['inquiryVOSKProductList'])
})

test('a product that leads to no page says so', async () => {
  const { journey, page } = testVosk()
  const holder = new VoskProductSelectionHolder(journey, { done: vi.fn() })
  void holder.choose({ ...cash, nextPageCode: 5 } as never)
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ยังไม่มีขั้นตอนถัดไป')
  expect(page().name).toBeUndefined()
})

test('who is back at the products may leave while they load again', async () => {
  const { journey, operations } = testVosk()
  const holder = new VoskProductSelectionHolder(journey, { done: vi.fn() })
  await holder.start()
  void journey.navigator.push(() => null, {})
  void holder.choose(home as never)
  const cover = vi.spyOn(journey.overlay, 'cover')
  journey.navigator.close()
  // One load comes from start, the other from choose once the page on top is closed.
  await expect.poll(operations).toHaveLength(2)
  expect(cover.mock.lastCall?.[0]).toBe(true)
})

test('a lost application is never opened by itself, and the next pages have the number of the new one', async () => {
  const answer = { data: { applicationId: 'A7' } }
  // They may have come from a loan that they only join.
  const joined = { applicationId: 'A1', borrowerType: 'C' }
  const host = testVosk({ inquiryMortgageEligibility: ['timeout', answer] }, joined)
  const { journey, operations, page, press } = host
  const holder = new VoskProductIntroductionHolder(journey, { done: vi.fn() })
  void holder.apply()
  await press()
  // After the timeout there is one request and no page: only a second apply sends the next one,
  // which brings A7.
  expect(operations()).toHaveLength(1)
  expect(page().name).toBeUndefined()
  void holder.apply()
  await expect.poll(() => page().name).toBe('VoskCoborrowerDetailPage')
  expect(journey.application.applicationId).toBe('A7')
  expect(journey.isCoBorrower).toBe(false)
})
