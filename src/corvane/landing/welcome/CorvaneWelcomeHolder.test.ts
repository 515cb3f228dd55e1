import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../testCorvane'
import { CorvaneWelcomeHolder } from './CorvaneWelcomeHolder'

function open(answers = {}) {
  const host = testCorvane(answers)
  const loan = { prodPackageId: 'P', ref1: 'R' }
  const greeting = { firstName: 'มาลี', creditLimit: 1, productName: 'QZ', logoPath: '' }
  const done = vi.fn()
  return {
    ...host,
    done,
    holder: new CorvaneWelcomeHolder(host.journey, { ...loan, ...greeting, done }),
  }
}

test('the back gesture leads from slide to slide, and out', () => {
  const { holder, done } = open()
  void holder.next()
  void holder.next()
  const places = [holder.place.value]
  for (const _slide of [1, 2]) {
    holder.back()
    places.push(holder.place.value)
  }
  expect(places).toEqual([1, 0, undefined])
  expect(done).not.toHaveBeenCalled()
  holder.back()
  expect(done).toHaveBeenCalled()
})

test('a bank that doesn’t hear of the welcome keeps nobody from their repayment', async () => {
  const { holder, page } = open({ patchProfile: ['offline'] })
  await holder.skip()
  expect(page()).toMatchObject({
    name: 'CorvaneRepaymentDetailPage',
    prodPackageId: 'P',
    ref1: 'R',
  })
  expect(page()).not.toHaveProperty('creditLimit')
})
