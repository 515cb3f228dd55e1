/*
 * Pins down when a form speaks up and what it holds. The first tests follow one form through
 * typing, leaving and checking: errors wait for the customer, and hidden fields stay out of the
 * way. The last two build one form after another, as when a page is opened again, and settle which
 * wins, the bank's value or the one left behind.
 */
import { expect, test } from 'vitest'
import { Form } from './Form'

/**
 * Every call makes a new form. `pay` begins untidy, and `company` depends on `job` both for being
 * shown and for one of its rules.
 */
const open = (strict?: boolean) =>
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
    { strict },
  )

test('a customer reads what is wrong when they leave a field, and what is missing when they go on', () => {
  const form = open()
  const { job, company, pay } = form.fields
  // An empty field that is merely left isn't blamed yet; one that breaks a rule, as "x" does by
  // its length, is blamed on leaving.
  job.leave()
  company.value = 'x'
  expect([job.error, company.error]).toEqual([undefined, undefined])
  company.leave()
  expect([job.error, company.error]).toEqual([undefined, 'too short'])
  company.value = ' cook '
  expect(company.error).toBeUndefined()

  // The check tells what is missing and tidies as well: the spaces around "cook" go, and "7."
  // becomes "7".
  expect(form.check()).toBe(false)
  expect([job.error, job.refusals]).toEqual(['job?', 1])
  expect([company.value, pay.value]).toEqual(['cook', '7'])
  // The error appears at `company` though only `job` was changed, since the rule compares the two.
  job.value = 'cook'
  expect([job.error, company.error]).toEqual([undefined, 'no job'])
  // Refusals count the failed checks of the whole form: `job` itself is right by now. FieldFrame
  // watches for this change to lead the customer to the first error.
  expect([form.check(), job.refusals]).toEqual([false, 2])
  company.value = 'inn'
  expect([form.check(), job.refusals]).toEqual([true, 2])
})

test('what the bank has is no fault of the customer’s, until they change it', () => {
  const rules = {
    phone: { rules: [(phone: string) => phone.length < 3 && 'short'], trusted: true },
  }
  const { phone } = new Form({ phone: '08' }, rules).fields
  // "08" breaks the rule, but nobody typed it here. After the change the error comes at once,
  // without leaving.
  phone.leave()
  expect(phone.error).toBeUndefined()
  phone.value = '0'
  expect(phone.error).toBe('short')
})

test('"ำ" becomes one sign once the customer has left, but where they change nothing', () => {
  const rules = { place: { rules: [(place: string) => place !== 'น้ำ' && 'no place'] } }
  const { place } = new Form({ place: 'นํ้า ' }, rules).fields
  // Left twice, because the first time takes off the space at the end, and that mustn't count as a
  // change by the customer the second time.
  for (const _visit of [1, 2]) place.leave()
  expect([place.value, place.error]).toEqual(['นํ้า', undefined])
  place.value = 'ในนํ้า'
  // While they type, the text stays as it is.
  expect(place.value).toBe('ในนํ้า')
  place.leave()
  expect([place.value, place.error]).toEqual(['ในน้ำ', 'no place'])
})

test('a strict form tells at once what is missing', () => {
  const { job, room } = open(true).fields
  // `room` is empty too, but not required.
  job.leave()
  room.leave()
  expect([job.error, room.error]).toEqual(['job?', undefined])
})

test('a field that isn’t there neither blocks nor answers, and keeps what it held', () => {
  const form = open()
  const { job, company } = form.fields
  job.value = 'none'
  company.value = 'x'
  // "x" would be too short, but it doesn't count while `job` hides the field.
  expect([company.shown, form.right, form.check()]).toEqual([false, true, true])
  expect(form.answers).toEqual({ job: 'none', room: '', pay: '7' })
  job.value = 'baker'
  // The kept "x" is back among the answers, and makes the form wrong again.
  expect([form.right, form.answers.company]).toEqual([false, 'x'])
  // It wasn't there when the customer wanted to go on.
  expect(company.error).toBeUndefined()
})

test('a form begins with what the bank says, and over it lies only what was changed and not sent', () => {
  type Told = { street: string; income: string; years?: number[] }
  const rules = { street: {}, income: {}, years: { untold: true } }
  const begin = (told: Told, left?: Form<Told>) => {
    const form = new Form<Told>(told, rules)
    if (left) form.resume(left)
    return form
  }
  const first = begin({ street: 'A', income: '1' })
  first.fields.street.value = 'B'
  first.fields.years.value = [2, 3]
  // The street was changed and not sent, so "B" stays; the income wasn't touched, so the bank's
  // "2" is taken.
  const second = begin({ street: 'A', income: '2' }, first)
  expect(second.values).toEqual({ street: 'B', income: '2', years: [2, 3] })

  // From here on "B" counts as sent and gives way to the bank's "C".
  second.settle()
  // Another page has told the bank of another street. How many years, it never gives back, whatever the page proposes.
  const third = begin({ street: 'C', income: '2', years: [2, 3] }, second)
  expect(third.values).toEqual({ street: 'C', income: '2', years: [2, 3] })
  // Here the proposal differs from what the customer entered, and theirs is kept.
  const fourth = begin({ street: 'C', income: '2', years: [9, 9] }, third)
  expect(fourth.values.years).toEqual([2, 3])
})

test('what wasn’t there when the bank took the form comes back where the bank has nothing', () => {
  type Told = { status: string; spouse: string; lives: boolean; income: string }
  const shown = ({ status }: Told) => status === 'married'
  const begin = (told: Told) =>
    new Form<Told>(told, { status: {}, spouse: { shown }, lives: { shown }, income: { shown } })
  const sent = begin({ status: 'married', spouse: 'A', lives: true, income: '1' })
  sent.fields.status.value = 'single'
  // The three fields that depend on the status are hidden at this moment.
  sent.settle()
  // Who turns back on the page finds the same.
  const next = begin({ status: 'single', spouse: '', lives: false, income: '2' })
  next.resume(sent)
  // The empty name and the `false` give way to what was held before, but the income "2" from the
  // bank isn't replaced by the old "1".
  expect(next.values).toEqual({ status: 'single', spouse: 'A', lives: true, income: '2' })
})
