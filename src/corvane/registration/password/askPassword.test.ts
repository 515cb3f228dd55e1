import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { askPassword } from './askPassword'
import { CorvaneOtpHolder, type PasswordRequest } from './CorvaneOtpHolder'

const generic = 'กรุณาลองอีกครั้ง'
const request = { flow: 'postSubmissionRegis', event: 'otp', applicationDraftId: 'A1' }
const password = { otpKey: 'K1', tokenUUID: 'T1', reference: 'REF1', mobileNo: '0812345678' }
const correct = { data: { status: 'OK', applicationId: 'APP1' } }

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const settle = () => vi.advanceTimersByTimeAsync(1)

async function open(answers: Answers, arrived?: PasswordRequest['arrived']) {
  const host = testCorvane({ sendMobileOtp: [{ data: password }], ...answers })
  const { overlay } = host.journey
  const done = vi.fn()
  const holder = new CorvaneOtpHolder(host.journey, { ...request, arrived, done })
  void holder.start()
  await settle()
  return {
    ...host,
    holder,
    done,
    popup: () => overlay.popup.value,
    toast: () => overlay.toast.value,
    type: async (digits: string) => {
      for (const digit of digits) void holder.enter(holder.typed.value + digit)
      await settle()
    },
    press: async (button: 'primary' | 'secondary') => {
      overlay.popup.value?.answer(button)
      await settle()
    },
    events: () => host.sent('firebaseEvent').map(({ eventName, params }) => [eventName, params]),
  }
}

test('the sixth digit sends the password with what it confirms', async () => {
  const { holder, type, done, documents, events } = await open({ getOtpValidation: [correct] })
  expect(holder.mobileNumber.value).toBe('xxx-xxx-5678')
  await type('1234567')
  expect(documents()).toHaveLength(2)
  expect(documents()[1]).toContain(
    '{ data: { otpKey: "K1", otpTokenUUID: "T1", otpValue: "123456" }, confirmationInfo: { flow: "postSubmissionRegis", applicationDraftId: "A1", custInfoDraftId: null, productType: null, ncbAcceptFlag: null, deviceId: "D1",',
  )
  expect(done.mock.calls).toMatchObject([[{ is: 'done', data: correct.data }]])
  expect(events()).toMatchObject([['otp', { otp_verification_result: 'pass' }]])
})

test.each([
  { answer: 'offline' as const, title: generic, typed: '123456', open: true },
  { answer: { code: 1003 }, title: generic, typed: '', open: true },
  { answer: { code: 1005 }, title: 'กรุณาขอ OTP ใหม่', description: 'คุณใส่ OTP ผิดเกินจำนวนครั้งที่กำหนด' },
  { answer: { code: 1006 }, title: 'กรุณาขอ OTP ใหม่', description: 'คุณใส่ OTP ผิดเกินจำนวนครั้งที่กำหนด' },
  {
    answer: { code: 1899 },
    title: 'กรุณาขอ OTP ใหม่',
    description: 'เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง',
  },
])('$answer is told', async ({ answer, title, description, typed = '', open: stays = false }) => {
  const { holder, type, popup, done } = await open({ getOtpValidation: [answer] })
  await type('123456')
  expect(popup()).toMatchObject({ title, ...(description && { description }) })
  expect(holder.typed.value).toBe(typed)
  expect(holder.open.value).toBe(stays)
  expect(done).not.toHaveBeenCalled()
})

test.each([
  { has: true, title: undefined, outcome: [[{ is: 'done' }]] },
  { has: false, title: generic, outcome: [] },
  { has: undefined, title: 'ยังไม่ทราบผลการส่งคำขอ', outcome: [] },
])('after a lost answer the bank says that it has it: $has', async ({ has, title, outcome }) => {
  const host = await open({ getOtpValidation: ['timeout'] }, async () => has)
  await host.type('123456')
  expect(host.popup()?.title).toBe(title)
  // The gesture doesn't lead past it.
  if (!has) host.call('platform', 'back')
  await host.press('primary')
  expect(host.done.mock.calls).toEqual(outcome)
})

test.each([
  ['has it', true, 'done'],
  ['hasn’t got it', false, 'unknown'],
])('a doubt stays until the bank tells that it %s', async (_what, found, is) => {
  const has = [undefined, undefined, found]
  const held: boolean[] = []
  const { journey, type, press, popup, done } = await open(
    { getOtpValidation: ['timeout'] },
    async () => {
      held.push(journey.overlay.holds)
      return has.shift()
    },
  )
  await type('123456')
  await press('primary')
  expect([popup()?.title, done.mock.calls]).toEqual(['ยังไม่ทราบผลการส่งคำขอ', []])
  await press('primary')
  expect(done.mock.calls).toEqual([[{ is }]])
  // Who goes back meanwhile would never hear of it.
  expect(held).toEqual([true, true, true])
})

test('the next password isn’t sent when the one whose answer was lost has arrived since', async () => {
  const has = [false, true]
  const { type, press, done, operations } = await open(
    { getOtpValidation: ['timeout'] },
    async () => has.shift(),
  )
  await type('123456')
  await press('primary')
  await type('1234567')
  await type('23456')
  expect(done.mock.calls).toEqual([[{ is: 'done' }]])
  expect(operations()).toEqual(['sendMobileOtp', 'getOtpValidation'])
})

test('who chooses another account after a lost answer reads no success for the first one', async () => {
  const { journey, type, press, done } = await open(
    { getOtpValidation: ['timeout'] },
    async () => false,
  )
  await type('123456')
  await press('primary')
  const other = { ...request, repaymentAccount: '2', arrived: async () => true, done }
  const holder = new CorvaneOtpHolder(journey, other)
  await holder.start()
  holder.enter('123456')
  await settle()
  expect(done.mock.calls).toEqual([[{ is: 'unknown', earlier: true }]])
})

test('a wrong password is marked until it is cleared or the next one begins', async () => {
  const { holder, type, toast } = await open({ getOtpValidation: [{ code: 1004 }] })
  await type('111111')
  expect(holder.wrong.value).toBe(true)
  expect(toast()?.failure).toBe(true)
  await vi.advanceTimersByTimeAsync(3500)
  expect([holder.wrong.value, holder.typed.value]).toEqual([false, ''])
  await type('111111')
  await type('23')
  await vi.advanceTimersByTimeAsync(3500)
  expect([holder.wrong.value, holder.typed.value]).toEqual([false, '23'])
})

test('another password can be asked for after 15 seconds, or when too many were wrong', async () => {
  const { holder, type, press, operations, events } = await open({
    getOtpValidation: [{ code: 1005 }],
  })
  void holder.resend()
  await vi.advanceTimersByTimeAsync(14_000)
  void holder.resend()
  expect(operations()).toHaveLength(1)
  await vi.advanceTimersByTimeAsync(1000)
  void holder.resend()
  await settle()
  expect(events()).toMatchObject([['otp_resend', {}]])
  await type('123456')
  await press('primary')
  expect(operations().at(-1)).toBe('sendMobileOtp')
  expect([holder.open.value, holder.countdown.left.value]).toEqual([true, 15])
})

test.each([
  { answer: 'timeout' as const, title: generic, closed: 0 },
  { answer: { code: 1000, head: 'Success' }, title: generic, closed: 0 },
  { answer: { code: 7, head: 'No', desc: '' }, title: 'No', closed: 1 },
])('a password that is not sent ($answer) is told', async ({ answer, title, closed }) => {
  const { holder, popup, press, done, type } = await open({ sendMobileOtp: [answer] })
  expect(popup()?.title).toBe(title)
  await press('primary')
  expect(done).toHaveBeenCalledTimes(closed)
  await type('1')
  expect(holder.typed.value).toBe('')
})

test.each([
  { matched: true, pages: ['CorvaneOtpPage'], confirmed: true },
  {
    matched: false,
    saved: true,
    pages: ['CorvaneMobileSelectionPage', 'CorvaneOtpPage'],
    confirmed: true,
  },
  { matched: false, pages: ['CorvaneMobileSelectionPage'], confirmed: false },
])('a loan with several numbers lets the customer choose one first: $pages', async (one) => {
  const data = { mobileNumberList: [], isMatchedCvnSingleMobile: one.matched }
  const { journey, page } = testCorvane({ getMobileNumberList: [{ data }] })
  void journey.navigator.push(() => null, {})
  const asked = askPassword(journey, request, { prodPackageId: 'P1', popupKey: 'key' })
  for (const name of one.pages) {
    await settle()
    expect(page().name).toBe(name)
    page().done(name === 'CorvaneOtpPage' ? correct.data : one.saved)
  }
  expect(await asked).toEqual(one.confirmed ? correct.data : undefined)
})
