import * as v from 'valibot'
import { isFile, type Operation } from './operation'

type Value = string | number | boolean | null | Value[] | Values
type Values = { [name: string]: Value }

/**
 * Arguments travel as literals inside the document; this is the only place that escapes them. A file travels
 * beside it, as the variable of its argument's name.
 */
function writeValue(value: Value): string {
  if (Array.isArray(value)) return `[${value.map(writeValue).join(', ')}]`
  if (value !== null && typeof value === 'object') return `{ ${writeArguments(value)} }`
  return JSON.stringify(value)
}

function writeArguments(values: Values) {
  return Object.entries(values)
    .map(([name, value]) => `${name}: ${isFile(value) ? `$${name}` : writeValue(value)}`)
    .join(', ')
}

/** Asks for exactly the fields that the schemas read. */
function writeSelection(entries: v.ObjectEntries): string {
  return Object.entries(entries)
    .map(([name, schema]) => {
      const fields = fieldsOf(schema)
      return fields ? `${name} { ${writeSelection(fields)} }` : name
    })
    .join(', ')
}

/** The fields of a record, also of one in a list or one that may be missing. */
function fieldsOf(schema: object): v.ObjectEntries | undefined {
  if ('wrapped' in schema) return fieldsOf(schema.wrapped as object)
  if ('item' in schema) return fieldsOf(schema.item as object)
  return 'entries' in schema ? (schema.entries as v.ObjectEntries) : undefined
}

export function writeDocument(operation: Operation, values: unknown, status: v.GenericSchema) {
  const { kind, name, arguments: schema, data } = operation
  const given = v.parse(schema, values) as Values
  const args = writeArguments(given)
  const files = Object.keys(given).filter((name) => isFile(given[name]))
  const variables = files.map((name) => `$${name}: Upload`).join(', ')
  return `    ${kind} ${variables && `(${variables}) `}{
      ${name} ${args && `(${args}) `}{
        ${writeSelection({ status, ...(data && { data }) })}
      }
    }
    `
}
