/** A telephone number that the bank has, without the signs between its digits. An extension stays as it came. */
export const bankPhone = (number = '') => number.replace(/[\s().-]/g, '')
