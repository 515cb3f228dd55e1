export const selectAsSettings = {}
