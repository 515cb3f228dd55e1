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
} from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { coborrower } from '../../parts/people/operations'
import { texts } from '../../parts/schemas'

/** Who borrows with the customer, what all of them earn, and the texts around it. */
export const inquiryCreditLineIncrease = query(
  'inquiryCreditLineIncrease',
  { contentType: list(text), getContentFlag: flag, productType: text, applicationId: text },
  record({
    labelList,
    voskCommonConfiguration: maybe(
      list(record(texts('groupName', 'keyName', 'keyVersion', 'textArea', 'remark'))),
    ),
    voskProductIntroduction: maybe(
      list(
        record({
          ...texts('productType', 'name', 'description', 'remark', 'remarkDetail'),
          photo: maybe(record(texts('mimeType', 'data'))),
          groupProductKey: maybe(text),
        }),
      ),
    ),
    ...texts('monthlyIncome', 'extraMonthlyIncome', 'shareholder', 'occupationGroup'),
    coborrower: maybe(list(coborrower)),
    maxCoborrower: maybe(integer),
  }),
)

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
