/** By the applicant's marital status, which is one whole code here. Whoever is married without papers counts too. */
export const hasSpouse = (maritalStatus = '') => /^[MNR]$/.test(maritalStatus)

/** Whether the applicant may own a new home in this way. In some, their spouse has a part. */
export const opensTo = (maritalStatus: string | undefined, ownership: string | undefined) =>
  hasSpouse(maritalStatus) || !['2', '4'].includes(ownership ?? '')
