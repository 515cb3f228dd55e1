import * as v from 'valibot'
import { integer, record, text } from '../../api/operation'
import type { StatusReader } from '../../api/readReply'

const words = v.nullish(text, '')

/** How the statement service tells of success. */
export const statementStatus: StatusReader = {
  schema: record({ code: integer, head: words, desc: words }),
  success: 1000,
}
