import type { Words } from '../journey/Journey'

/** What brought the customer to a loan, such as a bill of another service. The pages up to the landing hand it on. */
export interface LoanEntry {
  entryAction?: string
  entryProduct?: string
  serviceNumberType?: string
  serviceNumber?: string
  amount?: string
  ref1?: string
  ref2?: string
  ref3?: string
  loanAccNo?: string
  scanToken?: string
}

export interface LandingInput extends LoanEntry {
  prodPackageId?: string
  /** Whether the customer has just set up their repayment, and reads so. */
  isSetUp?: boolean
  /** What the customer reads when the landing can't be shown and the bank doesn't say why. */
  failure?: Words
}
