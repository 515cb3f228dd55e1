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
import type * as v from 'valibot'
import type { Operation } from '../../src/api/operation'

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
  if (schema.wrapped) return typeOf(schema.wrapped, name, makeRecord)
  if (schema.item) return new GraphQLList(typeOf(schema.item, name, makeRecord) as never)
  if (schema.entries) {
    const fields = Object.entries(schema.entries).map(([field, inner]) => [
      field,
      { type: typeOf(inner, `${name}_${field}`, makeRecord) },
    ])
    return makeRecord(name, Object.fromEntries(fields))
  }
  if (schema.type === 'boolean') return GraphQLBoolean
  if (schema.type === 'custom') return Upload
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

/** A GraphQL server that has exactly the module's operations. `answer` is asked for each call. */
export function buildSchema<Context>(
  operations: Operation[],
  status: v.GenericSchema,
  answer: (operation: string, args: object, context: Context) => unknown,
) {
  const root = (kind: Operation['kind']) => {
    const fields = operations
      .filter((operation) => operation.kind === kind)
      .map(({ name, arguments: args, data }) => [
        name,
        {
          type: output(
            { type: 'object', entries: { status, ...(data && { data }) } } as SchemaParts,
            name,
          ),
          args: Object.fromEntries(
            Object.entries(args.entries).map(([argument, schema]) => [
              argument,
              { type: input(schema as SchemaParts, `${name}_${argument}`) },
            ]),
          ),
          resolve: (_root: unknown, given: object, context: Context) =>
            answer(name, given, context),
        },
      ])
    // A schema needs both kinds, and a kind needs a field.
    const nothing = { type: GraphQLBoolean }
    return new GraphQLObjectType({ name: kind, fields: { nothing, ...Object.fromEntries(fields) } })
  }
  return new GraphQLSchema({ query: root('query'), mutation: root('mutation') })
}
