import { expect, test, vi } from 'vitest'
import { savePicture } from './savePicture'
import { testBareJourney } from './testJourney'

const png = new Uint8Array([0x89, 0x50])
const jpeg = new Uint8Array([0xff, 0xd8])
const question = {
  title: 'May we?',
  description: '',
  primary: { label: 'Yes' },
  secondary: { label: 'No' },
}

function open(phone: Record<string, unknown> = {}) {
  const host = testBareJourney()
  Object.assign(host.phone, { permission: 'granted', ...phone })
  return host
}

test.each([
  ['stored', {}, false, undefined, 'saved'],
  ['a full phone', { saveFile: false }, false, undefined, 'failed'],
  ['refused just now', { permission: 'denied' }, false, undefined, 'denied'],
  ['refused just now, and asked again', { permission: 'denied' }, true, 'secondary', 'denied'],
  ['refused for good', { permission: 'settings' }, false, 'secondary', 'denied'],
  ['led to the settings', { permission: 'settings' }, false, 'primary', 'settings'],
] as const)('%s', async (_case, phone, insists, answer, outcome) => {
  const { journey, sent } = open(phone)
  const { overlay } = journey
  const end = savePicture(journey, async () => png, { name: 'Slip', question, insists })
  if (answer) {
    await expect.poll(() => overlay.popup.value?.title).toBe('May we?')
    expect(overlay.busy).toBe(false)
    overlay.popup.value?.answer(answer)
  }
  expect(await end).toBe(outcome)
  expect(overlay.popup.value).toBeUndefined()
  expect(sent('openSettings')).toHaveLength(answer === 'primary' ? 1 : 0)
  expect(sent('saveFile')).toHaveLength('permission' in phone ? 0 : 1)
})

test('the gallery gets the very bytes, and nothing that can’t be drawn or is somebody else’s by now', async () => {
  const { journey, sent } = open()
  await savePicture(journey, async () => jpeg, { name: 'Slip', question })
  expect(sent('saveFile')).toMatchObject([
    {
      to: 'gallery',
      name: expect.stringMatching(/^Slip\d+\.jpeg$/),
      type: 'image/jpeg',
      bytes: jpeg,
    },
  ])
  const takeOver = async () => {
    journey.end()
    return jpeg
  }
  expect(await savePicture(journey, takeOver, { name: 'Slip', question })).toBe('failed')
  const lost = () => Promise.reject(new Error('lost'))
  expect(await savePicture(journey, lost, { name: 'Slip', question })).toBe('failed')
  expect(sent('saveFile')).toHaveLength(1)
})

test('the second of two quick taps falls on the cover, however fast the phone is', async () => {
  vi.useFakeTimers()
  const { journey, sent } = open()
  const end = savePicture(journey, async () => png, { name: 'Slip', question })
  await vi.advanceTimersByTimeAsync(450)
  expect([sent('saveFile').length, journey.overlay.covers]).toEqual([1, true])
  await vi.advanceTimersByTimeAsync(100)
  expect([await end, journey.overlay.covers]).toEqual(['saved', false])
  vi.useRealTimers()
})
