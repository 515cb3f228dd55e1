import type * as v from 'valibot'
import type { HttpRequest } from '../platform/platform'
import { filesOf, type Question, writeDocument } from './writeDocument'

/** What a request carries: a JSON text, or a form when files go with it. The host names a form's content type. */
export function writeContent(
  questions: Question[],
  status: v.GenericSchema,
): Pick<HttpRequest, 'headers' | 'body' | 'form'> {
  const query = writeDocument(questions, status)
  const files = filesOf(questions)
  if (!files.length) {
    return { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify({ query }) }
  }
  const variables = Object.fromEntries(files.map(({ name }) => [name, null]))
  const map = Object.fromEntries(files.map(({ name }, place) => [place, [`variables.${name}`]]))
  return {
    headers: {},
    form: [
      { name: 'operations', value: JSON.stringify({ query, variables }) },
      { name: 'map', value: JSON.stringify(map) },
      ...files.map(({ value }, place) => ({ name: String(place), ...value })),
    ],
  }
}
