/** Whether the last of thirteen digits fits the others, as on a Thai identity card. */
export function isCitizenId(id: string) {
  if (!/^\d{13}$/.test(id)) return false
  const sum = Array.from(id.slice(0, 12)).reduce(
    (sum, digit, place) => sum + Number(digit) * (13 - place),
    0,
  )
  return (11 - (sum % 11)) % 10 === Number(id[12])
}
