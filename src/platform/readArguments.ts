import * as v from 'valibot'
import { type Arguments, HostError } from './bridge'

/** Reads what the host sends with a call; the host is told the field that is missing or of another type. */
export function readArguments<const S extends v.GenericSchema>(schema: S, args: Arguments) {
  const read = v.safeParse(schema, args)
  if (read.success) return read.output
  const field = v.getDotPath(read.issues[0])
  throw new HostError('invalidArgument', `${field} must be ${read.issues[0].expected}`)
}
