/*
 * Checks which addresses a link may lead to: a full https address anywhere, or a path that stays
 * below the files address.
 */
import { expect, test } from 'vitest'
import { documentAddress } from './documentAddress'

const files = 'https://bank.example/assets'

test.each([
  ['/docs/a.pdf?v=1', '', `${files}/docs/a.pdf?v=1`],
  ['docs/a.pdf', '', `${files}/docs/a.pdf`],
  ['ignored.pdf', 'https://elsewhere.example/a.pdf', 'https://elsewhere.example/a.pdf'],
  ['../secret.pdf', '', undefined],
  ['%2e%2e/secret.pdf', '', undefined],
  ['//elsewhere.example/a.pdf', '', `${files}/elsewhere.example/a.pdf`],
  ['\\\\elsewhere.example/a.pdf', '', undefined],
  ['https://elsewhere.example/a.pdf', '', undefined],
  ['', 'http://elsewhere.example/a.pdf', undefined],
  ['', 'file:///data/a.pdf', undefined],
  ['', 'a.pdf', undefined],
])('the link’s "%s" and "%s" mean %s', (url, fullUrl, address) => {
  expect(documentAddress(files, { url, fullUrl })).toBe(address)
})

test('nothing lies below a setting that is missing', () => {
  expect(documentAddress('', { url: 'a.pdf', fullUrl: '' })).toBeUndefined()
})
