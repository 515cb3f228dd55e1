import { expect, test } from 'vitest'
import { findAccountName } from './findAccountName'

const account = (fields: string) => `{accountNo: 1234567890, accountName: Malee, ${fields}}`

test.each([
  ['nickName: Home, productType: 2, accountStatus: OPEN', 'Home'],
  ['nickName: null, productType: 3, accountStatus: PASSDUE1', 'Malee'],
  ['nickName: , productType: 2, accountStatus: OPEN', 'Malee'],
  ['nickName: Home, productType: 1, accountStatus: OPEN', ''],
  ['nickName: Home, productType: 2, accountStatus: CLOSED', ''],
])('an account with %s is called "%s"', (fields, name) => {
  const accounts = ['1234567890', '{accountNo: 2}', account(fields)]
  expect(findAccountName(accounts, '1234567890')).toBe(name)
  expect(findAccountName(accounts, '9999999999')).toBe('')
})
