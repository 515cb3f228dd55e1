/** By the bank's code of a marital status. Whoever is married without papers counts too. */
export const hasSpouse = (maritalStatus = '') => /^[MNR]$/.test(maritalStatus)
