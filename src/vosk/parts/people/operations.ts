import * as v from 'valibot'
import {
  type DataOf,
  flag,
  integer,
  list,
  maybe,
  mutation,
  once,
  query,
  record,
  text,
} from '../../../api/operation'
import { labelList } from '../labels'
import { texts } from '../schemas'

/** Somebody who borrows with the customer. */
const coborrower = record({
  coborrowerId: maybe(text),
  sortSequence: maybe(integer),
  ...texts('title', 'firstName', 'lastName', 'dateOfBirth', 'cid', 'mobileNumber', 'relationship'),
  ...texts('acceptFlag', 'type', 'monthlyIncome', 'extraMonthlyIncome', 'shareholder'),
  ...texts('occupationGroup'),
})

export type Coborrower = v.InferOutput<typeof coborrower>

/** Some lists don't tell what their people earn. */
export type Person = Partial<Coborrower>

export const nameOf = ({
  title,
  firstName,
  lastName,
}: Partial<Record<'title' | 'firstName' | 'lastName', string>>) =>
  [title, firstName, lastName].filter(Boolean).join(' ')

/** Who borrows with the customer, what all of them earn, and the texts around it. */
export const inquiryCreditLineIncrease = query(
  'inquiryCreditLineIncrease',
  { contentType: list(text), getContentFlag: flag, productType: text, applicationId: text },
  maybe(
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
  ),
)

/** What the bank tells of them, if anything. */
export type Borrowers = Partial<NonNullable<DataOf<typeof inquiryCreditLineIncrease.data>>>

export const deleteCoborrower = once(
  mutation('deleteCoborrower', {
    applicationId: text,
    coborrowerId: text,
    /** Whether all of them go. */
    deleteAllFlag: v.nullish(flag, null),
  }),
  ({ applicationId, coborrowerId }) => [applicationId, coborrowerId],
)
