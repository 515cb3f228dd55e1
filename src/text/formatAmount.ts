/** 1234.5 as "1,234.50". */
export function formatAmount(amount: number, digits = 2) {
  const [whole = '', fraction] = Math.abs(amount).toFixed(digits).split('.')
  const grouped = groupDigits(whole)
  const text = fraction ? `${grouped}.${fraction}` : grouped
  return amount < 0 ? `-${text}` : text
}

/** "1234" as "1,234". */
export function groupDigits(digits: string) {
  return digits.replace(/\B(?=(\d{3})+$)/g, ',')
}
