/*
 * Checks how the PDF page's holder reads a document, saves it to the phone, reports failures and
 * picks a title. Each test goes through open, which replaces the file lookup with a fixed result
 * and lets a case change the phone or the link. Where a popup is expected, the holder's promise is
 * kept aside, the button is pressed, and only then is the promise awaited.
 */
import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../testCorvane'
import { CorvanePdfViewerHolder } from './CorvanePdfViewerHolder'

/**
 * By default the phone has granted permission and the link is downloadable. Leaving found
 * undefined plays a document that can't be fetched. The done spy is spread in last, so a link
 * can't replace it.
 */
function open(found: string | undefined, phone = {}, link = {}) {
  const host = testCorvane()
  Object.assign(host.phone, { permission: 'granted', ...phone })
  const { files, overlay } = host.journey
  const file = found === undefined ? undefined : new TextEncoder().encode(found)
  const find = vi.spyOn(files, 'find').mockResolvedValue(file)
  const done = vi.fn()
  const input = { title: '', url: '/a.pdf', fullUrl: '', isDownloadable: true, ...link, done }
  const holder = new CorvanePdfViewerHolder(host.journey, input)
  return { ...host, holder, overlay, find, done }
}

test('a document is kept on the phone as it was read', async () => {
  const { holder, overlay, find, sent } = open('%PDF')
  await holder.start()
  // The link's "/a.pdf" is placed below the files address of the settings.
  expect(find).toHaveBeenCalledWith('https://files/a.pdf')
  // The view takes its bytes away with it.
  holder.document.value?.pdf?.fill(0)
  // Wiping the view's bytes above must not reach the saved ones: this holds only because start
  // gives the view a slice and keeps the original.
  await holder.save()
  expect(sent('saveFile')).toEqual([
    {
      to: 'downloads',
      name: expect.stringMatching(/^a-\d+\.pdf$/),
      type: 'application/pdf',
      bytes: new TextEncoder().encode('%PDF'),
    },
  ])
  expect(overlay.toast.value?.failure).toBe(false)
})

// Each row gives what the phone answers, the popup button to press, if there is a popup, and how
// often the settings are opened.
test.each([
  ['a full phone', { saveFile: false }, 'primary', 0],
  ['refused just now', { permission: 'denied' }, undefined, 0],
  ['refused for good', { permission: 'settings' }, 'primary', 0],
  ['led to the settings', { permission: 'settings' }, 'secondary', 1],
] as const)('%s: nothing is told as saved', async (_case, phone, button, settings) => {
  const { holder, overlay, sent, press } = open('%PDF', phone)
  await holder.start()
  // Not awaited yet: save waits for an answer to its popup, so awaiting it here would never end in
  // the rows with a button.
  const tried = holder.save()
  if (button) await press(button)
  await tried
  expect(overlay.popup.value).toBeUndefined()
  expect(overlay.toast.value).toBeUndefined()
  expect(sent('openSettings')).toHaveLength(settings)
})

test('a document that isn’t there is told and closes the page', async () => {
  const { holder, done, press } = open(undefined)
  const started = holder.start()
  await press('primary')
  await started
  expect(done).toHaveBeenCalled()
})

// In the third row "files" stands before the @ and is a user name, so the host is
// elsewhere.example and it replaces the link's title. Without any title the fixed Thai word is
// used.
test.each([
  [{ title: 'Terms' }, 'Terms'],
  [{ title: 'Terms', fullUrl: 'https://files/b.pdf' }, 'Terms'],
  [{ title: 'Terms', fullUrl: 'https://files@elsewhere.example/b.pdf' }, 'elsewhere.example'],
  [{}, 'เอกสาร'],
])('the document of %o is called "%s"', (link, title) => {
  expect(open('%PDF', {}, link).holder.title).toBe(title)
})
