import * as v from 'valibot'
import { type Arguments, HostError } from './bridge'

/** Reads what the host sends with a call; the host is told the field that is missing or of another type. */
export function readArguments<const S extends v.GenericSchema>(schema: S, args: Arguments) {
  const read = v.safeParse(schema, args)
  if (read.success) return read.output
  throw new HostError('invalidArgument', faultOf(read.issues[0]))
}

/** Names a field and what is wrong with it. Its value may be the customer's, and isn't told. */
export function faultOf(issue: v.BaseIssue<unknown>) {
  const { input, kind, expected } = issue
  const wrong = kind === 'schema' ? `must be ${expected}` : 'can’t be read'
  return `${v.getDotPath(issue)} ${input == null ? 'is missing' : wrong}`
}
