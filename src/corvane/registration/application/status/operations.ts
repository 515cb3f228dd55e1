/*
 * Declares the two status queries, one for a pre-application and one for an application, each with
 * its variables and the shape of its reply. Both can be asked by an id or a deeplink id, and
 * either may be null.
 */
import { flag, integer, maybe, query, record, text, textOrNull } from '../../../../api/operation'

/**
 * Spread into both replies. The values are text, so they need converting before anyone counts with
 * them.
 */
const polling = { pollingInterval: text, pollingTimes: text }

export const getPreApplicationStatus = query(
  'getPreApplicationStatus',
  { preApplicationId: textOrNull, deeplinkId: textOrNull },
  record({
    preApplicationStatus: text,
    productGroup: maybe(text),
    returnDate: maybe(text),
    preApplicationId: text,
    requiredProductRecommend: maybe(flag),
    totalOffers: maybe(integer),
    ...polling,
    applicationId: maybe(text),
  }),
)

export const getApplicationStatus = query(
  'getApplicationStatus',
  { applicationId: textOrNull, deeplinkId: textOrNull },
  record({
    applicationStatus: text,
    returnDate: maybe(text),
    productGroup: text,
    prodPackageId: text,
    productName: text,
    applicationId: text,
    ...polling,
    serviceNumber: maybe(text),
    serviceNumberType: maybe(text),
    ref1: maybe(text),
    ref2: maybe(text),
    ref3: maybe(text),
  }),
)
