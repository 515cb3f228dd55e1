import { expect, test } from 'vitest'
import { testCorvane } from './testCorvane'

test.each([
  ['/customer/me.jpg', 'https://bank/v1/customer/me.jpg'],
  ['', ''],
])('the photograph that the host calls "%s" lies at "%s"', (profileImage, address) => {
  const { journey } = testCorvane({}, { apiBaseURL: 'https://bank', profileImage })
  expect(journey.portrait).toBe(address)
})
