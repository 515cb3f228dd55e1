import { query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

/** The code with which the customer pays for the appraisal. */
export const inquiryQrAppraisal = query(
  'inquiryQrAppraisal',
  { leadsAppId: text },
  record(texts('qrCode', 'qrAmount', 'newAppointedDate')),
)
