import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskCoborrowerDetailHolder } from './VoskCoborrowerDetailHolder'

const labelList = [{ labelCode: 'CO_BORROWER', label: 'Together' }]
const coborrower = [{ coborrowerId: 'CB1' }, { coborrowerId: 'CB2' }]

const listed = (...ids: string[]) => ({
  data: { coborrower: ids.map((coborrowerId) => ({ coborrowerId })) },
})

async function open(answers: Answers = {}) {
  const host = testVosk({
    inquiryCreditLineIncrease: [
      { data: { labelList, coborrower, maxCoborrower: 2 } },
      { data: { coborrower: coborrower.slice(1) } },
    ],
    ...answers,
  })
  const done = vi.fn()
  const holder = new VoskCoborrowerDetailHolder(host.journey, { done })
  await holder.start()
  return { ...host, holder, done }
}

test.each([
  ['has none', { coborrower: coborrower.slice(1) }, 1],
  ['is empty', undefined, 0],
])('the texts and the highest number stay when a later answer %s', async (_case, later, left) => {
  const answers = [{ data: { labelList, coborrower, maxCoborrower: 2 } }, { data: later }]
  const { holder, documents } = await open({ inquiryCreditLineIncrease: answers })
  await holder.start()
  expect(documents().map((text) => /getContentFlag: \w+/.exec(text)?.[0])).toEqual([
    'getContentFlag: true',
    'getContentFlag: false',
  ])
  expect(holder.words.value?.labelList?.[0]?.label).toBe('Together')
  expect(holder.most.value).toBe(2)
  expect(holder.people.value).toHaveLength(left)
})

test('who is taken away goes alone, and stays when the bank refuses', async () => {
  const { holder, press, documents } = await open({ deleteCoborrower: [{ code: 5 }, {}] })
  const names = () => holder.people.value.map(({ coborrowerId }) => coborrowerId)
  await Promise.all([holder.remove({ coborrowerId: 'CB2' }), press('secondary')])
  const refused = holder.remove({ coborrowerId: 'CB1' })
  await press()
  await press()
  await refused
  expect(names()).toEqual(['CB1', 'CB2'])

  const removed = holder.remove({ coborrowerId: 'CB1' })
  await press()
  await removed
  expect(names()).toEqual(['CB2'])
  expect(documents().at(-1)).toContain('coborrowerId: "CB1", deleteAllFlag: false')
})

test.each([
  ['has them no more', [listed('CB2')], 0, ['CB2']],
  ['has nobody any more', [{}], 0, []],
  // Asked in vain, and loaded again.
  ['couldn’t be had at once', ['timeout' as const, listed('CB2')], 1, ['CB2']],
  ['still has them', [listed('CB1', 'CB2')], 1, ['CB1', 'CB2']],
])('after a lost answer to a removal the list %s', async (_case, lists, questions, left) => {
  const { holder, press, operations } = await open({
    inquiryCreditLineIncrease: [{ data: { labelList, coborrower } }, ...lists],
    deleteCoborrower: ['timeout'],
  })
  const removed = holder.remove({ coborrowerId: 'CB1' })
  await press()
  for (let question = 0; question < questions; question++) await press()
  await removed
  expect(holder.people.value.map(({ coborrowerId }) => coborrowerId)).toEqual(left)
  expect(operations().filter((name) => name === 'deleteCoborrower')).toHaveLength(1)
})

test('who comes back from the next pages skips whoever was added there', async () => {
  const { holder, journey, press, documents } = await open({
    inquiryCreditLineIncrease: [{ data: { labelList } }, listed('CB3')],
  })
  void journey.navigator.push(() => null, {})
  void holder.skip()
  journey.navigator.close()
  await expect.poll(() => holder.people.value).toHaveLength(1)
  void holder.skip()
  await press()
  await expect.poll(() => documents().at(-1)).toContain('deleteAllFlag: true')
})

test.each([
  ['skips nobody unseen', listed('CB3'), ''],
  ['goes on alone with one press', {}, 'VoskPersonalInformationPage'],
])('who comes back without a line stays on the page, and %s', async (_case, list, next) => {
  const { holder, journey, done, operations, page } = await open({
    inquiryCreditLineIncrease: [{ data: { labelList } }, 'offline', list],
  })
  void journey.navigator.push(() => null, {})
  void holder.next()
  journey.navigator.close()
  await expect.poll(operations).toHaveLength(2)
  await expect.poll(() => journey.overlay.busy).toBe(false)
  expect(journey.navigator.screens.value).toHaveLength(1)
  await holder.skip()
  expect(holder.people.value).toHaveLength(next ? 0 : 1)
  expect(page().name).toBe(next)
  expect([done.mock.calls, operations().includes('deleteCoborrower')]).toEqual([[], false])
})

test('a list that can’t be loaded anew closes the page', async () => {
  const { holder, journey, press, done } = await open({
    inquiryCreditLineIncrease: [{ data: { labelList, coborrower } }, 'offline'],
  })
  void journey.navigator.push(() => null, {})
  void holder.add()
  journey.navigator.close()
  await press()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
})

test('who skips goes on without those who were added, once the bank has let them go', async () => {
  const { holder, press, documents, page } = await open({ deleteCoborrower: [{ code: 5 }, {}] })
  const refused = holder.skip()
  await press()
  await press()
  await refused
  const regretted = holder.skip()
  await press('secondary')
  await regretted
  expect(page().name).toBeUndefined()
  expect(holder.people.value).toHaveLength(2)

  const skipped = holder.skip()
  await press()
  await skipped
  expect(documents().at(-1)).toContain('coborrowerId: "", deleteAllFlag: true')
  expect(page().name).toBe('VoskPersonalInformationPage')
  expect(holder.people.value).toEqual([])
})
