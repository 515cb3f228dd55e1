import { Form } from '../../../ui/form/Form'
import type { VoskJourney } from '../../VoskJourney'

interface Answer {
  company: string
  /** Nothing where only the bank tells that a loan was accepted: that may have been another employer's. */
  flag?: 'Y' | 'N'
}

/** Whose loan the applicant has answered last, and how. The bank keeps the answer, and not for which employer it was. */
export const answeredLoan = (journey: VoskJourney) =>
  journey.resume('packageLoan', new Form<{ last?: Answer }>({}, { last: { untold: true } })).fields
    .last
