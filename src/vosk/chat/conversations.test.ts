import { expect, test } from 'vitest'
import { cleanText } from './cleanText'
import { findCurrent, isSilent, readConversations } from './conversations'
import { writeTime } from './localTime'

const ago = (days: number) => writeTime(Date.now() - days * 24 * 3_600_000)
const one = (id: string, createDate: string | null) => ({ id, createDate, messages: [{}] })

test.each([
  [[one('new', ago(1)), one('old', ago(2))], 'new'],
  [[one('old', ago(2)), one('new', ago(1))], 'new'],
  [[one('old', ago(300))], 'old'],
  [[one('unknown', null)], undefined],
  [[{ ...one('new', ago(1)), messages: null }], undefined],
])('the newest conversation is the current one', (told, id) => {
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
  [ago(2), true],
  [null, true],
  ['ไม่ทราบเวลา', false],
])('after a last message of %s the conversation is silent: %s', (timestamp, silent) => {
  const told = [{ ...one('some', ago(3)), messages: [{ timestamp }] }]
  const [conversation] = readConversations(JSON.stringify(told)) ?? []
  expect(conversation && isSilent(conversation)).toBe(silent)
})

test('what can’t be read of a message takes nothing else with it', () => {
  const parts = ['new', [5], [{ text: 5 }], [{ template: [] }], [{ text: 'Hello' }]]
  const told = [{ ...one('some', null), messages: parts.map((message) => ({ message })) }]
  const [conversation] = readConversations(JSON.stringify(told)) ?? []
  expect(conversation?.messages.map(({ text }) => text)).toEqual([...Array(4), 'Hello'])
})

/** A message as long as they may be, with the caret in its middle. */
const full = `${'ก'.repeat(200)}|${'a'.repeat(300)}`

test.each([
  ['emoji', '', 'สวัสดี 😀❤️👍🏽 ค่ะ©|', 'สวัสดี  ค่ะ|'],
  ['a long paste', '', `${'a'.repeat(600)}|`, `${'a'.repeat(500)}|`],
  ['one that would end within a sign', '', `${'a'.repeat(499)}ที่|`, `${'a'.repeat(499)}|`],
  [
    'a long paste within a text',
    'see |you',
    `see ${'a'.repeat(600)}|you`,
    `see ${'a'.repeat(493)}|you`,
  ],
  ['a letter too many', full, full.replace('|', 'b|'), full],
  ['a vowel too many for the letter before it', full, full.replace('|', 'ี|'), full],
])('of %s stays what the chat can carry', (_name, before, typed, kept) => {
  const [front = '', behind = ''] = typed.split('|')
  expect(cleanText(front + behind, front.length, before.replace('|', '')).join('|')).toBe(kept)
})
