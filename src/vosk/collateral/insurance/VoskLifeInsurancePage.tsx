import type { Page } from '../../../ui/Navigator'
import { notBuilt } from '../../notBuilt'

/** Tells what the credit life insurance covers. */
export const VoskLifeInsurancePage: Page<{ done(): void }> = notBuilt('VoskLifeInsurancePage')
