import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskMainOperatingAccountHolder } from './VoskMainOperatingAccountHolder'

const accounts = ['111', '222'].map((accountNo) => ({ accountNo, accountNoDisplay: 'xxx-4' }))

test.each([
  ['the first account', true, undefined, '111'],
  ['the one that was picked', true, '222', '222'],
  ['none, also when one was picked before', false, '222', ''],
])('the income comes to %s, also for who comes again', async (_which, usesBank, picked, sent) => {
  const { journey, documents, page } = testVosk({ inquiryAccounts: [{ data: { accounts } }] })
  void journey.navigator.push(() => null, {})
  const come = async () => {
    const holder = new VoskMainOperatingAccountHolder(journey, { done: vi.fn() })
    await holder.start()
    return holder
  }
  const { choice } = await come()
  choice.accountNo.value = picked
  choice.usesBank.value = usesBank
  void (await come()).next()
  await expect.poll(() => page().name).toBe('VoskRepaymentMethodPage')
  expect(documents().at(-1)).toContain(`accountNo: "${sent}"`)
})
