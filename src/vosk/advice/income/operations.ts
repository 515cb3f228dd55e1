/*
 * Declares the query that loads each borrower's known income and the mutation that sends the new
 * figures for all of them at once.
 */
import * as v from 'valibot'
import {
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { texts } from '../../parts/schemas'

/**
 * `adviceInfo` holds the customer and the co-borrowers in one list, told apart by `borrowerType`.
 * The whole list may be missing.
 */
export const inquiryPreautoAdviceIncreaseIncome = query(
  'inquiryPreautoAdviceIncreaseIncome',
  { leadsAppId: text, productType: text },
  record({
    adviceInfo: maybe(
      list(
        record({
          ...texts('pqFlag', 'selectedOccupationGroup', 'selectedIncome', 'selectedExtraIncome'),
          ...texts('selectedPercentageOfShareholder', 'addMoreIncomeFlag', 'borrowerType'),
          ...texts('title', 'firstName', 'lastName', 'birthdate', 'mobileNumber', 'citizenId'),
          coborrowerId: maybe(text),
          sortSequence: maybe(integer),
        }),
      ),
    ),
    labelList,
  }),
)

/**
 * A missing share becomes null, so the request carries the field either way.
 */
const share = v.nullish(v.number(), null)

/**
 * The customer's figures stand at the top level and the co-borrowers' in a list, which may be
 * empty. The income amounts must be text for everybody, while a co-borrower's personal details may
 * be null.
 */
export const postPreautoAdviceIncreaseIncome = mutation('postPreautoAdviceIncreaseIncome', {
  leadsAppId: text,
  monthlyIncome: text,
  extraMonthlyIncome: text,
  shareholder: share,
  selectedOccupationGroup: text,
  coborrower: list(
    record({
      coborrowerId: textOrNull,
      sortSequence: v.nullish(integer, null),
      selectedOccupationGroup: textOrNull,
      title: textOrNull,
      firstName: textOrNull,
      lastName: textOrNull,
      birthdate: textOrNull,
      mobileNumber: textOrNull,
      citizenId: textOrNull,
      monthlyIncome: text,
      extraMonthlyIncome: text,
      shareholder: share,
    }),
  ),
})
