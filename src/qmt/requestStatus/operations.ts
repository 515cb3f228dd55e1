/*
 * Declares the query for the state of one request, identified by its id.
 */
import { list, maybe, query, record, text } from '../../api/operation'
import { requestResult } from '../../statement/status/requestResult'

/**
 * Spreading the shared entries keeps the answer usable by helpers such as `allArrived`; the fields
 * added here may be missing.
 */
export const getTessavoRequestResult = query(
  'getTessavoRequestResult',
  { requestId: text },
  record({
    ...requestResult.entries,
    recommendNextRequestDay: maybe(text),
    updatedDatetime: maybe(text),
    productList: maybe(
      list(
        record({
          id: maybe(text),
          nameTh: maybe(text),
          nameEn: maybe(text),
          warnMsg: maybe(text),
        }),
      ),
    ),
    callbackDeeplink: maybe(text),
    introductionDeeplink: maybe(text),
  }),
)
