import { expect, test, vi } from 'vitest'
import { Overlay } from './Overlay'

const popup = (title: string) => ({ title, description: '', primary: { label: 'OK' } })

test('the pages are covered for as long as the work runs, also when it fails', async () => {
  const overlay = new Overlay()
  const work = overlay.during(Promise.reject(new Error('lost')))
  expect(overlay.covers).toBe(true)
  await expect(work).rejects.toThrow('lost')
  expect(overlay.covers).toBe(false)
})

test('one popup waits for another, and two that say the same are one', async () => {
  const overlay = new Overlay()
  const first = overlay.ask(popup('first'))
  const second = overlay.ask(popup('second'))
  const same = overlay.ask(popup('first'))
  expect(overlay.popup.value?.title).toBe('first')
  overlay.popup.value?.answer('primary')
  expect(await Promise.all([first, same])).toEqual(['primary', 'primary'])
  expect(overlay.popup.value?.title).toBe('second')
  overlay.popup.value?.answer('secondary')
  expect(await second).toBe('secondary')
  expect(overlay.covers).toBe(false)
})

test('a popup that was answered says nothing more while it fades, and takes no other away', () => {
  const overlay = new Overlay()
  void overlay.ask(popup('first'))
  const first = overlay.popup.value
  first?.answer('primary')
  void overlay.ask(popup('second'))
  first?.answer('primary')
  overlay.skip(first)
  expect(overlay.popup.value?.title).toBe('second')
})

test('a toast goes by itself, and a new one stays its full time', () => {
  vi.useFakeTimers()
  const overlay = new Overlay()
  overlay.showToast('saved')
  vi.advanceTimersByTime(3000)
  overlay.showToast('not saved', true)
  vi.advanceTimersByTime(3000)
  expect(overlay.toast.value).toEqual({ text: 'not saved', failure: true })
  vi.advanceTimersByTime(500)
  expect(overlay.toast.value).toBeUndefined()
  vi.useRealTimers()
})
