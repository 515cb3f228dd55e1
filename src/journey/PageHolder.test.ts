import { expect, test } from 'vitest'
import { mutation, query } from '../api/operation'
import { usualStatus } from '../api/status'
import { Journey } from './Journey'
import { PageHolder } from './PageHolder'
import { testJourney } from './testJourney'

const load = query('load', {})
const save = mutation('save', {})

class Holder extends PageHolder<Journey> {
  loaded = 0
  override async start() {
    await this.ask(load, {})
    this.loaded++
  }
  async save() {
    return this.ask(save, {})
  }
}

function open() {
  const looks = { theme: '', analytics: { channel: 'a' }, failure: { title: '', description: '' } }
  const host = testJourney('qmt', usualStatus, {}, (ground, bank) => {
    return new Journey(ground, { ...looks, ...bank, session: {} })
  })
  return { ...host, page: () => new Holder(host.journey, {}) }
}

test('a page loads while another one is busy', async () => {
  const { page } = open()
  const [below, above] = [page(), page()]
  void below.save()
  await above.start()
  expect(above.loaded).toBe(1)
})

test('two taps are one request, and a page that is gone hears nothing more', async () => {
  const { page, operations, journey } = open()
  const holder = page()
  void holder.save()
  await Promise.race([holder.save(), new Promise((resolve) => setTimeout(resolve, 5))])
  expect(operations()).toEqual(['save'])
  void holder.start()
  holder.end()
  await expect.poll(() => journey.overlay.covers).toBe(false)
  expect(holder.loaded).toBe(0)
})
