import { expect, test } from 'vitest'
import { testCorvane } from '../testCorvane'
import { savePicture } from './savePicture'

const keys = { toast: 'toast', text: 'text', allow: 'allow', refuse: 'refuse' }
const withFailure = { saved: 'saved', failed: 'not saved', explanation: 'why', keys }
const silent = { saved: 'saved', keys }
const png = new Uint8Array([0x89, 0x50])
const jpeg = new Uint8Array([0xff, 0xd8])

test.each([
  ['stored', withFailure, {}, undefined, 'saved'],
  ['a full phone', withFailure, { saveFile: false }, undefined, 'not saved'],
  ['a full phone, passed over', silent, { saveFile: false }, undefined, undefined],
  ['refused just now', withFailure, { permission: 'denied' }, undefined, 'not saved'],
  ['refused just now, no failure told', silent, { permission: 'denied' }, 'secondary', undefined],
  ['refused for good', withFailure, { permission: 'settings' }, 'secondary', 'not saved'],
  ['led to the settings', withFailure, { permission: 'settings' }, 'primary', undefined],
] as const)('%s', async (_case, words, phone, answer, told) => {
  const host = testCorvane()
  const { overlay } = host.journey
  Object.assign(host.phone, { permission: 'granted', ...phone })
  const end = savePicture(host.journey, async () => png, words)
  if (answer) {
    await expect.poll(() => overlay.popup.value?.secondary?.key).toBe('refuse')
    expect(overlay.busy).toBe(false)
    overlay.popup.value?.answer(answer)
  }
  await end
  expect(overlay.popup.value).toBeUndefined()
  expect(overlay.toast.value?.text).toBe(told)
  expect(host.sent('openSettings')).toHaveLength(answer === 'primary' ? 1 : 0)
  expect(host.sent('saveFile')).toHaveLength('permission' in phone ? 0 : 1)
})

test('the gallery gets the very bytes, and a picture that can’t be drawn is told', async () => {
  const host = testCorvane()
  host.phone.permission = 'granted'
  await savePicture(host.journey, async () => jpeg, silent)
  expect(host.sent('saveFile')).toMatchObject([
    { to: 'gallery', name: expect.stringMatching(/\d\.jpeg$/), type: 'image/jpeg', bytes: jpeg },
  ])
  await savePicture(host.journey, () => Promise.reject(new Error('lost')), withFailure)
  expect(host.journey.overlay.toast.value).toMatchObject({ text: 'not saved', failure: true })
  expect(host.sent('saveFile')).toHaveLength(1)
})
