/*
 * Checks, by the bytes found at an address, whether the holder shows a page itself or hands the
 * address on.
 */
import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskCustomWebViewHolder } from './VoskCustomWebViewHolder'

const page = 'https://bank/privacy'
const bytesOf = (text: string) => new TextEncoder().encode(text)

async function open(address: string, found: Uint8Array<ArrayBuffer> | undefined) {
  const host = testVosk()
  vi.spyOn(host.journey.files, 'find').mockResolvedValue(found)
  const done = vi.fn()
  const holder = new VoskCustomWebViewHolder(host.journey, { address, done })
  void holder.start()
  // start isn't awaited; the poll ends with a document or a call of done, whichever comes first. A
  // call without arguments leaves an empty array in lastCall, which counts as defined.
  await expect.poll(() => holder.document.value ?? done.mock.lastCall).toBeDefined()
  return { ...host, holder, done }
}

test.each([
  ['<p>ธนาคาร</p>', { html: '<p>ธนาคาร</p>', address: page }],
  ['%PDF-1.7', { pdf: bytesOf('%PDF-1.7') }],
])('%s is read here', async (found, document) => {
  const { holder, sent } = await open(page, bytesOf(found))
  expect(holder.document.value).toEqual(document)
  expect(sent('openLink')).toEqual([])
})

// The bytes 0x89 and 0xb8 can't begin a letter in UTF-8, so the last two rows stand for content
// that would be gibberish when read as text.
test.each([
  ['nothing', undefined],
  ['an empty page', bytesOf('')],
  ['a picture', Uint8Array.of(0x89, 0x50, 0x4e, 0x47)],
  ['a page in older letters', Uint8Array.of(0xb8, 0xb9, 0xd2, 0xa4, 0xd2, 0xc3)],
])('%s is left to another app', async (_what, found) => {
  const { holder, sent } = await open(page, found)
  await expect.poll(() => sent('openLink')).toEqual([{ url: page }])
  expect(holder.document.value).toBeUndefined()
})

test.each(['', 'http://bank/privacy', 'dizavavuzi://transfer'])(
  'a link to "%s" opens nothing, and says so',
  async (address) => {
    const { journey, sent } = await open(address, undefined)
    await expect.poll(() => journey.overlay.popup.value).toBeDefined()
    expect(sent('openLink')).toEqual([])
  },
)
