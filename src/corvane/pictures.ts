/** One of lending's own pictures. */
export function picture(name: string) {
  return `packages/corvane_loan_service/lib/assets/images/${name}.svg`
}
