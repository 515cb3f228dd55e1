/*
 * Defines two calls to the bank, a query for the details of a document and a mutation that sends
 * off a request under its id.
 */
import {
  flag,
  maybe,
  mutation,
  once,
  query,
  record,
  text,
  textOrNull,
} from '../../../../api/operation'
import { terms } from '../../../../document/terms'

/**
 * The reply is the shared terms record plus a product type that may be missing.
 */
export const getDocumentDetail = query(
  'getDocumentDetail',
  {
    productType: text,
    documentType: text,
    custInfoDraftId: textOrNull,
    productGroup: textOrNull,
  },
  record({ ...terms.entries, productType: maybe(text) }),
)

/** Sends the request to the banks that the customer chose. */
export const submitTessavoRequest = once(
  mutation('submitTessavoRequest', { requestId: text, ndidTcAcceptFlag: flag }),
  ({ requestId }) => requestId,
)
