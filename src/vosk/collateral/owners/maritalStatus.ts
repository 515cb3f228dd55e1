/** By the applicant's marital status, which is one whole code here. Whoever is married without papers counts too. */
export const hasSpouse = (maritalStatus = '') => /^[MNR]$/.test(maritalStatus)

/** Stands for the applicant's husband or wife among the relationships. */
const spouse = '7'

/** Whether an owner may be this to the applicant. */
export const allows = (maritalStatus: string | undefined, relationship: string | undefined) =>
  hasSpouse(maritalStatus) || relationship !== spouse

/** Whether the applicant may own a new home in this way. In some, their spouse has a part. */
export const opensTo = (maritalStatus: string | undefined, ownership: string | undefined) =>
  hasSpouse(maritalStatus) || !['2', '4'].includes(ownership ?? '')
