export const termsSettings = {}
