import { expect, test, vi } from 'vitest'
import { Navigator } from './Navigator'

const First = (_props: object) => null
const Third = (_props: object) => null
const Second = (_props: { name: string; done(answer?: number): void }) => null

function open() {
  const leave = vi.fn()
  const navigator = new Navigator(leave)
  void navigator.push(First, {})
  const names = () =>
    navigator.screens.value.map(({ view }) => (view.type as { name: string }).name)
  const top = () =>
    navigator.screens.value.at(-1)?.view.props as unknown as { done(answer?: number): void }
  return { navigator, names, top, leave }
}

test('a page hands its result to whoever opened it, and takes along what lies above', async () => {
  const { navigator, names, top } = open()
  const answer = navigator.push(Second, { name: 'a' })
  const { done } = top()
  const above = navigator.sheet(First, {})
  done(5)
  expect(await Promise.all([answer, above])).toEqual([5, undefined])
  expect(names()).toEqual(['First'])
  done(6)
  expect(names()).toEqual(['First'])
})

test('a page takes the place of the top one and its sheets, of a whole road, or of all', () => {
  const { navigator, names } = open()
  void navigator.push(First, {})
  void navigator.sheet(First, {})
  void navigator.replace(Second, { name: 'a' })
  expect(names()).toEqual(['First', 'Second'])
  void navigator.push(First, {})
  void navigator.push(Third, {})
  void navigator.replace(First, {}, Second)
  expect(names()).toEqual(['First', 'First'])
  void navigator.reset(Second, { name: 'b' })
  expect(names()).toEqual(['Second'])
})

test('whoever opened a page hears of the end of the one that took its place', async () => {
  const { navigator, names, top } = open()
  const answer = navigator.push(Second, { name: 'a' })
  void navigator.replace(Second, { name: 'b' })
  top().done(5)
  expect(await answer).toBe(5)
  expect(names()).toEqual(['First'])
})

test('the back gesture closes page after page, and then the journey', () => {
  const { navigator, names, leave } = open()
  void navigator.push(Second, { name: 'a' })
  navigator.back()
  expect(names()).toEqual(['First'])
  expect(leave).not.toHaveBeenCalled()
  navigator.back()
  expect(leave).toHaveBeenCalledOnce()
  expect(names()).toEqual(['First'])
  new Navigator(leave).back()
  expect(leave).toHaveBeenCalledTimes(2)
})
