import { expect, test } from 'vitest'
import { retype } from './retype'
import { typings } from './typings'

/** The bar is the caret. */
test.each<[keyof typeof typings, string, string, string, string]>([
  ['amount', '1234', '1,2345|', '12345', '12,345|'],
  ['amount', '12345', '12|345', '12345', '12|,345'],
  ['amount', '15000.50', '15,000.5|', '15000.5', '15,000.5|'],
  ['amount', '15000.5', '15,9000.5|', '159000.5', '159,000.5|'],
  ['amount', '15000.50', '15,000.507|', '15000.50', '15,000.50|'],
  ['amount', '', '.|', '', '|'],
  ['amount', '0', '05|', '5', '5|'],
  ['amount', '999999999999999', '9|999,999,999,999,999', '999999999999999', '|999,999,999,999,999'],
  ['mobile', '', '081-234-56789|', '0812345678', '081- 234-5678|'],
  ['mobile', '081', '0812|', '0812', '081- 2|'],
  ['mobile', '0812', '081- |', '081', '081|'],
  ['workPhone', '02123456', '021-234-567|', '021234567', '02-123-4567|'],
  ['workPhone', '021234567', '02-9|123-4567', '021234567', '02|-123-4567'],
  ['workPhone', '0212345678', '021-234-567|', '021234567', '02-123-4567|'],
  ['postalCode', '', '10110 a|', '10110', '10110|'],
  ['name', '', 'O@n/-.|', 'On-.', 'On-.|'],
  ['address', '', '9/1 "#2," @\'|', "9/1 #2, '", "9/1 #2, '|"],
  ['date', '29022', '29/02/25|', '290225', '29/02/25|'],
  ['date', '2902', '29/0|', '290', '29/0|'],
  ['date', '29022567', '29/02/25678|', '29022567', '29/02/2567|'],
  ['text', 'a ', 'a  |b', 'a b', 'a |b'],
])('%s: %s becomes %s', (kind, before, typed, value, shown) => {
  const result = retype(typings[kind], before, typed.replace('|', ''), typed.indexOf('|'))
  expect(result.value).toBe(value)
  expect(`${result.shown.slice(0, result.caret)}|${result.shown.slice(result.caret)}`).toBe(shown)
})
