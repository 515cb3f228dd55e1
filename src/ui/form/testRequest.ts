import type { Field, Form } from './Form'

/** The fields that a request is made without, though the form sends them. */
export function forgottenBy<Values extends object>(request: () => unknown, form: Form<Values>) {
  const written = () => JSON.stringify(request())
  return Object.entries<Field<unknown>>(form.fields).flatMap(([name, field]) => {
    const { value, sent } = field
    if (!sent.value) return []
    const before = written()
    field.value = typeof value === 'object' ? undefined : value ? '' : '7'
    const after = written()
    field.value = value
    return after === before ? [name] : []
  })
}
