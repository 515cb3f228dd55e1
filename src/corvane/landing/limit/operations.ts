/*
 * Declares the calls for credit limit offers: reading how one product's offer stands, listing
 * offers together with their terms, and accepting a chosen set. Each declaration pairs the
 * operation's name with the shape of its variables and of its reply. The prodPackageId and
 * creditOfferId of a listed offer are what the accepting call sends back.
 */
import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  number,
  once,
  query,
  record,
  text,
} from '../../../api/operation'

/**
 * Shared by both queries, so a change here alters the variables of both. Neither field is a maybe,
 * so a caller has to give the two of them.
 */
const request = { LimitOffer: record({ prodPackageId: text, tilesVersion: text }) }

/** How the offer of a product stands. */
export const getLimitOfferData = query(
  'getLimitOfferData',
  request,
  maybe(
    record({
      currentCreditLimit: maybe(number),
      newCreditLimit: maybe(number),
      monthlyInterestRate: maybe(number),
      yearlyInterestRate: maybe(number),
      offerEffectiveDate: maybe(text),
      offerExpiryDate: maybe(text),
      creditOfferId: maybe(text),
      existingLevel: maybe(text),
      newLevel: maybe(text),
      limitStatus: maybe(text),
      creditOfferStatus: maybe(text),
    }),
  ),
)

/** What the customer can accept, also of their other products. */
export const getLimitOfferList = query(
  'getLimitOfferList',
  request,
  record({
    offer: maybe(
      list(
        record({
          prodPackageId: text,
          isAcceptedOffer: flag,
          imagePath: text,
          productName: text,
          currentCreditLimit: number,
          newCreditLimit: number,
          monthlyInterestRate: number,
          yearlyInterestRate: number,
          offerEffectiveDate: text,
          offerExpiryDate: text,
          offerRemainingDay: integer,
          creditOfferId: text,
          creditOfferStatus: text,
          existingLevel: maybe(text),
          newLevel: maybe(text),
          limitStatus: text,
          content: record({
            interestRateDescription: maybe(list(record({ sortSequence: text, description: text }))),
            floatRateDescription: maybe(text),
            remark: maybe(text),
          }),
        }),
      ),
    ),
    termAndCond: record({ header: text, description: text }),
  }),
)

/**
 * Takes a list, so several offers can be accepted in one call. Both ids are required here;
 * getLimitOfferList declares them as plain text, while getLimitOfferData has creditOfferId only as
 * a maybe.
 */
export const acceptCreditLimitOfferList = once(
  mutation(
    'acceptCreditLimitOfferList',
    { LimitOffer: record({ Offer: list(record({ prodPackageId: text, creditOfferId: text })) }) },
    maybe(record({ creditLimitMessage: maybe(text) })),
    'wordless',
  ),
)
