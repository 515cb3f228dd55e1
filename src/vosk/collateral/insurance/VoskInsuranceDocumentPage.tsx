import type { Page } from '../../../ui/Navigator'
import { notBuilt } from '../../notBuilt'

/** Shows what an insurance covers, to read and to keep. */
export const VoskInsuranceDocumentPage: Page<{
  /** A PDF in Base64. Nothing, or what isn't one, is told. */
  file: string | undefined
  done(): void
}> = notBuilt('VoskInsuranceDocumentPage')
