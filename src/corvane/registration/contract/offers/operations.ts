/*
 * Describes the two requests of the offer page: one reads the offers with the texts around them,
 * the other takes one of the offers.
 */
import { flag, integer, list, maybe, number, query, record, text } from '../../../../api/operation'
import { offerLines } from '../offerLines'

/**
 * The holder derives its offer types from this record, so a field renamed here must be renamed in
 * the cards too. The shortest tenor may be missing, the longest may not, and the texts come as key
 * and label pairs.
 */
export const getLoanOfferResult = query(
  'getLoanOfferResult',
  { preApplicationId: text, tilesVersion: text },
  record({
    preApplicationId: text,
    productGroup: text,
    productGroupName: text,
    offerExpiredDateTime: text,
    offerDisplaySection: record({
      header: text,
      details: list(record({ key: text, displayLabel: text })),
      remarks: record({ line1: text, line2: text }),
    }),
    offers: list(
      record({
        productType: text,
        isSelected: flag,
        productName: text,
        productImagePath: text,
        offerAmount: number,
        minTenor: maybe(integer),
        maxTenor: integer,
        interestRateMonth: number,
        interestRateYear: number,
        requiredPurposeOfLoan: flag,
        productDetails: record({ productLabel: text, details: offerLines }),
      }),
    ),
  }),
)

/** Takes one of the offers. The bank calls it a query, and keeps it. */
export const getLoanOfferSelection = {
  ...query('getLoanOfferSelection', {
    offerInfo: record({ preApplicationId: text, productType: text }),
  }),
  keeps: true,
}
