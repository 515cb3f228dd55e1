import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../journey/testJourney'
import { testQmt } from '../testQmt'
import { QmtIdentityRequestStateHolder } from './QmtIdentityRequestStateHolder'

const request = { requestId: 'R1', entryPoint: 'home', channelId: 'APP', chProdId: 'P1' }
const initiated = {
  data: { referenceId: 'F1', isNdidExist: true, identityWording: 'Who are you?' },
}
const submitted = { data: { refreshRateInSec: 5, refreshMaxLimit: 2 } }
const proved = { data: { isNdidExist: true } }
const unproved = { data: { isNdidExist: false } }
const landing = { name: 'QmtPrivateIdpLandingPage', requestId: 'R1', source: 'home' }

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

async function open(answers: Parameters<typeof testQmt>[0]) {
  const host = testQmt({
    initiateTessavoRequest: [initiated],
    submitTessavoRequest: [submitted],
    ndidStatusChecking: [proved],
    ...answers,
  })
  const identity = new QmtIdentityRequestStateHolder(host.journey, request)
  await Promise.all([identity.start(), vi.advanceTimersByTimeAsync(1)])
  const confirm = async () => {
    void identity.confirm()
    await vi.advanceTimersByTimeAsync(30_000)
  }
  const popup = () => host.journey.overlay.popup.value
  const press = async () => {
    popup()?.answer('primary')
    await vi.advanceTimersByTimeAsync(1)
  }
  return { ...host, identity, confirm, popup, press }
}

test('proved, logged in and reported, the customer goes on with a new token', async () => {
  const { confirm, call, operations, page, sent } = await open({
    ndidStatusChecking: [unproved, proved],
  })
  await confirm()
  expect(sent('pelliqaLoginEvent')).toHaveLength(1)
  call('qmt', 'loginStatusEvent', { loginStatus: true, apiAuth: 'new token' })
  await vi.advanceTimersByTimeAsync(1)
  expect(operations()).toEqual([
    'initiateTessavoRequest',
    'submitTessavoRequest',
    'ndidStatusChecking',
    'ndidStatusChecking',
    'tessavoSubmitResponse',
  ])
  expect(sent('http').at(-1)?.headers).toMatchObject({ 'Api-Auth': 'new token' })
  expect(page()).toMatchObject({ name: 'QmtRequestStatusPage', requestId: 'R1', source: 'home' })
})

test.each([
  ['the bank selection', 2, landing, []],
  ['the landing', 1, {}, [{ url: 'dizavavuzi://lifestylelanding' }]],
])(
  'when nothing can be proved, a customer sent by %s gets out',
  async (_from, pages, next, links) => {
    const { journey, page, sent, press } = testQmt({ initiateTessavoRequest: ['offline'] })
    for (let opened = 0; opened < pages; opened++) void journey.navigator.push(() => null, {})
    void new QmtIdentityRequestStateHolder(journey, request).start()
    await vi.advanceTimersByTimeAsync(1)
    await press()
    await vi.advanceTimersByTimeAsync(1)
    expect(page()).toMatchObject(next)
    expect(sent('openLink')).toEqual(links)
  },
)

test('who doesn’t wait for the proof may cancel, or wait again for the same request', async () => {
  const { identity, journey, confirm, operations } = await open({
    ndidStatusChecking: [unproved, proved],
  })
  void identity.confirm()
  await vi.advanceTimersByTimeAsync(5000)
  expect(journey.overlay.stop()).toBe(true)
  await vi.advanceTimersByTimeAsync(30_000)
  const [initiate, submit, check] = operations()
  expect(operations()).toEqual([initiate, submit, check])
  await confirm()
  expect(operations()).toEqual([initiate, submit, check, check])
})

test('the allowed checks over, the request is given up', async () => {
  const { confirm, operations, popup, press, page } = await open({ ndidStatusChecking: [unproved] })
  await confirm()
  expect(operations().slice(2)).toEqual([
    'ndidStatusChecking',
    'ndidStatusChecking',
    'requestNewTessavo',
  ])
  expect(popup()?.title).toBe('กรุณาขอรายการเดินบัญชีอีกครั้ง')
  await press()
  expect(page()).toMatchObject(landing)
})

test.each([
  ['refused', { loginStatus: false, apiAuth: 'old token' }],
  ['without a token', { loginStatus: true, apiAuth: '' }],
])('a login that is %s starts the page over, and sends nothing twice', async (_name, answer) => {
  const { confirm, call, operations, journey, sent } = await open({})
  await confirm()
  call('qmt', 'loginStatusEvent', answer)
  await vi.advanceTimersByTimeAsync(1)
  expect(operations().at(-1)).toBe('initiateTessavoRequest')
  expect(journey.overlay.covers).toBe(false)

  await confirm()
  expect(sent('pelliqaLoginEvent')).toHaveLength(2)
  expect(operations().filter((name) => name === 'submitTessavoRequest')).toHaveLength(1)
})

const result = (requestStatus: string) => ({
  data: { requestStatus, refreshRateInSec: 5, refreshMaxLimit: 2 },
})
const at = (routingFlow: string) => ({
  data: { productId: 'P', routingFlow, enrollmentFlag: 'Y', entryPointDeeplink: '' },
})
const doubt = 'ยังไม่ทราบสถานะการขอรายการเดินบัญชี'
const failure = 'ไม่สามารถดำเนินการต่อได้'

test.each<[string, Answers[string], Answers[string], string | undefined, string | object]>([
  ['waits for the proof', [result('REQUESTED_PRIVATE')], [], undefined, 'ndidStatusChecking'],
  ['is further', [result('IDP_AUTHEN_PASS')], [], undefined, landing],
  ['can’t tell', ['offline' as const], [], doubt, landing],
  ['hasn’t got it', [{ code: 1 }], [at('IDENTITY_SCREEN')], failure, 'initiateTessavoRequest'],
])('a request without an answer is asked about: the bank %s', async (...the) => {
  const [, getTessavoRequestResult, getTessavoLanding, title, next] = the
  const { confirm, popup, press, page, operations } = await open({
    submitTessavoRequest: ['timeout'],
    getTessavoRequestResult,
    getTessavoLanding,
  })
  await confirm()
  expect(popup()?.title).toBe(title)
  await press()
  if (typeof next === 'string') expect(operations().at(-1)).toBe(next)
  else expect(page()).toMatchObject(next)
  expect(operations().filter((name) => name === 'submitTessavoRequest')).toHaveLength(1)
})

test.each([
  ['REQUESTED_PRIVATE', 1, {}],
  ['IDP_AUTHEN_PASS', 0, landing],
])('who is back after sending their request goes on with it: %s', async (status, logins, next) => {
  const { confirm, popup, sent, page } = await open({
    submitTessavoRequest: [{ code: 3002 }],
    getTessavoRequestResult: [result(status)],
  })
  await confirm()
  expect(popup()).toBeUndefined()
  expect(sent('pelliqaLoginEvent')).toHaveLength(logins)
  expect(page()).toMatchObject(next)
})

test.each([
  ['given up', [at('PRIVATE_IDP')], undefined, landing],
  ['still there', [at('IDENTITY_SCREEN')], failure, { name: undefined }],
  ['not to be found out', ['offline' as const], 'ยังไม่ทราบผลการยกเลิกคำขอ', landing],
])('a request that is %s after a lost answer', async (_name, getTessavoLanding, title, next) => {
  const { identity, popup, press, page } = await open({
    cancelTessavoRequest: ['timeout'],
    getTessavoLanding,
  })
  void identity.cancel()
  await vi.advanceTimersByTimeAsync(1)
  expect(popup()?.title).toBe(title)
  await press()
  expect(page()).toMatchObject(next)
})

test('whether a report without an answer has arrived is seen at the landing', async () => {
  const { confirm, call, popup, press, page } = await open({ tessavoSubmitResponse: ['timeout'] })
  await confirm()
  call('qmt', 'loginStatusEvent', { loginStatus: true, apiAuth: 'new token' })
  await vi.advanceTimersByTimeAsync(1)
  expect(popup()?.title).toBe(doubt)
  await press()
  expect(page()).toMatchObject(landing)
})

test('a lost check doesn’t end the wait for the proof', async () => {
  const { confirm, sent } = await open({ ndidStatusChecking: ['timeout', proved] })
  await confirm()
  expect(sent('pelliqaLoginEvent')).toHaveLength(1)
})

test('whose token runs out during the proof doesn’t wait for it any longer', async () => {
  const { identity, journey, popup, press, page } = await open({ ndidStatusChecking: [unproved] })
  void identity.confirm()
  await vi.advanceTimersByTimeAsync(1)
  vi.spyOn(journey.api, 'call').mockResolvedValue({ ok: false, failed: 'http 401' })
  await vi.advanceTimersByTimeAsync(5000)
  expect(popup()?.title).toBe(failure)
  await press()
  expect(page()).toMatchObject(landing)
})

test.each([
  ['a request that is out of date', { submitTessavoRequest: [{ code: 3002 }] }, landing],
  [
    'what the bank says of a request on its way',
    {
      submitTessavoRequest: [{ code: 3002, head: 'No' }],
      getTessavoRequestResult: [result('IDP_AUTHEN_PASS')],
    },
    landing,
  ],
  ['a failed check', { ndidStatusChecking: ['offline' as const] }, landing],
  ['another refusal', { submitTessavoRequest: [{ code: 1001 }] }, { name: undefined }],
])('%s is told, and the way goes on', async (_name, answers, next) => {
  const { confirm, popup, press, page, operations } = await open(answers)
  await confirm()
  expect(popup()).toBeDefined()
  await press()
  expect(page()).toMatchObject(next)
  if (!next.name) expect(operations().at(-1)).toBe('initiateTessavoRequest')
})
