/**
 * The name of one of the customer's own accounts, or an empty text. The host hands each account over as a text:
 * "{accountNo: 1234567890, nickName: Home, accountName: Malee, productType: 2, accountStatus: OPEN}".
 */
export function findAccountName(accounts: string[], number: string) {
  const known = accounts
    .map((text) => text.slice(1, -1).split(','))
    .map((fields) => Object.fromEntries(fields.map((field) => field.split(':').map(trim))))
    .find(({ accountNo, productType, accountStatus }) => {
      return (
        accountNo === number &&
        /^[23]$/.test(productType) &&
        /^(OPEN|PASSDUE1)$/.test(accountStatus)
      )
    })
  // What has no name is called "null".
  return [known?.nickName, known?.accountName].find((name) => name && name !== 'null') ?? ''
}

const trim = (text: string) => text.trim()
