/** A mobile number as it may be shown: "0812345678" is "xxx-xxx-5678". */
export function maskMobile(number: string) {
  return number.length === 10 ? `xxx-xxx-${number.slice(-4)}` : number
}
