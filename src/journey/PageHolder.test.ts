import { expect, test } from 'vitest'
import { mutation, query } from '../api/operation'
import type { Journey } from './Journey'
import { PageHolder } from './PageHolder'
import { testBareJourney } from './testJourney'

const load = query('load', {})
const save = mutation('save', {})
const yes = { label: 'Yes' }

class Holder extends PageHolder<Journey> {
  loaded = 0
  override async start() {
    await this.ask(load, {})
    this.loaded++
  }
  async save() {
    return this.ask(save, {})
  }
  async confirm() {
    const answer = await this.askCustomer({ title: 'Sure?', description: '', primary: yes })
    if (answer === 'primary') await this.save()
  }
  pause() {
    return this.during(() => new Promise((resolve) => setTimeout(resolve, 20)))
  }
}

function open() {
  const host = testBareJourney()
  return { ...host, page: () => new Holder(host.journey, {}) }
}

test('a page loads while another one is busy', async () => {
  const { page } = open()
  const [below, above] = [page(), page()]
  void below.save()
  await above.start()
  expect(above.loaded).toBe(1)
})

test('what one step begins runs together, also after an answer', async () => {
  const { page, operations } = open()
  const holder = page()
  await Promise.all([holder.start().then(() => holder.save()), holder.save()])
  expect(operations()).toEqual(['load', 'save', 'save'])
})

test('what an answer begins is done, whatever else runs, but a page that is gone hears nothing more', async () => {
  const { page, operations, journey } = open()
  const holder = page()
  const first = holder.pause()
  await new Promise((resolve) => setTimeout(resolve, 5))
  await holder.save()
  expect(operations()).toEqual(['save'])
  await first

  void holder.start()
  holder.end()
  await expect.poll(() => journey.overlay.covers).toBe(false)
  expect(holder.loaded).toBe(0)
})

test('what the customer confirms is done, unless the page is gone', async () => {
  const { page, press, operations } = open()
  const holder = page()
  void holder.confirm()
  await press()
  await expect.poll(operations).toEqual(['save'])

  void holder.confirm()
  holder.end()
  await press()
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(operations()).toEqual(['save'])
})
