import * as v from 'valibot'
import { query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

const application = { applicationId: text, productType: text }

/** What the customer allows the credit bureau to tell the bank. Nobody can agree to an empty text. */
export const inquiryNcbConsentInformation = query(
  'inquiryNcbConsentInformation',
  application,
  record({ templateNcb: v.pipe(text, v.nonEmpty()) }),
)

/** The consent as it was given. */
export const inquiryNcbSlipInformation = query(
  'inquiryNcbSlipInformation',
  application,
  record(texts('templateNcb')),
)

export const inquiryNcbSlipJpg = query(
  'inquiryNcbSlipJpg',
  application,
  record(texts('ncbImageData', 'fileType')),
)
