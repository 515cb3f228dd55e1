import type { Answers, Story } from '../story'
import { accountStories, usualAccount } from './account'
import { applicationStories, usualApplication } from './application'
import { coinsStories, usualCoins } from './coins'
import { contractStories, usualContract } from './contract'
import { customerStories, usualCustomer } from './customer'
import { documentStories } from './documents'
import { drawdownStories, usualDrawdown } from './drawdown'
import { landingStories, usualLanding } from './landing'
import type * as operations from './operations'
import { orderStories, usualOrder } from './order'
import { questionnaireStories, usualQuestionnaire } from './questionnaire'
import { repaymentStories, usualRepayment } from './repayment'
import { statementStories, usualStatements } from './statements'
import { uploadStories, usualUploads } from './uploads'

type Operations = typeof operations

/** What the bank answers where a story says nothing else. Each part of lending has a file of its own. */
export const usual = (): Answers<Operations> => ({
  ...usualLanding(),
  ...usualAccount(),
  ...usualApplication(),
  ...usualCustomer(),
  ...usualDrawdown(),
  ...usualOrder(),
  ...usualCoins(),
  ...usualQuestionnaire(),
  ...usualUploads(),
  ...usualContract(),
  ...usualRepayment(),
  ...usualStatements(),
})

export const stories: Story<Operations>[] = [
  ...landingStories,
  ...accountStories,
  ...applicationStories,
  ...customerStories,
  ...contractStories,
  ...repaymentStories,
  ...drawdownStories,
  ...orderStories,
  ...coinsStories,
  ...questionnaireStories,
  ...documentStories,
  ...uploadStories,
  ...statementStories,
]
