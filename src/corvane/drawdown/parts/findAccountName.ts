/**
 * The name of one of the customer's own accounts, or an empty text. The host hands each account over as a record,
 * or as its text: "{accountNo: 1234567890, nickName: Home, accountName: Malee, productType: 2, accountStatus: OPEN}".
 */
export function findAccountName(accounts: unknown[], number: string) {
  const known = accounts
    .map((account) => (typeof account === 'string' ? readFields(account) : Object(account)))
    .find(({ accountNo, productType, accountStatus }) => {
      return (
        String(accountNo) === number &&
        /^[23]$/.test(productType) &&
        /^(OPEN|PASSDUE1)$/.test(accountStatus)
      )
    })
  // In a text, what has no name is called "null".
  const names = [known?.nickName, known?.accountName]
  return String(names.find((name) => name && name !== 'null') ?? '')
}

function readFields(text: string): Record<string, string> {
  const fields = text.slice(1, -1).split(',')
  return Object.fromEntries(fields.map((field) => field.split(':').map((part) => part.trim())))
}
