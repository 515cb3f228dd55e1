/*
 * Turns a service's validation schemas into a GraphQL schema that can be executed, with every
 * operation resolved by the same `answer` callback. Operations that share a name become one root
 * field: `merge` unites their argument and reply schemas, then `typeOf` translates the result into
 * input or output types. On a call, the resolver passes name, arguments and context to `answer`
 * and puts the status it gets back into the shape that the service's clients read.
 */
import {
  GraphQLBoolean,
  GraphQLFloat,
  GraphQLInputObjectType,
  type GraphQLInputType,
  GraphQLInt,
  GraphQLList,
  GraphQLObjectType,
  type GraphQLOutputType,
  GraphQLScalarType,
  GraphQLSchema,
  GraphQLString,
} from 'graphql'
import type { Operation } from '../../src/api/operation'
import type { Status } from '../../src/api/readReply'
import { plainStatus } from '../../src/api/status'
import type { Service } from './story'

/** A file that came beside the document. */
const Upload = new GraphQLScalarType({ name: 'Upload' })

interface SchemaParts {
  type: string
  wrapped?: SchemaParts
  item?: SchemaParts
  entries?: Record<string, SchemaParts>
  pipe?: { type: string }[]
}

/** What the module reads and sends, as the types of a GraphQL server. */
function typeOf<T>(
  schema: SchemaParts,
  name: string,
  makeRecord: (name: string, fields: Record<string, { type: T }>) => T,
): T | GraphQLScalarType | GraphQLList<never> {
  // Wrappers are looked through and no GraphQLNonNull is made, so a field left out of an answer
  // reads as null instead of failing the query.
  if (schema.wrapped) return typeOf(schema.wrapped, name, makeRecord)
  if (schema.item) return new GraphQLList(typeOf(schema.item, name, makeRecord) as never)
  // GraphQL needs a distinct name for each object type, so the path goes into it: field `bill` of
  // `getX` becomes `getX_bill`. A list hands its own name on to its items.
  if (schema.entries) {
    const fields = Object.entries(schema.entries).map(([field, inner]) => [
      field,
      { type: typeOf(inner, `${name}_${field}`, makeRecord) },
    ])
    return makeRecord(name, Object.fromEntries(fields))
  }
  if (schema.type === 'boolean') return GraphQLBoolean
  if (schema.type === 'custom') return Upload
  // Anything not recognised above, such as a choice between texts, is served as a string.
  if (schema.type !== 'number') return GraphQLString
  return schema.pipe?.some(({ type }) => type === 'integer') ? GraphQLInt : GraphQLFloat
}

const output = (schema: SchemaParts, name: string) =>
  typeOf<GraphQLOutputType>(schema, name, (name, fields) => new GraphQLObjectType({ name, fields }))

const input = (schema: SchemaParts, name: string) =>
  typeOf<GraphQLInputType>(
    schema,
    name,
    (name, fields) => new GraphQLInputObjectType({ name, fields }),
  )

/** Pages may ask for one operation each in its own way: the server knows all that any of them asks for. */
function merge(a: SchemaParts, b: SchemaParts): SchemaParts {
  if (a.wrapped) return merge(a.wrapped, b)
  if (b.wrapped) return merge(a, b.wrapped)
  if (a.item && b.item) return { type: 'array', item: merge(a.item, b.item) }
  // Where the two sides are not both lists or both objects, the first one wins.
  if (!a.entries || !b.entries) return a
  const entries = { ...a.entries }
  for (const [name, parts] of Object.entries(b.entries)) {
    // Fields known to one side are kept and shared ones merge in depth: {a, b} with {b, c} gives
    // {a, b, c}.
    entries[name] = entries[name] ? merge(entries[name], parts) : parts
  }
  return { type: 'object', entries }
}

/** A GraphQL server that has exactly the module's operations. `answer` is asked for each call. */
export function buildSchema<Context>(
  { operations, status, changes }: Pick<Service, 'operations' | 'status' | 'changes'>,
  answer: (
    operation: string,
    args: object,
    context: Context,
  ) => Partial<Status> & { data?: object },
) {
  const replyOf = ({ data, layout }: Operation) => {
    // A flat layout puts the fields of `data` beside the status, any other keeps them under
    // `data`. An operation without data adds nothing, as spreading undefined is harmless.
    const fields = layout?.includes('flat') ? (data as SchemaParts).entries : data && { data }
    return {
      type: 'object',
      entries: { status: layout ? plainStatus : status.schema, ...fields },
    } as SchemaParts
  }
  const root = (kind: Operation['kind']) => {
    const known = Object.values(operations).filter(
      ({ name }) => changes(name) === (kind === 'mutation'),
    )
    const fields = [...new Set(known.map(({ name }) => name))].map((name) => {
      const alike = known.filter((operation) => operation.name === name)
      // reduce needs no starting value, because each name was taken from `known` and so has at
      // least one operation.
      const args = alike.map((operation) => operation.arguments as SchemaParts).reduce(merge)
      return [
        name,
        {
          type: output(alike.map(replyOf).reduce(merge), name),
          args: Object.fromEntries(
            Object.entries(args.entries ?? {}).map(([argument, schema]) => [
              argument,
              { type: input(schema, `${name}_${argument}`) },
            ]),
          ),
          resolve(_root: unknown, given: object, context: Context) {
            const { data, ...told } = answer(name, given, context)
            // Some replies have their fields beside the status.
            return { ...data, data, status: status.write(told) }
          },
        },
      ]
    })
    // A schema needs both kinds, and a kind needs a field.
    const nothing = { type: GraphQLBoolean }
    return new GraphQLObjectType({ name: kind, fields: { nothing, ...Object.fromEntries(fields) } })
  }
  return new GraphQLSchema({ query: root('query'), mutation: root('mutation') })
}
