/*
 * Describes what the purpose page asks of the bank: the earlier answers, the two lists of choices,
 * and the request that keeps the new answers.
 */
import { integer, list, maybe, query, record, text, textOrNull } from '../../../../api/operation'

/**
 * Common to purposes and businesses; the latter add one field by spreading its entries.
 */
const option = record({ code: text, language: text, description: text, sortSequence: integer })

/** What the customer has answered before. */
export const getCustomerPurposeOfLoan = query(
  'getCustomerPurposeOfLoan',
  { preApplicationId: text },
  maybe(record({ purposeOfLoanCode: maybe(text), typeOfBusinessCode: maybe(text) })),
)

/**
 * Takes the code saved before, which may be missing for a customer who hasn't answered yet.
 */
export const getPurposeOfLoanLists = query(
  'getPurposeOfLoanLists',
  { purposeOfLoanCode: textOrNull, productType: text },
  maybe(record({ purposeOfLoanList: list(option) })),
)

/**
 * The holder sends the product type alone here, which the nullable code allows for.
 */
export const getTypeOfBusinessLists = query(
  'getTypeOfBusinessLists',
  { typeOfBusinessCode: textOrNull, productType: text },
  maybe(record({ typeOfBusinessList: list(record({ ...option.entries, isicDescription: text })) })),
)

/** Keeps the customer's answers, though the bank calls it a query. */
export const getCustomerPurposeOfLoanSelection = {
  ...query('getCustomerPurposeOfLoanSelection', {
    purposeInfo: record({
      preApplicationId: text,
      productType: text,
      purposeOfLoanCode: text,
      typeOfBusinessCode: text,
    }),
  }),
  keeps: true,
}
