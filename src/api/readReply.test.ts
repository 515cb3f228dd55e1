import { expect, test } from 'vitest'
import { integer, lenient, list, maybe, type Operation, query, record, text } from './operation'
import { isInDoubt, readReply } from './readReply'
import { usualStatus } from './status'

const data = record({ id: text, count: maybe(integer), names: maybe(list(text)) })
const needed = query('get', {}, data)
const optional = query('get', {}, maybe(data))
const without = query('get', {})
const flat = query('get', {}, record({ count: maybe(integer) }), 'flat')
const silent = query('get', {}, data, 'silent')
const silentFlat = query('get', {}, flat.data, 'silent flat')

const success = { code: 1000 }
const refusal = { code: 7, head: 'No', desc: null }

test.each<[string, Operation, object, object]>([
  [
    'a whole reply',
    needed,
    { status: success, data: { id: 'a', count: 2, names: ['b'] } },
    { ok: true, data: { id: 'a', count: 2, names: ['b'] } },
  ],
  [
    'left out and null are the same',
    needed,
    { status: success, data: { id: 'a', names: null } },
    { ok: true, data: { id: 'a' } },
  ],
  [
    'a needed field is missing',
    needed,
    { status: success, data: { count: 1 } },
    { failed: 'reply', detail: 'get.data.id is missing' },
  ],
  [
    'a field is of another type',
    needed,
    { status: success, data: { id: 'a', count: '1' } },
    { failed: 'reply', detail: 'get.data.count must be number' },
  ],
  [
    'a number has a fraction',
    needed,
    { status: success, data: { id: 'a', count: 1.5 } },
    { failed: 'reply' },
  ],
  [
    'a list holds something else',
    needed,
    { status: success, data: { id: 'a', names: [1] } },
    { failed: 'reply' },
  ],
  [
    'a success lacks the data',
    needed,
    { status: { ...success, head: 'Done' } },
    { failed: 'reply', detail: 'no data' },
  ],
  ['a success may lack the data', optional, { status: success, data: null }, { ok: true }],
  ['a success has no data', without, { status: success }, { ok: true }],
  [
    'a refusal',
    needed,
    { status: refusal, data: null },
    { refused: { code: 7, head: 'No', desc: '' } },
  ],
  [
    'a refusal with data',
    needed,
    { status: refusal, data: { id: 'a' } },
    { refused: { code: 7 }, data: { id: 'a' } },
  ],
  [
    'a refusal beside data that can’t be read',
    needed,
    { status: refusal, data: { id: null } },
    { refused: { code: 7, head: 'No' }, data: undefined },
  ],
  ['a flat reply', flat, { status: { code: 1000 }, count: 2 }, { ok: true, data: { count: 2 } }],
  ['a flat reply without a code', flat, { status: {}, count: 2 }, { failed: 'reply' }],
  ['a silent flat one', silentFlat, { status: {}, count: 2 }, { ok: true, data: { count: 2 } }],
  ['a flat refusal', flat, { status: { code: 7 } }, { refused: { code: 7 } }],
  [
    'a silent success',
    silent,
    { status: { code: null }, data: { id: 'a' } },
    { ok: true, data: { id: 'a' } },
  ],
  ['a refusal that isn’t silent', silent, { status: { code: 7 } }, { refused: { code: 7 } }],
  ['no status of a silent one', silent, { data: { id: 'a' } }, { failed: 'reply' }],
  ['no status', needed, { data: { id: 'a' } }, { failed: 'reply' }],
])('%s', (_name, operation, reply, read) => {
  expect(readReply(JSON.stringify({ data: { get: reply } }), operation, usualStatus)).toMatchObject(
    read,
  )
})

test('a refusal is one also when the server couldn’t give what belongs beside it', () => {
  const answer = { errors: [{}], data: { get: { status: refusal, data: null } } }
  expect(readReply(JSON.stringify(answer), needed, usualStatus)).toMatchObject({
    refused: { code: 7, head: 'No' },
  })
})

test.each([
  ['{"data": {"get": {"sta', 'reply'],
  ['null', 'reply'],
  ['{"data": null}', 'reply'],
  ['{"errors": [{"message": "secret"}], "data": null}', 'graphql'],
])('%s is no answer', (body, failed) => {
  expect(readReply(body, needed, usualStatus)).toMatchObject({ ok: false, failed })
})

test.each(['timeout', 'connection', 'http 502', 'graphql', 'reply'] as const)(
  'what failed with “%s” may have been done all the same',
  (failed) => expect(isInDoubt({ failed })).toBe(true),
)

test.each<[string, object, object]>([
  [
    'odd fields are left out, at any depth',
    { data: { id: 'a', count: '1', parts: [{ name: 5 }, { name: 'b' }] } },
    { ok: true, data: { id: 'a', parts: [{}, { name: 'b' }] } },
  ],
  ['a success may bring no data', {}, { ok: true }],
  ['or none that can be read', { data: 'done' }, { ok: true }],
  [
    'a refusal keeps its code and words',
    { status: { code: 7, head: 'No', desc: 5 }, data: { parts: 'none' } },
    { refused: { code: 7, head: 'No', desc: '' } },
  ],
  ['without a code nothing is known', { status: { code: null } }, { failed: 'reply' }],
])('read leniently: %s', (_name, reply, read) => {
  const parts = list(lenient({ name: text }))
  const money = query('get', {}, lenient({ id: text, count: integer, parts }))
  const answer = { errors: [{}], data: { get: { status: success, ...reply } } }
  expect(readReply(JSON.stringify(answer), money, usualStatus)).toMatchObject(read)
})
