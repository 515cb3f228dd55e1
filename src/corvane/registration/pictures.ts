/** One of the pictures of a loan's registration. */
export function picture(name: string) {
  return `packages/corvane_loan_registration/lib/assets/images/${name}.svg`
}
