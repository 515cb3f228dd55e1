import * as v from 'valibot'
import { isFile, type Operation } from './operation'
import { plainStatus } from './status'

type Value = string | number | boolean | null | Value[] | Values
type Values = { [name: string]: Value | undefined }

/**
 * Arguments travel as literals inside the document; this is the only place that escapes them. A file travels
 * beside it, as the variable of its argument's name.
 */
function writeValue(value: Value): string {
  if (Array.isArray(value)) return `[${value.map(writeValue).join(', ')}]`
  if (value !== null && typeof value === 'object') return `{ ${writeArguments(value)} }`
  return JSON.stringify(value)
}

/** What isn't there isn't written: to the bank it's something else than null. */
function writeArguments(values: Values) {
  return Object.entries(values)
    .flatMap(([name, value]) =>
      value === undefined ? [] : `${name}: ${isFile(value) ? `$${name}` : writeValue(value)}`,
    )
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

/** One thing that the bank is asked. */
export interface Question {
  operation: Operation
  args: unknown
}

function writeField({ operation, args: values }: Question, usualStatus: v.GenericSchema) {
  const { name, arguments: schema, data, layout } = operation
  const args = writeArguments(v.parse(schema, values) as Values)
  const status = layout ? plainStatus : usualStatus
  const fields = layout?.includes('flat') ? data && fieldsOf(data) : data && { data }
  return `      ${name} ${args && `(${args}) `}{
        ${writeSelection({ status, ...fields })}
      }`
}

/** The files among the arguments, which travel beside the document. */
export function filesOf(questions: Question[]) {
  const all = questions.flatMap(({ args }) => Object.entries(Object(args)))
  return all.flatMap(([name, value]) => (isFile(value) ? [{ name, value }] : []))
}

/** Questions of one kind, in one request. */
export function writeDocument(questions: Question[], status: v.GenericSchema) {
  const variables = filesOf(questions).map(({ name }) => `$${name}: Upload`)
  return `    ${questions[0]?.operation.kind} ${variables.length ? `(${variables.join(', ')}) ` : ''}{
${questions.map((question) => writeField(question, status)).join('\n')}
    }
    `
}
