import { expect, test } from 'vitest'
import { Form } from './Form'
import type { Choice } from './options'
import { SuggestHolder } from './SuggestHolder'

const teacher = { code: '1', label: 'ครู' }
const musician = { code: '2', label: 'ครูสอนดนตรี' }
const namesake = { code: '3', label: 'ครู' }
const engineer = { code: '4', label: ' วิศวกร ' }
const barista = { code: '5', label: 'Barista' }

/** A customer enters the field. `answer` lets the bank's list come. */
function enter(start?: Choice, listOnly = false) {
  const form = new Form<{ name?: Choice }>(
    { name: start },
    { name: { required: 'missing', rules: [(name) => !name?.code && 'not listed'] } },
    { strict: true },
  )
  const waiting: ((list: Choice[]) => void)[] = []
  const told: (string | undefined)[] = []
  const holder = new SuggestHolder(form.fields.name, {
    choices: () => new Promise((come) => waiting.push(come)),
    listOnly,
    wrong: (name) => name.includes('?') && 'wrong sign',
    onChoose: (choice) => told.push(choice && (choice.code || choice.label)),
  })
  const answer = async (list: Choice[] = [teacher, musician, namesake, engineer, barista]) => {
    for (const come of waiting.splice(0)) come(list)
    await new Promise((rest) => setTimeout(rest))
  }
  void holder.enter()
  const leave = () => {
    holder.leave()
    void holder.judge()
  }
  return { holder, field: form.fields.name, told, answer, leave }
}

test.each<[string, Choice | undefined, string, Choice | undefined]>([
  ['a name', undefined, 'ครู', teacher],
  ['a name with a blank', undefined, 'ครู ', teacher],
  ['a name that the bank writes with blanks', undefined, 'วิศวกร', engineer],
  ['a name in other capitals', undefined, 'barista', barista],
  ['a name over another one', musician, 'ครู', teacher],
  ['the same name again, which two have', namesake, 'ครู', namesake],
  ['a name that nobody knows', teacher, 'หมอ ', { code: '', label: 'หมอ' }],
  ['nothing', teacher, '', undefined],
  ['an old name of theirs anew', { code: '', label: 'นํ้า' }, 'น้ำ', { code: '', label: 'นํ้า' }],
])('who types %s is understood, however late the list comes', async (_, start, text, meant) => {
  for (const late of [false, true]) {
    const { holder, field, answer, leave } = enter(start)
    if (!late) await answer()
    holder.type('ค')
    holder.type(text)
    leave()
    await answer()
    expect(field.value).toEqual(meant)
  }
})

test('a name that nobody has touched stays as it came', async () => {
  const known = { code: '', label: 'barista' }
  const { field, answer, leave } = enter(known)
  await answer()
  leave()
  await answer()
  expect(field.value).toEqual(known)
})

test('the page hears of a choice at once, and of a typed name when the customer has left', async () => {
  const { holder, told, answer, leave } = enter(teacher)
  await answer()
  holder.type('ครูส')
  holder.type('ครู')
  leave()
  expect(told).toEqual([])

  void holder.enter()
  holder.clear()
  expect(told).toEqual([undefined])
  holder.choose(teacher)
  expect(told).toEqual([undefined, '1'])
  leave()
  void holder.enter()
  holder.type('วิศวกร')
  expect(told).toHaveLength(2)
  leave()
  expect(told.slice(2)).toEqual(['วิศวกร'])
  await answer()
  expect(told.slice(2)).toEqual(['วิศวกร', '4'])
})

test('the page hears of a typed name at once when no other begins like it', async () => {
  const { holder, told, answer } = enter()
  await answer()
  holder.type('ครู')
  expect(told).toEqual([])
  holder.type('ครูสอนดนตรี')
  expect(told).toEqual(['2'])
})

test('only a name from the list stays where no other counts, unless the list can’t be had', async () => {
  const { holder, field, answer, leave } = enter(undefined, true)
  holder.type('หมอ')
  expect(holder.offers).toBeUndefined()
  await answer([])
  expect(holder.offers).toEqual([])
  leave()
  await answer([])
  expect([field.value?.label, holder.error]).toEqual(['หมอ', 'not listed'])
  void holder.enter()
  leave()
  await answer()
  expect([field.value, holder.error]).toEqual([undefined, 'missing'])
})

test('a wrong sign is told at once, and what else is wrong once the list has come', async () => {
  const { holder, answer, leave } = enter()
  holder.type('ก?')
  expect(holder.error).toBe('wrong sign')
  holder.type('ก')
  leave()
  expect(holder.error).toBeUndefined()
  await answer()
  expect(holder.error).toBe('not listed')
  void holder.enter()
  // Who is led back reads what is wrong until they type.
  expect(holder.error).toBe('not listed')
  holder.type('กก')
  expect(holder.error).toBeUndefined()
})

test('the names are offered from the third letter on as they fit, and all of them to who only looks', async () => {
  const { holder, answer } = enter(teacher)
  holder.isOpen.value = true
  expect(holder.offers).toBeUndefined()
  await answer()
  expect(holder.offers).toHaveLength(5)
  holder.type('ครูส')
  expect(holder.offers).toEqual([musician])
})
