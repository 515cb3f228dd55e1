import { maybe, query, record, text, textOrNull } from '../../../../api/operation'
import { terms } from '../../../../document/terms'

export const getDocumentDetail = query(
  'getDocumentDetail',
  {
    productType: textOrNull,
    productGroup: textOrNull,
    custInfoDraftId: textOrNull,
    documentType: text,
    flow: textOrNull,
    productId: textOrNull,
  },
  record({ ...terms.entries, productType: maybe(text), email: maybe(text) }),
)

const draft = { applicationDraftId: text, custInfoDraftId: text }
const result = { pollingInterval: maybe(text), pollingTimes: maybe(text), ncbJpeg: maybe(text) }

export const regisApplicationValidation = query(
  'regisApplicationValidation',
  draft,
  maybe(record({ applicationId: maybe(text), ...result })),
)

export const regisPreApplicationValidation = query(
  'regisPreApplicationValidation',
  draft,
  maybe(record({ preApplicationId: maybe(text), ...result })),
)
