import { expect, test } from 'vitest'
import { tidyText } from './tidyText'

test.each([
  [' นํ้า คํา ', 'น้ำ คำ'],
  ['น้ํา', 'น้ำ'],
])('"%s" becomes "%s"', (typed, tidy) => {
  expect(tidyText(typed)).toBe(tidy)
})
