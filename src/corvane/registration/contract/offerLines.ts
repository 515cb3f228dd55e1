import { integer, list, maybe, record, text } from '../../../api/operation'

/** What the bank writes below the amount of an offer. The sequence tells what a line is about. */
export const offerLines = list(record({ sortSequence: integer, description: maybe(text) }))
