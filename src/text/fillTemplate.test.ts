import { expect, test } from 'vitest'
import { fillTemplate } from './fillTemplate'

test.each([
  ['after {{time}}', { time: '06:00' }, 'after 06:00'],
  ['up to {maxBank} of {maxBank}', { maxBank: 0 }, 'up to 0 of 0'],
  ['{a} and {{b}}', { a: '$& {{b}}', b: '{a}' }, '$& {{b}} and {a}'],
  ['after {{time}}', {}, 'after {{time}}'],
])('%s', (text, values, filled) => {
  expect(fillTemplate(text, values)).toBe(filled)
})
