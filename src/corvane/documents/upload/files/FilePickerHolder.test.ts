/*
 * Tests how files are gathered, with a phone whose picks and file contents are scripted. Each test
 * picks from a source, answers the popups by their titles, and looks at what done was given. They
 * cover which files are taken, how picks add up to three, and what follows a refusal or a fourth
 * file.
 */
import { expect, test, vi } from 'vitest'
import { HostError } from '../../../../platform/bridge'
import { testCorvane } from '../../../testCorvane'
import { FilePickerHolder } from './FilePickerHolder'

/**
 * The same 9,437,184 bytes that the holder allows, so the cases can sit right on the edge and one
 * byte past it.
 */
const limit = 9 * 1024 * 1024
const jpg = [0xff, 0xd8, 0xff]
const png = [0x89, 0x50, 0x4e, 0x47]
const pdf = [0x25, 0x50, 0x44, 0x46, 0x2d]

/** A phone whose files begin with these bytes. Each pick gives the next of the lists of names. */
function open(begin: number[], size: number, ...picks: (string[] | string)[]) {
  const host = testCorvane()
  const { platform, overlay } = host.journey
  const bytes = new Uint8Array(size)
  // The buffer has to be at least as long as these bytes, or set throws; the empty file therefore
  // begins with nothing.
  bytes.set(begin)
  vi.spyOn(platform, 'readFile').mockImplementation(async () => bytes)
  // A string in the list is thrown as the code of a host error. A list that has run out gives no
  // files, like a customer who picks nothing.
  const pick = vi.spyOn(platform, 'pickFiles').mockImplementation(async () => {
    const names = picks.shift() ?? []
    if (typeof names === 'string') throw new HostError(names)
    return names.map((name) => ({ file: name, name, size }))
  })
  const done = vi.fn()
  return {
    ...host,
    pick,
    done,
    holder: new FilePickerHolder(host.journey, { leave: vi.fn(), done }),
    // One entry per call of done, undefined where it was called without files.
    picked: () => done.mock.calls.map(([files]) => files?.map(({ name }: File) => name)),
    press: async (title: string, button: 'primary' | 'secondary' | 'link') => {
      // Waits for the popup by its title, since it opens only after the pick and the reading have
      // settled.
      await expect.poll(() => overlay.popup.value?.title).toBe(title)
      overlay.popup.value?.answer(button)
    },
  }
}

// Name and content have to agree: a photo.jpg with the png bytes is refused, and so is a png under
// its own name. Capitals in the ending don't matter, and a pdf may have a few bytes before its
// beginning.
test.each<[string, number[], number, boolean]>([
  ['photo.jpg', jpg, limit, true],
  ['photo.jpg', jpg, limit + 1, false],
  ['photo.jpg', png, 9, false],
  ['photo.png', png, 9, false],
  ['photo.JPEG', jpg, 9, true],
  ['scan.1.PDF', pdf, 9, true],
  ['scan.pdf', [0xef, 0xbb, 0xbf, 0x0d, 0x0a, ...pdf], 12, true],
  ['scan.pdf', jpg, 9, false],
  ['empty.pdf', [], 0, false],
])('%s that begins with %o and has %i bytes: %s', async (name, begin, size, taken) => {
  const { holder, press, picked, page } = open(begin, size, [name])
  const choice = holder.pick('files')
  // A single good file leads to the question for more, which has to be answered before done is
  // called.
  if (taken) await press('ถ่ายรูปเพิ่มไหม', 'secondary')
  await choice
  expect(picked()).toEqual([taken ? [name] : undefined])
  expect(page().name).toBe(taken ? undefined : 'CorvaneUploadErrorPage')
})

// The count goes 1, 2, then stays at 2 through an empty pick and a denied one, and the third file
// ends it without another question.
test('files come from several places, and the third one is the last', async () => {
  const picks = [['1.jpg'], ['2.jpg'], [], 'denied', ['3.jpg']]
  const { holder, pick, press, picked } = open(jpg, 9, ...picks)
  void holder.pick('camera')
  await press('ถ่ายรูปเพิ่มไหม', 'primary')
  await press('ถ่ายรูปเพิ่มไหม', 'link')
  // Whoever changes their mind, or lets the app get at no more, can go on with what they have.
  void holder.pick('gallery')
  await press('ถ่ายรูปเพิ่มไหม', 'link')
  void holder.pick('gallery')
  await press('ไม่สามารถอัปโหลดรูปเอกสารได้', 'primary')
  await press('ถ่ายรูปเพิ่มไหม', 'link')
  await holder.pick('files')
  const places = ['camera', 'camera', 'gallery', 'gallery', 'files']
  expect(pick.mock.calls.map(([from]) => from)).toEqual(places)
  expect(picked()).toEqual([['1.jpg', '2.jpg', '3.jpg']])
})

test('who goes back from the question for more keeps what they have', async () => {
  const { holder, press, picked, journey, call } = open(jpg, 9, ['1.jpg'], ['2.jpg'])
  // Two pages on the stack show that going back closes the popup alone: both are still there
  // afterwards.
  for (const _page of ['form', 'sheet']) void journey.navigator.push(() => null, {})
  void holder.pick('camera')
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ถ่ายรูปเพิ่มไหม')
  call('platform', 'back')
  expect(journey.navigator.screens.value).toHaveLength(2)
  void holder.pick('files')
  await press('ถ่ายรูปเพิ่มไหม', 'secondary')
  await expect.poll(picked).toEqual([['1.jpg', '2.jpg']])
})

test('a fourth file is refused with words, and the choice begins anew', async () => {
  const { holder, press, picked } = open(jpg, 9, ['1.jpg', '2.jpg'], ['3.jpg', '4.jpg'], ['5.jpg'])
  void holder.pick('gallery')
  await press('ถ่ายรูปเพิ่มไหม', 'primary')
  await press('คุณเลือกรูปภาพเกินจำนวนที่กำหนด', 'primary')
  await press('ถ่ายรูปเพิ่มไหม', 'secondary')
  await expect.poll(picked).toEqual([['5.jpg']])
})

test.each([
  ['camera', 'denied', 'ไม่สามารถถ่ายรูปเอกสารได้'],
  ['gallery', 'denied', 'ไม่สามารถอัปโหลดรูปเอกสารได้'],
  ['files', 'denied', 'ไม่สามารถอัปโหลดไฟล์เอกสารได้'],
  ['files', 'failed', 'กรุณาลองอีกครั้ง'],
] as const)('%s that is %s is explained once', async (source, code, title) => {
  // Nothing has been gathered, so no question for more follows the explanation.
  const { holder, journey, press } = open(jpg, 9, code)
  const choice = holder.pick(source)
  await press(title, 'primary')
  await choice
  expect(journey.overlay.popup.value).toBeUndefined()
})
