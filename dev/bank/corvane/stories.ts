import type { Answers, Story } from '../story'
import { accountStories, usualAccount } from './account'
import type * as operations from './operations'

type Operations = typeof operations

/** What the bank answers where a story says nothing else. Each part of lending has a file of its own. */
export const usual = (): Answers<Operations> => ({
  getLoanRepaymentData: (_call, { prodPackageId }) => ({
    data: {
      prodPackageId,
      billerId: '0994000165501',
      paymentFullAmount: 1500.5,
      paymentPaidOff: 42000,
      ref1: '1102003004',
      ref2: '0014',
      repaymentDate: '2027-01-05',
      systemDate: '2026-12-30',
      glPartnerId: 'GL01',
    },
  }),
  ...usualAccount,
})

export const stories: Story<Operations>[] = [
  { name: 'lending', deepLink: 'radezi://landing/landing?source=home', answers: {} },
  ...accountStories,
]
