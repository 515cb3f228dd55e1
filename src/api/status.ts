import * as v from 'valibot'
import { integer, record, text } from './operation'
import type { StatusReader } from './readReply'

/** Odd ones must not hide the code. */
const words = v.fallback(v.nullish(text, ''), '')

/** The status of a reply that has a message for its developers, and no words for the customer. */
export const plainStatus = v.pipe(
  record({ code: integer, message: words }),
  v.transform(({ code, message }) => ({ code, head: '', desc: message })),
)

/** How most of the bank's services tell of success. */
export const usualStatus: StatusReader = {
  schema: record({ code: integer, head: words, desc: words }),
  success: 1000,
}
