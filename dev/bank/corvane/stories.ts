import type { Answers, Story } from '../story'
import { applicationStories, usualApplication } from './application'
import { landingStories, usualLanding } from './landing'
import type * as operations from './operations'
import { statementStories, usualStatements } from './statements'

type Operations = typeof operations

/** What the bank answers where a story says nothing else. Each part of lending has a file of its own. */
export const usual = (): Answers<Operations> => ({
  ...usualLanding(),
  ...usualApplication(),
  ...usualStatements(),
})

export const stories: Story<Operations>[] = [
  ...landingStories,
  ...applicationStories,
  ...statementStories,
]
