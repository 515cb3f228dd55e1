import type { Choice } from '../../../ui/form/options'
import type { Page } from '../../../ui/Navigator'
import { notBuilt } from '../../notBuilt'

/** Lets the customer say who owns the home, and keeps it at the bank. Hands back the kind of ownership. */
export const VoskOwnershipSelectionPage: Page<{
  /** The applicant's, as the bank codes it. */
  maritalStatus: string
  done(ownership?: Choice): void
}> = notBuilt('VoskOwnershipSelectionPage')
