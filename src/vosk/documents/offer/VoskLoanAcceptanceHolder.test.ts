import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskLoanAcceptanceHolder } from './VoskLoanAcceptanceHolder'

const offer = { loanSubStatus: 'APPROVE', productType: 'VLEQ', borrowerType: 'M' }

async function open(answers: Answers) {
  const host = testVosk({ inquiryLoanAcceptance: [{ data: offer }], ...answers })
  const { popup } = host.journey.overlay
  const holder = new VoskLoanAcceptanceHolder(host.journey, { done: vi.fn() })
  await holder.start()
  const press = async (button: 'primary' | 'secondary') => {
    await expect.poll(() => popup.value).toBeTruthy()
    popup.value?.answer(button)
  }
  return { ...host, holder, press }
}

test.each([
  ['APPROVE', 'ACCEPT', 'ACCEPT'],
  ['APPROVEWITHCONDITION', 'ACCEPT', 'ACCEPTWITHCONDITION'],
  ['APPROVEWITHCONDITION', 'ACCEPTWITHCONDITION', 'ACCEPTWITHCONDITION'],
  ['APPROVE', 'DECLINE', 'DECLINE'],
  ['OTHER', 'ACCEPT', 'DECLINE'],
])('%s answered before with %s is confirmed as %s', async (loanSubStatus, stored, shown) => {
  const data = { ...offer, loanSubStatus, loanAcceptanceStatus: stored }
  const { page } = await open({ inquiryLoanAcceptance: [{ code: 1030, data }] })
  expect(page()).toMatchObject({
    name: 'VoskLoanAcceptanceSubmittedPage',
    acceptanceStatus: shown,
    productType: 'VLEQ',
  })
})

test('an answer is sent once it’s confirmed', async () => {
  const { holder, press, documents, page } = await open({})
  void holder.decline()
  await press('secondary')
  void holder.accept()
  await press('primary')
  await expect.poll(() => page().name).toBe('VoskLoanAcceptanceSubmittedPage')
  expect(documents().slice(1).join()).toContain('acceptanceStatus: "ACCEPT"')
  expect(documents()).toHaveLength(2)
})

test('after an outcome that nobody knows the offer itself tells', async () => {
  const answered = { code: 1030, data: { ...offer, loanAcceptanceStatus: 'DECLINE' } }
  const { holder, press, operations, page } = await open({
    inquiryLoanAcceptance: [{ data: offer }, answered],
    postLoanAcceptance: ['timeout'],
  })
  void holder.decline()
  await press('primary')
  await press('primary')
  await expect.poll(page).toMatchObject({ acceptanceStatus: 'DECLINE' })
  expect(operations()).toEqual([
    'inquiryLoanAcceptance',
    'postLoanAcceptance',
    'inquiryLoanAcceptance',
  ])
})
