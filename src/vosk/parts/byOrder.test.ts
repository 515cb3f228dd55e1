import { expect, test } from 'vitest'
import { byOrder } from './byOrder'

test.each([
  [
    ['10', '9', '1'],
    ['1', '9', '10'],
  ],
  [
    ['3', 'x', '2', '', '1'],
    ['1', 'x', '2', '', '3'],
  ],
  [undefined, []],
])('%o is shown as %o', (given, shown) => {
  expect(byOrder(given, (order) => order)).toEqual(shown)
})
