/** By the applicant's marital status, which is one whole code here. Whoever is married without papers counts too. */
export const hasSpouse = (maritalStatus: string) => /^[MNR]$/.test(maritalStatus)
