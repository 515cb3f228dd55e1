import type * as v from 'valibot'
import { integer, list, maybe, record, text } from '../../api/operation'

/** Where a request stands, as the statement services tell of it. */
export const requestResult = record({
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
})

export type RequestResult = Partial<v.InferOutput<typeof requestResult>>

/** Whether every bank that was asked has answered. */
export function allArrived(result: RequestResult) {
  return (result.noOfRequestedAs ?? 0) === (result.noOfReceivedAs ?? 0)
}

/** Which banks have delivered, as analytics want to hear of it. */
export function describeDelivery({ requestDetail = [] }: RequestResult) {
  const banks = requestDetail.filter(({ status }) => status === 'SUCCESS')
  return {
    number_of_success_accounts: banks.map((bank) => bank.numberOfAccount ?? '').join('|'),
    success_bank_name: banks.map((bank) => bank.asAbbrevNameEn ?? '').join('|'),
  }
}
