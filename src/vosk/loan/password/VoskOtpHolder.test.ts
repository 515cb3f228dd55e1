/*
 * Checks what the holder of the one-time password makes of each answer to a typed password: a
 * page, a popup, a toast or another try. Each test scripts the answers to postOtpValidate, and
 * open() starts the holder, which has a password sent first. Time is faked, so type() and press()
 * must move the clock themselves before anything can be expected.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskOtpHolder } from './VoskOtpHolder'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  // Gives the real clock back, so a failed test can't leave the next one with stopped time.
  vi.useRealTimers()
})

const sent = { tokenUUID: 'T', otpKey: 'K', reference: 'R', mobileNo: '0812345678' }

async function open(postOtpValidate: Answers[string]) {
  const host = testVosk({ inquiryOtpGenerate: [{ data: sent }], postOtpValidate })
  const done = vi.fn()
  const holder = new VoskOtpHolder(host.journey, { ncbAcceptedFlag: 'D', done })
  await holder.start()
  // Entering six digits is enough to submit. The 400 milliseconds let the holder's timers and the
  // scripted answer run through.
  const type = async (text: string) => {
    holder.enter(text)
    await vi.advanceTimersByTimeAsync(400)
  }
  const { popup, toast } = host.journey.overlay
  const press = async () => {
    popup.value?.answer('primary')
    await vi.advanceTimersByTimeAsync(10)
  }
  return { ...host, holder, done, type, popup, toast, press }
}

test('the right password submits once, with the answer for the credit bureau', async () => {
  const { type, operations, documents, page, holder } = await open([
    { data: { submitResult: 'SUBMIT_COMPLETE', borrowerType: 'M' } },
  ])
  // Only the last four digits of the number are shown.
  expect(holder.mobile).toBe('x5678')
  await type('123456')
  // The same password entered again must not reach the bank a second time.
  await type('123456')
  expect(operations().filter((name) => name === 'postOtpValidate')).toHaveLength(1)
  expect(documents().at(-1)).toContain(
    'ncbAcceptedFlag: "D", otp: "123456", tokenUUID: "T", otpKey: "K"',
  )
  expect(page().name).toBe('VoskSubmitResultPage')
})

test.each([
  [{ submitResult: 'SUBMIT_ERROR', borrowerType: 'M' }, 'VoskSubmitUnsuccessfullyPage'],
  [{ submitResult: 'SUBMIT_COMPLETE', borrowerType: 'C' }, 'VoskSubmitResultCoborrowerPage'],
])('%o opens %s', async (data, name) => {
  const { type, page } = await open([{ data }])
  await type('123456')
  expect(page().name).toBe(name)
})

// In all three the bank may have taken the application, so the popup offers its status and the way
// home, not a repetition.
test.each([['timeout'], [{}], [{ data: { submitResult: 'SOMETHING' } }]] as const)(
  'after %o nobody is told to try again',
  async (answer) => {
    const { type, popup, press, page } = await open([answer])
    await type('123456')
    expect(popup.value).toMatchObject({
      primary: { label: 'ตรวจสอบสถานะการสมัคร' },
      secondary: { label: 'กลับหน้าหลัก' },
    })
    await press()
    expect(page()).toMatchObject({ name: 'VoskLoanStatusTrackingPage', from: 'VOSK_SUBMIT_RESULT' })
  },
)

test('without a line nothing was sent, and the password can be typed again', async () => {
  const right = { data: { submitResult: 'SUBMIT_COMPLETE' } }
  // Offline differs from a timeout: the request never left, so typing again can't submit twice.
  const { type, press, page, done } = await open(['offline', right])
  await type('123456')
  await press()
  expect(done).not.toHaveBeenCalled()
  await type('123456')
  expect(page().name).toBe('VoskSubmitResultPage')
})

test.each([
  [1032, 'รหัส OTP ไม่ถูกต้อง'],
  [1034, 'รหัส OTP หมดอายุ'],
])('%i asks for another try', async (code, words) => {
  const { type, toast, holder, done } = await open([{ code }])
  await type('123456')
  expect(toast.value?.text).toContain(words)
  // However long the customer looks for the right one.
  await vi.advanceTimersByTimeAsync(15_000)
  expect(holder.refusal.value).toContain(words)
  expect(holder.typed.value).toBe('')
  expect(done).not.toHaveBeenCalled()
  // The first new digit clears both the toast and the refusal.
  holder.enter('1')
  expect([toast.value, holder.refusal.value]).toEqual([undefined, ''])

  await type('123456')
  await holder.resend()
  // A new password replaces the failure with a toast that isn't one.
  expect([toast.value?.failure, holder.refusal.value]).toEqual([false, ''])
})

// For 1033 the title is the bank's own, while 1999 gets a fixed one although the same head was
// sent.
test.each([
  [1033, 'Words of the bank'],
  [1999, 'ไม่สามารถดำเนินการต่อได้'],
])('%i leads back to the consent', async (code, title) => {
  const { type, popup, press, done } = await open([{ code, head: 'Words of the bank' }])
  await type('123456')
  expect(popup.value?.title).toBe(title)
  await press()
  // Called exactly once and without an argument.
  expect(done.mock.calls).toEqual([[]])
})

test('1031 has a new password sent, and 1201 ends the application', async () => {
  const { type, operations, page, holder } = await open([{ code: 1031 }, { code: 1201 }])
  // Lets the first countdown pass, so a zero below shows that the new password hasn't started
  // another.
  await vi.advanceTimersByTimeAsync(15_000)
  await type('123456')
  expect(operations().at(-1)).toBe('inquiryOtpGenerate')
  // The customer hasn't asked for it, and may ask at once.
  expect(holder.countdown.left.value).toBe(0)
  await type('654321')
  expect(page().name).toBe('VoskSubmitUnsuccessfullyPage')
})
