import { expect, test } from 'vitest'
import { testCorvane } from '../testCorvane'
import { fetchMark } from './fetchMark'

test.each(['coach-1.svg', '/coach-1.svg'])('%s lies below the bank’s files', (path) => {
  const { journey, sent } = testCorvane()
  void fetchMark(journey, path).catch(() => undefined)
  expect(sent('http')).toMatchObject([{ url: 'https://files/coach-1.svg' }])
})
