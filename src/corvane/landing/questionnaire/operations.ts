import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  numeric,
  once,
  query,
  record,
  text,
} from '../../../api/operation'

export const QuestionDailyQuota = query(
  'QuestionDailyQuota',
  { productId: text },
  maybe(record({ isQuotaCompleted: maybe(flag) })),
  'wordless',
)

/** How many questions there are a day, and how many coins each kind earns. */
export const QuestionConfiguration = query(
  'QuestionConfiguration',
  { productId: text },
  maybe(
    record({
      dailyQuestionLimit: maybe(integer),
      coinsMapping: maybe(record({ mcqSingleChoice: maybe(numeric), textType: maybe(numeric) })),
    }),
  ),
  'wordless',
)

/** The question that follows another one, or the first of the day. */
export const QuestionData = query(
  'QuestionData',
  { productId: text, questionId: text },
  maybe(
    record({
      questionId: maybe(text),
      questionCategory: maybe(text),
      question: maybe(text),
      options: maybe(list(record({ optionId: maybe(text), description: maybe(text) }))),
    }),
  ),
  'wordless',
)

/** Keeps an answer. The last one of the day brings the coins. */
export const SaveUserResponse = once(
  mutation(
    'SaveUserResponse',
    {
      questionId: text,
      answerId: text,
      answerDescription: text,
      isLastQuestion: flag,
      productId: text,
    },
    record({ coinsEarned: maybe(numeric) }),
    'silent flat',
  ),
  ({ questionId }) => questionId,
  // What is answered can't be answered otherwise.
  () => '',
)
