import * as v from 'valibot'
import { integer, record, text } from './operation'
import type { StatusReader } from './readReply'

/** Odd ones must not hide the code. */
const words = v.fallback(v.nullish(text, ''), '')

/** How most of the bank's services tell of success. */
export const usualStatus: StatusReader = {
  schema: record({ code: integer, head: words, desc: words }),
  success: 1000,
}
