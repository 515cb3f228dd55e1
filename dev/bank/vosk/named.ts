import type { Operation } from '../../../src/api/operation'
import { usualData } from './fromFiles'

/** An entry of one of the bank's lists, by its code. */
export function named(operation: Operation, code: string, args?: object) {
  const [entries = []] = Object.values(usualData(operation, args)) as Record<string, string>[][]
  const [, description] = entries.map(Object.values).find(([known]) => known === code) ?? []
  return { code, description }
}
