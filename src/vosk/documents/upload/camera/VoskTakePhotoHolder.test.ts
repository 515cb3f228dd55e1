import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testVosk } from '../../../testVosk'
import { VoskTakePhotoHolder } from './VoskTakePhotoHolder'

/** A phone whose cameras remember whether they are let go. */
function open(documentCode: string, answers: Answers = {}) {
  const host = testVosk(answers)
  host.phone.permission = 'granted'
  const cameras: Record<'stop' | 'applyConstraints', ReturnType<typeof vi.fn>>[] = []
  vi.stubGlobal('navigator', {
    mediaDevices: {
      getUserMedia: async () => {
        const track = { stop: vi.fn(), applyConstraints: vi.fn() }
        cameras.push(track)
        return { getTracks: () => [track], getVideoTracks: () => [track] }
      },
    },
  })
  const done = vi.fn()
  const request = {
    document: { documentCode, uploadMethodCamera: '1' },
    groupCode: 'DOCUMENT_INCOME',
    wanted: {},
  } as never
  const holder = new VoskTakePhotoHolder(host.journey, { request, done })
  const told = () => host.journey.overlay.popup.value
  return {
    ...host,
    holder,
    done,
    told,
    cameras,
    live: () => cameras.filter(({ stop }) => !stop.mock.calls.length).length,
    /** The host answers what it was asked last. */
    async tell(method: string, answer: object) {
      await expect.poll(() => host.sent('locationServiceEvent').length).toBeGreaterThan(0)
      host.call('vosk', method, { ...answer })
    },
  }
}

const draw = async () => new Uint8Array([0xff, 0xd8])

test('the camera is let go while nobody looks, and when the page closes', async () => {
  const { holder, live, call } = open('2101')
  await holder.start()
  await expect.poll(live).toBe(1)
  call('platform', 'lifecycle', { state: 'inactive' })
  expect([live(), holder.camera.value]).toEqual([0, undefined])
  call('platform', 'lifecycle', { state: 'resumed' })
  await expect.poll(live).toBe(1)
  void holder.turn()
  holder.end()
  await expect.poll(live).toBe(0)
})

test('the camera stops while the customer looks at their photo, and starts again for another, with its light', async () => {
  const { holder, cameras, live, call } = open('2101')
  await holder.start()
  await expect.poll(live).toBe(1)
  await holder.switchLight()
  await holder.take(draw)
  expect(live()).toBe(0)
  call('platform', 'lifecycle', { state: 'inactive' })
  call('platform', 'lifecycle', { state: 'resumed' })
  await holder.retake()
  expect([live(), cameras.length]).toEqual([1, 2])
  expect(cameras[1]?.applyConstraints).toHaveBeenCalledWith({ advanced: [{ torch: true }] })
})

test.each([
  [{ isAccepted: true, locationServicesEnabled: true }, 'camera'],
  [{ isAccepted: true, locationServicesEnabled: false }, 'settings'],
  [{ isAccepted: true, shouldGoToSetting: true }, 'settings'],
  [{ isAccepted: false }, 'closed'],
  [{}, 'closed'],
])(
  'a place of business is photographed where the phone may be found: %o, %s',
  async (answer, outcome) => {
    const { holder, tell, told, live, done, sent } = open('4107')
    void holder.start()
    await tell('requestPermissionStatus', answer)
    expect(sent('locationServiceEvent')).toEqual(['requestLocationPermission'])
    if (outcome === 'camera') await expect.poll(live).toBe(1)
    if (outcome === 'settings') {
      await expect.poll(() => told()?.title).toContain('ตำแหน่งที่ตั้ง')
      told()?.answer('primary')
      await expect.poll(() => sent('openSettings')).toHaveLength(1)
    }
    if (outcome !== 'camera') await expect.poll(() => done.mock.calls).toEqual([[undefined]])
  },
)

test('the photo of a place of business goes with its position', async () => {
  const { holder, tell, documents, done } = open('4507')
  await holder.take(draw)
  const use = holder.use()
  await tell('getLocationStatus', { latitude: 13.75, longitude: 100.5 })
  await use
  expect(documents()[0]).toContain('latitude: "13.75", longitude: "100.5"')
  expect(done).toHaveBeenCalledWith('sent')
})

test('a host that doesn’t know the position is no reason to wait for ever', async () => {
  vi.useFakeTimers()
  const { holder, told, operations } = open('4507')
  await holder.take(draw)
  void holder.use()
  await vi.advanceTimersByTimeAsync(30_000)
  expect(told()?.title).toContain('ไม่พบตำแหน่งที่ตั้ง')
  expect([operations(), holder.photo.value]).toEqual([[], expect.anything()])
  vi.useRealTimers()
})

const shown = (...names: string[]) => {
  const uploads = [{ documentCode: '2101', uploadList: names.map((fileName) => ({ fileName })) }]
  return { data: { documents: [{ uploads }] } }
}

test.each([
  ['refused', { code: 1999 }, [], 'ไม่สามารถ', 2],
  ['lost', 'timeout' as const, [shown()], 'ไม่สามารถ', 2],
  ['late', 'timeout' as const, ['offline' as const, shown('a.jpg')], 'ยังไม่ทราบ', 1],
  // It came from the same page a moment before.
  [
    'later than another one',
    'timeout' as const,
    [shown('b.jpg'), shown('b.jpg', 'a.jpg')],
    'ยังไม่ทราบ',
    1,
  ],
])(
  'a photo that is %s stays until the bank has it, and isn’t sent twice',
  async (_case, answer, lists, words, times) => {
    const { holder, press, told, done, operations } = open('2101', {
      postUploadDocument: [answer, {}],
      inquiryUploadDocument: lists,
    })
    holder.photo.value = { name: 'a.jpg', bytes: await draw() }
    const using = holder.use()
    await expect.poll(() => told()?.title).toContain(words)
    await press()
    await using
    expect([done.mock.calls, holder.photo.value]).toEqual([[], expect.anything()])
    await holder.use()
    expect(operations().filter((name) => name === 'postUploadDocument')).toHaveLength(times)
    expect(done.mock.calls).toEqual([['sent']])
  },
)

test('who has waited no longer for their photo, and uses it again once it has arrived, sends it once', async () => {
  const { holder, journey, done, operations } = open('2101', {
    inquiryUploadDocument: [shown('a.jpg')],
  })
  holder.photo.value = { name: 'a.jpg', bytes: await draw() }
  const using = holder.use()
  journey.overlay.stop()
  await using
  expect(done).not.toHaveBeenCalled()
  await holder.use()
  expect(done.mock.calls).toEqual([['sent']])
  expect(operations()).toEqual(['postUploadDocument', 'inquiryUploadDocument'])
})

test('a photo that can’t be drawn leaves the customer at the camera', async () => {
  const { holder, told } = open('2101')
  void holder.take(() => Promise.reject(new Error()))
  await expect.poll(() => told()?.title).toBe('ถ่ายภาพไม่สำเร็จ')
  expect(holder.photo.value).toBeUndefined()
})
