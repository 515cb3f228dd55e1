/*
 * Puts together the bank's usual answers for the home loan and the full list of its stories. The
 * files give an answer for each operation, and the modules of the stages then replace those that
 * need state or a calculation. Each call of usual() makes new state for the parts that are created
 * by a function.
 */
import type { Answers, Story } from '../story'
import { findPlaces } from './address'
import { adviceStories } from './advice'
import { applicantStories, person } from './applicant'
import { chatAnswers, chatStories } from './chat'
import { entryStories } from './entry'
import { followStories } from './follow'
import { fromFiles } from './fromFiles'
import { findHouses, homeStories, keepHome } from './home'
import * as operations from './operations'
import { owners } from './owners'
import { calculateLoan, confirmByPassword } from './submit'
import { people, togetherStories } from './together'
import { uploadStories, usualUploads } from './uploads'
import { work, workStories } from './work'

type Operations = typeof operations

/** What the bank answers where a story says nothing else. */
export function usual(): Answers<Operations> {
  // The same person is spread below and handed to keepHome, so a marital status told on one page
  // is seen on the other. Two separate persons would drift apart.
  const applicant = person()
  // Order decides here, as a later spread replaces an earlier one. The files have to come first,
  // or they would cover everything else.
  return {
    ...fromFiles(operations),
    ...findPlaces,
    ...chatAnswers,
    ...applicant,
    ...work(people()),
    ...findHouses,
    ...keepHome({}, applicant),
    ...owners(),
    ...calculateLoan,
    ...confirmByPassword(),
    ...usualUploads(),
  }
}

/** Each stage of the home loan has a file of its own. */
export const stories: Story<Operations>[] = [
  ...entryStories,
  ...adviceStories,
  ...chatStories,
  ...applicantStories,
  ...workStories,
  ...homeStories,
  ...followStories,
  ...uploadStories,
  ...togetherStories,
]
