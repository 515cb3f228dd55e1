import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../../testCorvane'
import { CorvaneIncomeHolder, type IncomeInput } from './CorvaneIncomeHolder'

function open(input: Partial<IncomeInput>, saved = {}) {
  const host = testCorvane({ updateCustomerProfileDraft: [saved] })
  const done = vi.fn()
  const given = { custInfoDraftId: 'D1', sources: {}, ...input, done }
  return { ...host, done, holder: new CorvaneIncomeHolder(host.journey, given) }
}

test.each([
  ['', {}, 'กรุณาใส่รายได้ต่อเดือน'],
  ['0', {}, 'รายได้ต่อเดือนต้องมากกว่า 0 บาท'],
  ['10000000', {}, undefined],
  ['10000001', {}, 'รายได้ต่อเดือนต้องไม่เกิน 10,000,000 บาท'],
  ['1500.5', { minIncome: 1500.5 }, 'รายได้ต่อเดือนต้องมากกว่า 1,500.50 บาท'],
  ['9000', { minIncome: 1500.5, maxIncome: 9000 }, undefined],
])('a salary of "%s" within %o: %s', (salary, bounds, text) => {
  const { fields } = open({ sources: { salary: 1 }, ...bounds }).holder.form
  fields.salary.value = salary
  expect(fields.salary.wrong).toBe(text)
})

test('only what is ticked counts, blocks and is kept, to the satang', async () => {
  const { holder, documents, done } = open({ sources: { salary: 15000.5, business: 0 } })
  const { form } = holder
  expect([form.fields.ticked.value, form.fields.salary.value]).toEqual([['salary'], '15000.50'])
  holder.toggle('freelance')
  form.fields.freelance.value = '0'
  expect(form.right).toBe(false)
  holder.toggle('freelance')
  expect(form.right).toBe(true)
  await holder.confirm()
  expect(documents()[0]).toContain(
    'incomeInfo: { incomeFlag: 1, sourceOfIncome: { salary: 15000.5 } }',
  )
  expect(done).toHaveBeenCalledWith({ salary: 15000.5 })
  holder.toggle('salary')
  expect(form.right).toBe(false)
})

test('a refusal is told in the bank’s words, and what was typed stays', async () => {
  const { holder, journey, done } = open({ sources: { salary: 5 } }, { code: 1001, head: 'No' })
  void holder.confirm()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('No')
  expect([holder.form.fields.salary.value, done.mock.calls]).toEqual(['5', []])
})
