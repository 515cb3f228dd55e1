import { expect, test, vi } from 'vitest'
import type { Permission } from '../../../platform/platform'
import { testCorvane } from '../../testCorvane'
import { CorvanePdfViewerHolder } from './CorvanePdfViewerHolder'

async function open(found: string | undefined, permission: Permission = 'granted', saved = true) {
  const { journey } = testCorvane()
  const { platform, files, overlay } = journey
  const file = found === undefined ? undefined : new TextEncoder().encode(found)
  const find = vi.spyOn(files, 'find').mockResolvedValue(file)
  vi.spyOn(platform, 'permission').mockResolvedValue(permission)
  const save = vi.spyOn(platform, 'saveFile').mockResolvedValue(saved)
  const openSettings = vi.spyOn(platform, 'openSettings').mockResolvedValue()
  const done = vi.fn()
  const input = { title: '', url: '/a.pdf', fullUrl: '', isDownloadable: true, done }
  const holder = new CorvanePdfViewerHolder(journey, input)
  const started = holder.start()
  const press = async (button: 'primary' | 'secondary') => {
    await expect.poll(() => overlay.popup.value).toBeDefined()
    overlay.popup.value?.answer(button)
  }
  if (file) await started
  return { holder, overlay, find, save, openSettings, done, started, press }
}

test('a document is kept on the phone as it was read', async () => {
  const { holder, overlay, find, save } = await open('%PDF')
  expect(find).toHaveBeenCalledWith('https://files/a.pdf')
  // The view takes its bytes away with it.
  structuredClone(holder.document.value, {
    transfer: [holder.document.value?.pdf?.buffer as ArrayBuffer],
  })
  await holder.save()
  const [to, name, type, bytes] = save.mock.lastCall ?? []
  expect([to, name, type]).toEqual([
    'downloads',
    expect.stringMatching(/^a-\d+\.pdf$/),
    'application/pdf',
  ])
  expect(new TextDecoder().decode(bytes)).toBe('%PDF')
  expect(overlay.toast.value?.failure).toBe(false)
})

test.each<[Permission, boolean, 'primary' | 'secondary' | undefined, number]>([
  ['granted', false, 'primary', 0],
  ['denied', true, undefined, 0],
  ['settings', true, 'primary', 0],
  ['settings', true, 'secondary', 1],
])(
  'with "%s", and %s for stored, nothing is said to be saved',
  async (permission, saved, button, settings) => {
    const { holder, overlay, openSettings, press } = await open('%PDF', permission, saved)
    const tried = holder.save()
    if (button) await press(button)
    await tried
    expect(overlay.popup.value).toBeUndefined()
    expect(overlay.toast.value).toBeUndefined()
    expect(openSettings).toHaveBeenCalledTimes(settings)
  },
)

test('a document that isn’t there is told and closes the page', async () => {
  const { done, press, started } = await open(undefined)
  await press('primary')
  await started
  expect(done).toHaveBeenCalled()
})
