import { expect, test } from 'vitest'
import { findOptions } from './findOptions'

test.each([
  ['ก', 3],
  ['ba', 3],
  ['BAN', 2],
  ['กรุงเทพ', 0],
])('"%s" finds %i of 3', (typed, found) => {
  const options = ['Bangkok', 'bangbon', 'Chiang Mai'].map((label) => ({ value: label, label }))
  expect(findOptions(options, typed)).toHaveLength(found)
})
