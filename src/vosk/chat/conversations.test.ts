import { expect, test } from 'vitest'
import { cleanText } from './cleanText'
import { findCurrent, readConversations } from './conversations'
import { writeTime } from './localTime'

const ago = (days: number) => writeTime(Date.now() - days * 24 * 3_600_000)
const one = (id: string, createDate: string | null) => ({ id, createDate, messages: [{}] })

test.each([
  [[one('new', ago(1)), one('old', ago(2))], 'new'],
  [[one('old', ago(2)), one('new', ago(1))], 'new'],
  [[one('month', ago(30))], undefined],
  [[one('unknown', null)], undefined],
  [[{ ...one('new', ago(1)), messages: null }], undefined],
])('the newest conversation of the month is the current one', (told, id) => {
  expect(findCurrent(readConversations(JSON.stringify(told)) ?? [])?.id).toBe(id)
})

test.each([
  ['', []],
  ['[]', []],
  ['{}', undefined],
  ['[{"id": 5}]', undefined],
  [undefined, undefined],
])('%s is read as %s', (data, read) => {
  expect(readConversations(data, 'C1')).toEqual(read)
})

test.each([
  [
    ['C1', 'C2', null],
    ['C1', undefined],
  ],
  [['C2'], undefined],
])('of conversations of %s the chat of C1 takes those of %s', (told, taken) => {
  const data = told.map((identifyID) => ({ ...one('some', null), identifyID }))
  const read = readConversations(JSON.stringify(data), 'C1')
  expect(read?.map(({ identifyID }) => identifyID)).toEqual(taken)
})

test.each([
  ['สวัสดี 😀❤️👍🏽 ค่ะ©', 'สวัสดี  ค่ะ'],
  ['a'.repeat(600), 'a'.repeat(500)],
  [`${'a'.repeat(499)}ที่`, 'a'.repeat(499)],
])('of a text goes out what the chat can carry', (text, sent) => {
  expect(cleanText(text)).toBe(sent)
})
