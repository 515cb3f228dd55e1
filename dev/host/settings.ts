import { effect, signal } from '@preact/signals'
import type { Permission } from '../../src/platform/platform'
import type { Journey } from './Phone'

interface Bank {
  address: string
  impostor: string
  stories: { journey: Journey; name: string; deepLink: string; walk?: string[] }[]
}

export const bank: Bank = await (await fetch('/phone/bank')).json()

const given = Object.fromEntries(new URLSearchParams(location.search))
export const storyOf = (name?: string) =>
  bank.stories.find((story) => story.name === name) ?? bank.stories[0]

/** What the host hands over; kept in the address, so that it can be shared and comes back after a reload. */
export const settings = signal({
  story: storyOf(given.story)?.name ?? '',
  deepLink: storyOf(given.story)?.deepLink ?? '',
  environment: 'uat',
  language: 'th',
  server: 'bank' as 'bank' | 'impostor',
  width: '375',
  letters: '100%',
  photos: 'denied' as Permission,
  camera: 'denied' as Permission,
  location: 'denied' as Permission,
  bars: 'beside' as 'beside' | 'over',
  /** Whether the module stands beside the controls, or fills a window of its own as on a phone. */
  place: 'beside' as 'beside' | 'alone',
  /** How many milliseconds each of the bank's answers takes on its way. */
  way: '0',
  ...given,
})
effect(() => history.replaceState(null, '', `?${new URLSearchParams(settings.value)}`))

export function set(change: Partial<typeof settings.value>) {
  settings.value = { ...settings.value, ...change }
}
