import { expect, test } from 'vitest'
import { findOptions } from './findOptions'

test.each([
  ['ก', 4],
  ['ba', 4],
  ['BAN', 2],
  ['กรุงเทพ', 0],
  [' นํ้า', 1],
])('"%s" finds %i of 4', (typed, found) => {
  const options = ['Bangkok', 'bangbon', 'Chiang Mai', 'น้ำตาล'].map((label) => ({
    value: label,
    label,
  }))
  expect(findOptions(options, typed)).toHaveLength(found)
})
