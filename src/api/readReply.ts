import * as v from 'valibot'
import { faultOf } from '../platform/readArguments'
import { maybe, type Operation, record } from './operation'
import { plainStatus } from './status'

/** The bank's own words about what it did or why it didn't; empty where it gave none. */
export interface Status {
  code: number
  head: string
  desc: string
  /** What a reply without words tells its developers. The customer never reads it. */
  message?: string
}

/** How one of the bank's services tells of success; the fields of its status block are part of every document. */
export interface StatusBlock {
  schema: v.GenericSchema<unknown, Status>
  success: number
  /** The block as the service sends it: a success, unless it says something else. */
  write(status: Partial<Status>): object
}

/** Why there is no answer of the bank. */
export type Failure =
  | 'request'
  | 'offline'
  | 'timeout'
  | 'connection'
  | 'certificate'
  | `http ${number}`
  | 'graphql'
  | 'reply'

const unsent: readonly Failure[] = ['request', 'offline', 'certificate']

/** Whether the bank has let nobody in. */
export function isLockedOut({ failed }: { failed?: Failure }) {
  return failed === 'http 401' || failed === 'http 403'
}

/** Whether the bank may have done what it was asked, though it didn't say so. */
export function isInDoubt({ failed }: { failed?: Failure }) {
  return failed !== undefined && !unsent.includes(failed) && !isLockedOut({ failed })
}

export type Reply<Data> =
  | { ok: true; data: Data; told?: Status }
  /** What stands beside a refusal counts only where its code says so. What can't be read isn't there. */
  | { ok: false; refused: Status; data?: Data; failed?: undefined }
  | { ok: false; refused?: undefined; data?: undefined; failed: Failure; detail?: string }

/** Reads a success as a whole or not at all, unless its data is `lenient`: one field of another type fails it. */
export function readReply(body: string, operation: Operation, status: StatusBlock): Reply<unknown> {
  const unreadable = (detail: string): Reply<never> => ({ ok: false, failed: 'reply', detail })
  let answer: {
    errors?: unknown
    data?: Record<string, { status?: unknown; data?: unknown } | null>
  } | null
  try {
    answer = JSON.parse(body)
  } catch {
    return unreadable('not JSON')
  }
  const { name, layout } = operation
  const schema = {
    status: layout ? plainStatus : status.schema,
    data: maybe(operation.data ?? v.any()),
  }
  const given = answer?.data?.[name]
  if (layout?.includes('silent') && given?.status) Object(given.status).code ??= status.success
  const told = layout?.includes('flat') && given ? { status: given.status, data: given } : given

  // The bank has answered, whatever stands beside it.
  const refused = v.safeParse(schema.status, told?.status)
  if (refused.success && refused.output.code !== status.success) {
    const beside = v.safeParse(schema.data, told?.data)
    const data = beside.success ? beside.output : undefined
    return { ok: false, refused: refused.output, data }
  }

  // A server tells of a field that it couldn't give as an error beside the others.
  const lenient = operation.data && 'fallback' in operation.data
  if (answer?.errors && !lenient) return { ok: false, failed: 'graphql' }
  const read = v.safeParse(record({ [name]: record(schema) }), { [name]: told })
  if (!read.success) return unreadable(faultOf(read.issues[0]))
  const { status: outcome, data } = read.output[name] as { status: Status; data: unknown }
  // What the bank says here tells of a success, and would mislead whoever reads why there is nothing.
  if (operation.data?.type === 'object' && !data) return unreadable('no data')
  return { ok: true, data, told: outcome }
}
