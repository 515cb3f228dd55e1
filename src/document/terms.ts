import type * as v from 'valibot'
import { flag, maybe, record, text } from '../api/operation'

/** Terms, as the bank's services tell where to find them. */
export const terms = record({
  documentType: text,
  contentSource: text,
  content: maybe(text),
  pdfPath: maybe(text),
  path: maybe(text),
  version: maybe(text),
  isConsentRequired: flag,
})

export type Terms = v.InferOutput<typeof terms>
