/*
 * Declares the question for a request's result. The answer has the shared result fields plus the
 * ones listed here; a listed field replaces a shared one of the same name.
 */
import { flag, integer, maybe, query, record, text } from '../../../../api/operation'
import { requestResult } from '../../../../statement/status/requestResult'
import { tilesOr } from '../../../parts/tilesOr'

export const getTessavoRequestResult = query(
  'getTessavoRequestResult',
  { requestId: text, tilesVersion: tilesOr(null) },
  record({
    ...requestResult.entries,
    reRequestAllowPeriod: maybe(text),
    nextAvailableDate: maybe(text),
    coinEarnedAmount: maybe(integer),
    noticePeriod: maybe(integer),
    isPassedNoticePeriod: maybe(flag),
    flow: maybe(text),
  }),
)
