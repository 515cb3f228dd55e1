import * as v from 'valibot'

type Fields<E extends v.ObjectEntries> = v.ObjectSchema<E, undefined>

type List = v.ArraySchema<v.GenericSchema, undefined>

/** The schema of a reply's data: a record that every success brings, a record or list that it may bring, or none. */
export type DataSchema =
  | Fields<v.ObjectEntries>
  | v.NullishSchema<Fields<v.ObjectEntries> | List, () => undefined>
  | undefined

/**
 * One request to the bank, as data: the document, the strict reading of the reply and the types
 * follow from it.
 */
export interface Operation<
  A extends v.ObjectEntries = v.ObjectEntries,
  D extends DataSchema = DataSchema,
> {
  kind: 'query' | 'mutation'
  /** Whether the bank keeps what the customer has chosen by it: a later choice must arrive later, too. */
  keeps: boolean
  name: string
  /** In the order in which the document gives them. */
  arguments: Fields<A>
  data: D
  layout?: Layout
}

/**
 * How a reply is laid out where it isn't as usual: a `wordless` one says nothing to the customer, and a `flat` one has
 * its fields beside that status. A `silent` one is wordless, too, and needs no code to tell that all is well.
 */
type Layout = 'wordless' | 'flat' | 'silent' | 'silent flat'

/** An operation that the bank must not get twice. Nothing asks it: `Sender.send` sends it. */
export interface OnceOperation<
  A extends v.ObjectEntries = v.ObjectEntries,
  D extends DataSchema = DataSchema,
> extends Operation<A, D> {
  /** Tells things apart that may be sent beside each other. */
  once(args: ArgumentsOf<A>): unknown
  /** What the customer has chosen. The bank may have something, and yet not that. */
  choice(args: ArgumentsOf<A>): unknown
}

/** One that may be repeated. */
export type RepeatableOperation<A extends v.ObjectEntries, D extends DataSchema> = Operation<
  A,
  D
> & { once?: never }

export type ArgumentsOf<A extends v.ObjectEntries> = v.InferInput<Fields<A>>

export type DataOf<D extends DataSchema> = D extends v.GenericSchema ? v.InferOutput<D> : undefined

export function query<A extends v.ObjectEntries, D extends DataSchema = undefined>(
  name: string,
  args: A,
  data?: D,
  layout?: Layout,
): Operation<A, D> {
  return { kind: 'query', keeps: false, name, arguments: v.object(args), data: data as D, layout }
}

export function mutation<A extends v.ObjectEntries, D extends DataSchema = undefined>(
  name: string,
  args: A,
  data?: D,
  layout?: Layout,
): Operation<A, D> {
  return { ...query(name, args, data, layout), kind: 'mutation', keeps: true }
}

export function once<A extends v.ObjectEntries, D extends DataSchema>(
  operation: Operation<A, D>,
  thing: OnceOperation<A, D>['once'] = () => '',
  choice: OnceOperation<A, D>['choice'] = (args) => args,
): OnceOperation<A, D> {
  return { ...operation, once: thing, choice }
}

export const text = v.string()
export const flag = v.boolean()
export const number = v.number()
export const integer = v.pipe(v.number(), v.integer())
/** A number that some services write as a text. */
export const numeric = v.union([number, v.pipe(text, v.nonEmpty(), v.transform(Number), number)])
export const list = v.array
export const record = v.object

/** A value that a reply may leave out or send as null. */
export function maybe<const S extends v.GenericSchema>(schema: S) {
  return v.nullish(schema, () => undefined)
}

type Lenient<E extends v.ObjectEntries> = {
  [Name in keyof E]: v.SchemaWithFallback<v.NullishSchema<E[Name], () => undefined>, undefined>
}

/**
 * A record that never makes a reply unreadable: what is missing or of another type is left out. After money
 * has moved, the status alone tells whether it did.
 */
export function lenient<const E extends v.ObjectEntries>(entries: E) {
  const fields = Object.entries(entries).map(([name, schema]) => {
    return [name, v.fallback(maybe(schema), undefined)]
  })
  return v.fallback(maybe(record(Object.fromEntries(fields) as Lenient<E>)), undefined)
}

/** A text argument that the document gives as null when the caller has none. */
export const textOrNull = v.nullish(text, null)

/** A file that an operation sends. */
export interface FileArgument {
  fileName: string
  contentType: string
  bytes: Uint8Array
}

export function isFile(value: unknown): value is FileArgument {
  return Object(value).bytes instanceof Uint8Array
}

/** An argument of its own, in no list and no record. */
export const file = v.custom<FileArgument>(isFile)

/** An argument that is the same in every document. */
export function always(value: string) {
  return v.optional(text, value)
}
