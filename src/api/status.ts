import * as v from 'valibot'
import { integer, record, text } from './operation'
import type { StatusBlock } from './readReply'

/** Odd ones must not hide the code. */
const words = v.fallback(v.nullish(text, ''), '')

/** The status of a reply that has a message for its developers, and no words for the customer. */
export const plainStatus = v.pipe(
  record({ code: integer, message: words }),
  v.transform(({ code, message }) => ({ code, head: '', desc: '', message })),
)

/** The status block of a service, by the names that it gives to its two texts. */
export function statusBlock(head: string, desc: string): StatusBlock {
  const success = 1000
  return {
    schema: v.pipe(
      record({ code: integer, [head]: words, [desc]: words }),
      v.transform((told) => ({
        code: told.code,
        head: String(told[head]),
        desc: String(told[desc]),
      })),
    ),
    success,
    write: (status) => ({
      code: status.code ?? success,
      [head]: status.head,
      [desc]: status.desc,
      // What replies without words for the customer have in their place.
      message: status.desc,
    }),
  }
}

/** How most of the bank's services tell of success. */
export const usualStatus = statusBlock('head', 'desc')
