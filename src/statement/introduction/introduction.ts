/*
 * Describes the answer that serves both the introduction page and the question of where a request
 * stands: IntroductionPage draws its texts, while standing.ts goes by `routingFlow`.
 */
import type * as v from 'valibot'
import { integer, list, maybe, record, text } from '../../api/operation'

/**
 * Nearly everything here may be missing, so IntroductionSection checks each part before it draws
 * it.
 */
const section = record({
  sortSequence: maybe(text),
  subHeader: maybe(text),
  sheetCode: maybe(text),
  sheetLabel: maybe(text),
  subDescriptions: maybe(
    list(
      record({
        sortSequence: maybe(text),
        description: maybe(text),
        subDescription: maybe(text),
        subImagePath: maybe(text),
      }),
    ),
  ),
})

/** Where the customer's request stands, and what introduces a new one. */
export const introduction = record({
  requestId: maybe(text),
  requestStatus: maybe(text),
  productId: text,
  routingFlow: text,
  enrollmentFlag: text,
  introductionType: maybe(text),
  introImage: maybe(text),
  introHeader: maybe(text),
  introDescription: maybe(list(section)),
  requestStatementPeriod: maybe(integer),
  requestStatementFrom: maybe(text),
  requestStatementTo: maybe(text),
})

export type Introduction = v.InferOutput<typeof introduction>
/**
 * One item of `introDescription`, the unit that `onExplain` hands back to the page's owner.
 */
export type Section = v.InferOutput<typeof section>
