/** An account number of 10 or 15 digits in its groups, and masked only as far as its owner still knows it. */
export function formatAccount(number: string, masked: boolean) {
  return number
    .replace(/^(\d{3})(\d{3})(\d{3})(\d)$/, masked ? 'xxx-xxx$3-$4' : '$1-$2$3-$4')
    .replace(/^(\d{5})(\d{6})(\d{4})$/, masked ? '$1-xxxxxx-$3' : '$1-$2-$3')
}
