/*
 * Checks the text that writeDocument makes, once letter by letter and otherwise by a part of it or
 * by what graphql's own parser reads back. The questions are built with the schema helpers of the
 * operation module, and one status schema serves the tests.
 */
import { parse, valueFromASTUntyped } from 'graphql'
import { expect, test } from 'vitest'
import {
  always,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from './operation'
import { writeDocument } from './writeDocument'

const status = record({ code: integer, head: maybe(text) })

test('a document gives the arguments in their order and asks for what the reply’s schema reads', () => {
  // Only `most` is given below: the schema adds null for `productId` and "N" for `kind`, and its
  // order decides the order in the document.
  const operation = query(
    'getBanks',
    { productId: textOrNull, kind: always('N'), most: integer },
    record({ id: text, banks: maybe(list(record({ name: text, fee: maybe(text) }))) }),
  )
  expect(writeDocument([{ operation, args: { most: 5 } }], status)).toBe(`    query {
      getBanks (productId: null, kind: "N", most: 5) {
        status { code, head }, data { id, banks { name, fee } }
      }
    }
    `)
})

test('no value can leave its place, at any depth', () => {
  // Unescaped, its first signs would close the string, the arguments and the selection. A
  // backslash before a quote, control characters, Thai and `$&` follow.
  const nasty = '"}) { secret } \\" \n\r\t\b\f\u0001 ไทย $&'
  const operation = mutation('save', {
    one: text,
    many: list(text),
    nested: record({ items: list(record({ name: text })) }),
  })
  const given = { one: nasty, many: [nasty, ''], nested: { items: [{ name: nasty }] } }
  const document = parse(writeDocument([{ operation, args: given }], status))
  const [definition] = document.definitions
  if (definition?.kind !== 'OperationDefinition') throw new Error('no operation')
  const [field, ...others] = definition.selectionSet.selections
  if (field?.kind !== 'Field') throw new Error('no field')
  // A value that broke out would show up as a second field beside `save`.
  expect(others).toEqual([])
  const values = field.arguments?.map(({ name, value }) => [name.value, valueFromASTUntyped(value)])
  expect(JSON.parse(JSON.stringify(Object.fromEntries(values ?? [])))).toEqual(given)
})

test('a value that is missing, null or empty is three things', () => {
  // `a` isn't given and `d` is null under `maybe`, so neither is written; `b` keeps its null under
  // `textOrNull`, and the empty `c` stays a text.
  const part = record({ a: maybe(text), b: textOrNull, c: maybe(text), d: maybe(text) })
  const args = { draft: { b: null, c: '', d: null } }
  const operation = mutation('save', { draft: part })
  expect(writeDocument([{ operation, args }], status)).toContain('draft: { b: null, c: "" }')
})
