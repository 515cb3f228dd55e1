import type { DataOf } from '../../../api/operation'
import type { QuestionData } from './operations'

export type Question = NonNullable<DataOf<typeof QuestionData.data>>

/** What the bank says about the questions of a day. */
export interface Questions {
  /** How many there are. */
  limit?: number
  /** What an answer earns, by the kind of its question. */
  coins: { mcqSingleChoice?: number; textType?: number }
  first?: Question
}
