import { expect, test } from 'vitest'
import { Form } from './Form'

const open = () =>
  new Form(
    { job: '', company: '', room: '', pay: '7.' },
    {
      job: { required: 'job?' },
      company: {
        shown: ({ job }) => job !== 'none',
        required: 'company?',
        rules: [
          (company) => company.length < 2 && 'too short',
          (company, { job }) => company === job && 'no job',
        ],
      },
      room: { rules: [(room) => /\D/.test(room) && 'digits'] },
      pay: { tidy: (pay) => String(Number(pay)) },
    },
  )

test('a customer reads what is wrong when they leave a field, and what is missing when they go on', () => {
  const form = open()
  const { job, company, pay } = form.fields
  job.leave()
  company.value.value = 'x'
  expect([job.error.value, company.error.value]).toEqual([undefined, undefined])
  company.leave()
  expect([job.error.value, company.error.value]).toEqual([undefined, 'too short'])
  company.value.value = ' cook '
  expect(company.error.value).toBeUndefined()

  expect(form.check()).toBe(false)
  expect([job.error.value, job.calls.value, company.calls.value]).toEqual(['job?', 1, 0])
  expect([company.value.value, pay.value.value]).toEqual(['cook', '7'])
  job.value.value = 'cook'
  expect([job.error.value, company.error.value]).toEqual([undefined, 'no job'])
  expect(form.check()).toBe(false)
  expect([job.calls.value, company.calls.value]).toEqual([1, 1])
})

test('a field that isn’t there neither blocks nor answers, and keeps what it held', () => {
  const form = open()
  const { job, company } = form.fields
  job.value.value = 'none'
  company.value.value = 'x'
  expect([company.shown.value, form.right.value, form.check()]).toEqual([false, true, true])
  expect(form.answers.value).toEqual({ job: 'none', room: '', pay: '7' })
  job.value.value = 'baker'
  expect([form.right.value, form.answers.value.company]).toEqual([false, 'x'])
})
