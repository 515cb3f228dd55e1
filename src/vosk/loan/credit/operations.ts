/*
 * Carries the incomes to the bank; null stands for a figure that isn't asked of somebody with that
 * kind of work.
 */
import { list, mutation, record, text, textOrNull } from '../../../api/operation'

export const postCreditLineIncrease = mutation('postCreditLineIncrease', {
  applicationId: text,
  monthlyIncome: textOrNull,
  extraMonthlyIncome: textOrNull,
  shareholder: textOrNull,
  coborrower: list(
    record({
      coborrowerId: textOrNull,
      monthlyIncome: textOrNull,
      extraMonthlyIncome: textOrNull,
      shareholder: textOrNull,
    }),
  ),
})
