import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../testCorvane'
import { CorvaneContractHolder } from './CorvaneContractHolder'

test('the contract is accepted with its terms or without, and sealed above it', async () => {
  const data = {
    contractLoanInfo: { productId: 'P', productType: 'QZ' },
    contractTemplate: {
      header: '',
      contractConsent: { title: '', description: 'I accept <a>the contract</a>' },
      button: '',
    },
  }
  const { journey, page } = testCorvane({ getContractDetails: [{ data }] })
  const { navigator } = journey
  void navigator.push(() => null, {})
  void navigator.push(() => null, {})
  const holder = new CorvaneContractHolder(journey, { prodPackageId: 'P', done: vi.fn() })
  await holder.start()
  const terms = { documentCode: 'TERM_N_CONDITIONS', productType: 'QZ', contractAcceptFlag: false }

  for (const [answer, accepted] of [
    [true, true],
    [undefined, true],
    [false, false],
  ]) {
    const read = holder.readTerms()
    expect(page()).toMatchObject({ ...terms, contractAcceptFlag: holder.accepted.value })
    page().done(answer)
    await read
    expect(holder.accepted.value).toBe(accepted)
  }

  holder.accepted.value = true
  holder.submit()
  expect(page()).toMatchObject({
    documentCode: 'NCB_CONSENT',
    flow: 'migrateProduct',
    productId: 'P',
    contractAcceptFlag: true,
  })
  expect(navigator.screens.value).toHaveLength(3)
})

test.each([
  [{ code: 7, head: 'No', desc: 'Later' }, 'No'],
  [{ data: { contractTemplate: null } }, 'กรุณาลองอีกครั้ง'],
])('without a contract (%o) there is nothing to accept', async (answer, title) => {
  const { journey, press } = testCorvane({ getContractDetails: [answer] })
  const done = vi.fn()
  const started = new CorvaneContractHolder(journey, { prodPackageId: 'P', done }).start()
  const { popup } = journey.overlay
  await expect.poll(() => popup.value).toMatchObject({ title })
  await press()
  await started
  expect(done).toHaveBeenCalled()
})
