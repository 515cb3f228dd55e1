import { expect, test } from 'vitest'
import { buildSchema } from './buildSchema'
import { services } from './services'

test.each(services)('every request to $path opens with the word that the bank wants', (service) => {
  const schema = buildSchema(service, () => ({}))
  const refused = Object.values(service.operations).filter(({ kind, name }) => {
    return !schema.getRootType(kind as never)?.getFields()[name]
  })
  expect(refused.map(({ kind, name }) => `${kind} { ${name} }`)).toEqual([])
})
