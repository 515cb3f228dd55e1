import type { Answers, Story } from '../story'
import { findPlaces } from './address'
import { applicantStories } from './applicant'
import { entryStories } from './entry'
import { fromFiles } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

/** What the bank answers where a story says nothing else. */
export const usual = (): Answers<Operations> => ({ ...fromFiles(operations), ...findPlaces })

/** Each stage of the home loan has a file of its own. */
export const stories: Story<Operations>[] = [...entryStories, ...applicantStories]
