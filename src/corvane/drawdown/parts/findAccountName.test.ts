import { expect, test } from 'vitest'
import { findAccountName } from './findAccountName'

const owned = { accountNo: '1234567890', accountName: 'Malee' }

test.each([
  [{ nickName: 'Home', productType: '2', accountStatus: 'OPEN' }, 'Home'],
  [{ nickName: null, productType: 3, accountStatus: 'PASSDUE1' }, 'Malee'],
  [{ nickName: '', productType: '2', accountStatus: 'OPEN' }, 'Malee'],
  [{ nickName: 'Home', productType: '1', accountStatus: 'OPEN' }, ''],
  [{ nickName: 'Home', productType: '2', accountStatus: 'CLOSED' }, ''],
])('an account with %j is called "%s", as a record and as a text', (fields, name) => {
  const account = { ...owned, ...fields }
  const text = Object.entries(account).map(([name, value]) => `${name}: ${value}`)
  for (const given of [account, `{${text.join(', ')}}`]) {
    const accounts = ['1234567890', null, { accountNo: '2' }, given]
    expect(findAccountName(accounts, '1234567890')).toBe(name)
    expect(findAccountName(accounts, '9999999999')).toBe('')
  }
})
