import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { InternationalAddress } from './internationalForm'
import { VoskInternationalAddressHolder } from './VoskInternationalAddressHolder'

function open(address?: InternationalAddress, answer: Answers[string][number] = {}) {
  const { journey, press } = testVosk({ inquiryCountries: [answer] })
  const done = vi.fn()
  return { press, done, holder: new VoskInternationalAddressHolder(journey, { address, done }) }
}

const home = { houseNumber: '221B', country: 'สหราชอาณาจักร', addressFormatted: ['221B'] }

test('a house and a country are enough', () => {
  const { holder, done } = open({ ...home, zipCode: 'NW1 6XE NW1 6XE NW1 6XE' })
  holder.add()
  expect(done).toHaveBeenCalledWith({
    ...home,
    road: '',
    city: '',
    state: '',
    zipCode: 'NW1 6XE NW1 6XE NW1 6XE',
  })
})

test('a wrong road holds the customer back, and is dropped when they turn back', () => {
  const { holder, done } = open({ ...home, road: 'Baker!' })
  holder.add()
  holder.form.fields.city.value = 'London'
  holder.add()
  expect(done).not.toHaveBeenCalled()
  holder.leave()
  expect(done.mock.calls[0]?.[0]).toMatchObject({ ...home, road: undefined, city: 'London' })
})

test.each([
  ['refuses them', { code: 1999 }, 1],
  ['doesn’t answer', 'offline', 0],
] as const)('without countries since the bank %s', async (_why, answer, closed) => {
  const { press, holder, done } = open(home, answer)
  const started = holder.start()
  await press()
  await started
  expect(done).toHaveBeenCalledTimes(closed)
})
