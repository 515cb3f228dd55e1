import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskInsuranceDocumentHolder } from './VoskInsuranceDocumentHolder'

beforeEach(() => void vi.useFakeTimers({ now: new Date('2025-02-07T02:05:03Z'), toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

function open(file: string | undefined, phone = {}) {
  const host = testVosk()
  Object.assign(host.phone, { permission: 'granted', ...phone })
  return { ...host, holder: new VoskInsuranceDocumentHolder(host.journey, { file, done() {} }) }
}

test('a document is kept on the phone as it came', async () => {
  const { holder, journey, sent } = open(btoa('%PDF'))
  // The view takes its bytes away with it.
  holder.pdf?.fill(0)
  await holder.save()
  const file = { name: '07_02_2025_09_05_03.pdf', type: 'application/pdf' }
  expect(sent('saveFile')).toEqual([
    { to: 'downloads', ...file, bytes: new TextEncoder().encode('%PDF') },
  ])
  expect(journey.overlay.toast.value?.text).toBe('บันทึกเอกสารนี้เรียบร้อยแล้ว')
})

test('a full phone is told as a failure', async () => {
  const { holder, journey, press } = open(btoa('%PDF'), { saveFile: false })
  const saved = holder.save()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  await press()
  await saved
  expect(journey.overlay.toast.value).toBeUndefined()
})

test.each([undefined, '', 'ไม่ใช่'])('"%s" is no document to keep', (file) => {
  expect(open(file).holder.readable.value).toBe(false)
})
