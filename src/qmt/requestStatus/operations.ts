import { integer, list, maybe, query, record, text } from '../../api/operation'

export const getTessavoRequestResult = query(
  'getTessavoRequestResult',
  { requestId: text },
  record({
    requestStatus: maybe(text),
    productId: maybe(text),
    platformReferenceId: maybe(text),
    refreshRateInSec: maybe(integer),
    refreshMaxLimit: maybe(integer),
    noOfRequestedAs: maybe(integer),
    noOfReceivedAs: maybe(integer),
    requestDetail: maybe(
      list(
        record({
          nodeId: maybe(text),
          status: maybe(text),
          companyCode: maybe(text),
          asAbbrevName: maybe(text),
          asAbbrevNameEn: maybe(text),
          asLogoPath: maybe(text),
          numberOfAccount: maybe(integer),
        }),
      ),
    ),
    requestStartTime: maybe(text),
    requestExpiredTime: maybe(text),
    requestExpiredInSec: maybe(integer),
    requestExpiredMinuteConfig: maybe(integer),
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
