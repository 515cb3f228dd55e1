import { expect, test, vi } from 'vitest'
import { mutation, once, query } from '../api/operation'
import type { Overlay } from '../ui/Overlay'
import type { Journey } from './Journey'
import { PageHolder } from './PageHolder'
import { testBareJourney } from './testJourney'

const load = query('load', {})
const save = mutation('save', {})
const pay = once(mutation('pay', {}))
const question = { title: 'Sure?', description: '', primary: { label: 'Yes' } }

class Holder extends PageHolder<Journey> {
  override start() {
    return this.ask(load, {})
  }
  save() {
    return this.ask(save, {})
  }
  pay() {
    return this.send(pay, {})
  }
}

const Page = () => null

/** Until all is done, and the browser has turned to something else. */
async function rest(overlay: Overlay) {
  await expect.poll(() => overlay.busy).toBe(false)
  await new Promise((resolve) => setTimeout(resolve))
}

function open(leavablePopups: boolean) {
  const { journey, call } = testBareJourney({}, { leavablePopups })
  const { navigator, overlay } = journey
  for (const _page of [1, 2]) void navigator.push(Page, {})
  return {
    journey,
    navigator,
    overlay,
    back: () => call('platform', 'back'),
    pages: () => navigator.screens.value.length,
  }
}

test.each([
  ['loads', 'start', 1],
  ['saves what may be saved again', 'save', 1],
  ['sends what must not be sent twice', 'pay', 2],
] as const)('while a page %s, back leaves %s pages', async (_what, work, left) => {
  const { journey, back, pages } = open(false)
  void new Holder(journey, {})[work]()
  back()
  expect(pages()).toBe(left)
})

test('who doesn’t wait for a list is back on the page, and who can’t have it reads so', async () => {
  const { journey, overlay, back, pages } = open(false)
  const holder = new Holder(journey, {})
  await holder.start()
  await rest(overlay)
  const found = vi.fn()
  const lists = [['late'], [], ['first']]
  const choose = () => void holder.find(async () => lists.shift() ?? []).then(found)
  choose()
  back()
  await rest(overlay)
  expect([pages(), overlay.popup.value]).toEqual([2, undefined])
  choose()
  await expect.poll(() => overlay.popup.value).toBeDefined()
  overlay.popup.value?.answer('primary')
  choose()
  await expect.poll(() => found.mock.calls).toEqual([[['first']]])
})

test.each([
  ['leaves the page that asked', true, {}, undefined, 1, 0],
  ['stays where only its buttons count', false, {}, undefined, 2, 1],
  ['goes alone when a tap beside takes it away too', false, { closable: true }, undefined, 2, 0],
  [
    'goes alone then also where others take the page along',
    true,
    { closable: true },
    undefined,
    2,
    0,
  ],
  ['stays when it tells of what can’t be undone', true, { stays: true }, undefined, 2, 1],
  ['stays on a page without a way back', true, {}, 'none', 2, 1],
  ['goes alone when the page asks the same before it closes', true, {}, 'asks', 2, 0],
])('at the back gesture a popup %s', (_name, leavable, more, way, left, asked) => {
  const { navigator, overlay, back, pages } = open(leavable)
  const top = navigator.screens.value.at(-1)
  const ask = () => void overlay.ask({ ...question, ...more })
  if (top && way) top.back = way === 'asks' ? ask : undefined
  ask()
  back()
  expect(pages()).toBe(left)
  expect(overlay.popup.value ? 1 : 0).toBe(asked)
})

test('who goes from one journey to another isn’t sent out of both', async () => {
  const { journey, phone, sent } = testBareJourney()
  // The host hands over before it answers, and then says nothing.
  phone.openLink = () => journey.end()
  await journey.leave('radezi://landing/landing')
  expect(sent('close')).toEqual([])
})
