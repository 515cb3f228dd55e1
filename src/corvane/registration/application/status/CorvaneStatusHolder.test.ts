import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import type { StatusInput } from '../../entry'
import { CorvaneStatusHolder } from './CorvaneStatusHolder'

const home = 'dizavavuzi://lifestylelanding'

const application = (applicationStatus: string, more = {}) => ({
  data: {
    applicationStatus,
    returnDate: '2027-01-29',
    productGroup: 'G/1',
    prodPackageId: 'P1',
    productName: 'QZ',
    applicationId: 'A1',
    pollingInterval: '10',
    pollingTimes: '3',
    ...more,
  },
})
const preApplication = (preApplicationStatus: string, more = {}) => ({
  data: {
    preApplicationStatus,
    preApplicationId: 'P1',
    pollingInterval: '10',
    pollingTimes: '3',
    ...more,
  },
})

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000 + 1)

const paying = { source: 'bnpl_billpay_input_apply', amount: '20' }

async function open(input: StatusInput, answers: Answers[string], bill = paying) {
  const kind = input.flow === 'preApproveRegis' ? 'getPreApplicationStatus' : 'getApplicationStatus'
  const host = testCorvane({ getApplicationStatus: [application('IN-PROGRESS')], [kind]: answers })
  const { overlay, navigator, preferences } = host.journey
  preferences.write('entrypoint', 'bnpl_billpay_input_apply')
  host.journey.bill = bill
  void navigator.push(() => null, {})
  const holder = new CorvaneStatusHolder(host.journey, input)
  void holder.start()
  await seconds(0)
  return {
    ...host,
    holder,
    popup: overlay.popup,
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
    links: () => host.sent('openLink').map(({ url }) => url),
  }
}

const pre = { flow: 'preApproveRegis', preApplicationId: 'P1' }

test.each([
  [{}, application('SUBMITTED'), 'IN-PROGRESS', 'รอผลอนุมัติสินเชื่อ QZ', []],
  [{}, application('IN-PROGRESS'), 'IN-PROGRESS', 'รอผลอนุมัติสินเชื่อ QZ', []],
  [
    {},
    application('REJECTED'),
    'REJECTED',
    'สินเชื่อ QZ ไม่ได้รับอนุมัติ',
    ['cvn_regis_app_loansubmit_reject'],
  ],
  [{}, application('CANCELLED'), 'CANCELLED', 'ขออภัย', ['cvn_regis_app_loansubmit_cancel']],
  [
    pre,
    preApplication('SUBMITTED'),
    'IN-PROGRESS',
    'กำลังพิจารณา',
    ['cvn_regis_app_preapprove_result_load'],
  ],
  [
    pre,
    preApplication('REJECTED'),
    'REJECTED',
    'คำขอสมัครสินเชื่อ QZ',
    ['cvn_regis_app_preapprove_reject'],
  ],
  [pre, preApplication('CANCELLED'), 'CANCELLED', 'ขออภัย', ['cvn_regis_app_preapprove_cancel']],
  [
    pre,
    preApplication('EXPIRED'),
    'CANCELLED',
    'กรุณาสมัครขอสินเชื่อ QZ อีกครั้ง',
    ['cvn_regis_app_expired_credit_load'],
  ],
])('%o with %o is told once', async (input, answer, status, title, told) => {
  const { holder, events } = await open(input, [answer])
  await seconds(10)
  expect(holder.result.value).toMatchObject({ status, title: expect.stringContaining(title) })
  expect(events()).toEqual(told)
})

test('who was refused reads from when they can apply again, if the bank says so', async () => {
  const told = async (returnDate?: string) => {
    const { holder } = await open({}, [application('REJECTED', { returnDate })])
    return holder.result.value?.description
  }
  expect(await told('2027-01-29')).toMatch(/\n\n.+ QZ .+\n.+ 29 ม.ค. 70 /)
  expect(await told()).not.toContain('\n')
})

test.each([
  [
    {},
    application('APPROVED', { ref1: 'R1', ref2: 'R2' }),
    {
      name: 'CorvaneLandingPage',
      prodPackageId: 'P1',
      entryAction: 'BNPL',
      amount: '20',
      ref1: 'R1',
      ref2: 'R2',
    },
  ],
  [pre, preApplication('APPROVED'), { name: 'CorvaneReviewSubmissionPage', fromStatus: true }],
  [pre, preApplication('APPROVED', { totalOffers: 2 }), { name: 'CorvaneOfferSelectionPage' }],
  [
    pre,
    preApplication('APPROVED', { totalOffers: 1, requiredProductRecommend: true }),
    { name: 'CorvaneOfferSelectionPage', preApplicationId: 'P1' },
  ],
])('%o with %o leads to %o', async (input, answer, page) => {
  expect((await open(input, [answer])).page()).toMatchObject(page)
})

test('a lost answer is asked for again at the bank’s pace', async () => {
  const { documents } = await open({ fromLink: true }, [application('IN-PROGRESS'), 'offline'])
  await seconds(19)
  expect(documents()).toHaveLength(2)
  await seconds(1)
  expect(documents()).toHaveLength(3)
})

test('an approved customer whose loan can’t be shown reads that it’s approved', async () => {
  const { page } = await open({}, [application('APPROVED')])
  expect(page()).toMatchObject({ failure: { title: 'สินเชื่อ QZ ได้รับอนุมัติแล้ว' } })
})

test('the bill that a loan was for has nothing to do with a second one', async () => {
  const { journey } = await open({}, [application('APPROVED')])
  expect(journey.bill).toEqual({ source: '', amount: '' })
})

test('a bill of an earlier start isn’t this one’s', async () => {
  const { page } = await open({}, [application('APPROVED')], { source: '', amount: '' })
  expect(page()).toMatchObject({ entryAction: 'DEEPLINK', amount: '' })
})

test.each([
  { from: 'a link', input: { fromLink: true }, every: 10, times: 3 },
  { from: 'the slip', input: { pollingInterval: '2', pollingTimes: '5' }, every: 2, times: 5 },
  {
    from: 'a slip without a pace',
    input: { pollingInterval: '', pollingTimes: 'x' },
    every: 10,
    times: 3,
  },
])('from $from the bank is asked $times times more', async ({ input, every, times }) => {
  const { documents } = await open(input, [application('REJECTED')])
  await seconds(every)
  expect(documents()).toHaveLength(2)
  await seconds(100)
  expect(documents()).toHaveLength(1 + times)
})

test.each([
  ['before the customer came', []],
  ['while they wait', [preApplication('IN-PROGRESS')]],
])('an offer that was taken %s is followed as an application', async (_when, before) => {
  const { documents, holder } = await open(
    { flow: 'preApproveRegis', deeplinkId: 'L1', fromLink: true },
    [...before, preApplication('SELECTED', { applicationId: 'A1' })],
  )
  await seconds(10 * before.length)
  const offer = 'getPreApplicationStatus (preApplicationId: null, deeplinkId: "L1")'
  const application = 'getApplicationStatus (applicationId: "A1", deeplinkId: null)'
  const asked = [...before.map(() => offer), offer, application]
  expect(documents()).toEqual(asked.map((question) => expect.stringContaining(question)))
  await seconds(10)
  expect(documents()).toHaveLength(asked.length + 1)
  holder.end()
  await seconds(100)
  expect(documents()).toHaveLength(asked.length + 1)
})

test.each([
  { answers: ['offline' as const], told: true },
  { answers: [{ code: 7, head: 'No' }], told: true },
  { answers: [application('SOMETHING_NEW')], told: true },
  { answers: [application('constructor')], told: true },
  { answers: [application('IN-PROGRESS'), 'offline' as const], told: false },
  { answers: [application('IN-PROGRESS'), { code: 7 }], told: false },
  { answers: [application('IN-PROGRESS'), application('SOMETHING_NEW')], told: false },
  { answers: [application('REJECTED'), 'offline' as const], told: false },
])('of a link, $answers are told: $told', async ({ answers, told }) => {
  const { popup, links } = await open({ fromLink: true }, answers)
  await seconds(10)
  expect(popup.value?.title).toBe(told ? 'กรุณาลองอีกครั้ง' : undefined)
  popup.value?.answer('primary')
  await seconds(0)
  expect(links()).toEqual(told ? [home] : [])
})

const waits = 'รอผลอนุมัติสินเชื่อ QZ'
const received = 'ธนาคารได้รับคำขอ\nสมัครสินเชื่อของคุณแล้ว'
const rejected = 'สินเชื่อ QZ ไม่ได้รับอนุมัติ'
const inProgress = application('IN-PROGRESS')

test.each([
  [
    ['timeout', inProgress, application('REJECTED')],
    [received, waits, rejected],
  ],
  [
    [inProgress, 'timeout', application('REJECTED')],
    [waits, waits, rejected],
  ],
  [
    [application('SOMETHING_NEW'), inProgress],
    [received, waits, waits],
  ],
  // The bank doesn't want to be asked.
  [
    [{ code: 7, head: 'No' }, inProgress],
    [received, received, received],
  ],
] as [Answers[string], string[]][])(
  'who has just applied reads after %o: %o',
  async (answers, titles) => {
    const pace = { pollingInterval: '10', pollingTimes: '3' }
    const { holder, popup } = await open({ applicationId: 'A1', ...pace }, answers)
    const read = []
    for (const _turn of titles) {
      read.push(holder.result.value?.title)
      await seconds(10)
    }
    expect(read).toEqual(titles)
    expect(popup.value).toBeUndefined()
  },
)

test('a status that nobody knows is reported once, however often it comes', async () => {
  const pace = { pollingInterval: '10', pollingTimes: '3' }
  const { sent, operations } = await open({ applicationId: 'A1', ...pace }, [
    application('SOMETHING_NEW'),
  ])
  await seconds(20)
  expect(operations().length).toBeGreaterThan(1)
  expect(sent('reportException')).toEqual([
    { crash_message: 'unknown value', crash_detail: 'applicationStatus' },
  ])
})

test('without the credit bureau’s consent the bank isn’t asked', async () => {
  const { holder, operations, events, links } = await open({ ncbAccepted: false }, [])
  expect(holder.result.value).toBeUndefined()
  await seconds(3)
  expect(holder.result.value?.status).toBe('REJECTED')
  await holder.leave()
  expect(operations()).toEqual([])
  expect(links()).toEqual([home])
  expect(events()).toEqual([
    'cvn_regis_app_ncb_result_decline',
    'cvn_regis_app_submit_result_pelliqa',
  ])
})

test('after a cancelled application the customer begins anew', async () => {
  const { holder, journey, page, events } = await open({}, [application('CANCELLED')])
  holder.reapply()
  expect(page()).toMatchObject({ name: 'CorvaneIntroductionPage', productGroup: 'G/1' })
  expect(journey.bill).toEqual({ source: '', amount: '' })
  expect(events().at(-1)).toBe('cvn_regis_app_loansubmit_reapply')
})
