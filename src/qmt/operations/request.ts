/*
 * Declares the operations that take one statement request from its identity check through
 * submission to its result, or to its cancelling or replacement. They are tied together by the
 * requestId that each takes as input. Submission replies with refresh figures, and the result may
 * bring them again along with the counts of banks asked and answered.
 */
import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'

/**
 * Bare input fields, not a record, so that an operation can take them as they are or spread them
 * beside its own. A field added here becomes an input of every operation below.
 */
const request = { requestId: text }

/**
 * Besides the shared requestId this takes specificReferenceId, which may be null.
 */
export const initiateTessavoRequest = query(
  'initiateTessavoRequest',
  { ...request, specificReferenceId: textOrNull },
  record({ referenceId: text, isNdidExist: flag, identityWording: text }),
)

export const ndidStatusChecking = query(
  'ndidStatusChecking',
  request,
  record({ isNdidExist: flag }),
)

/**
 * Both refresh figures are required here but optional in getTessavoRequestResult, so a caller can
 * keep these for when the result omits them.
 */
export const submitTessavoRequest = mutation(
  'submitTessavoRequest',
  request,
  record({ refreshRateInSec: integer, refreshMaxLimit: integer }),
)

/**
 * No reply shape is declared, so a caller has just the outcome to go by.
 */
export const cancelTessavoRequest = mutation('cancelTessavoRequest', request)

/** Reports that the customer has proved who they are. */
export const tessavoSubmitResponse = mutation('tessavoSubmitResponse', request)

/**
 * Every field may be absent, down to those of the inner lists. An absent count isn't zero: a
 * caller that shows noOfReceivedAs against noOfRequestedAs must first settle what to show without
 * them.
 */
export const getTessavoRequestResult = query(
  'getTessavoRequestResult',
  request,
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

/** Opens a new request in the place of one that came to nothing. */
export const requestNewTessavo = mutation('requestNewTessavo', request)
