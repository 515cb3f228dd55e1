export const requestStatusSettings = {}
