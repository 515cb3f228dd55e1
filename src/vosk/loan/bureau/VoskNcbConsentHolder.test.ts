/*
 * Cancels the confirmation of "A" and then confirms "D": the password page must get "D", and no
 * second page may lie on the stack.
 */
import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskNcbConsentHolder } from './VoskNcbConsentHolder'

test('who nearly allows asking the credit bureau, and then forbids it, has forbidden it', async () => {
  const { journey, press, page } = testVosk()
  const holder = new VoskNcbConsentHolder(journey, { done: vi.fn() })
  void holder.answer('A')
  await press('secondary')
  void holder.answer('D')
  await press()
  await expect.poll(page).toMatchObject({ name: 'VoskOtpPage', ncbAcceptedFlag: 'D' })
  expect(journey.navigator.screens.value).toHaveLength(1)
})
