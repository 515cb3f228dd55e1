import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { Agreement } from './Agreement'
import { VoskLoanInfoCoborrowerHolder } from './VoskLoanInfoCoborrowerHolder'
import { VoskLoanInformationHolder } from './VoskLoanInformationHolder'

const consent = (key: string | undefined, title = 'A', body = 'B') => ({
  content: { title, body },
  scopes: key === undefined ? [] : [{ key }],
})
const information = {
  offers: {
    minimumCreditLimit: '1000000',
    maximumCreditLimit: '3000000',
    defaultCreditLimit: '2500000',
    sliderInterval: 100_000,
    minimumDuration: 20,
    maximumDuration: 22,
  },
  needMoreLineType: 'N',
  consent: [{ contentName: 'revenue_20', contentDetail: 'Revenue' }],
  csent: { consentInfo: [consent('model')] },
}
const figures = { data: { details: [] } }

async function open(answers: Answers = {}) {
  const host = testVosk({
    inquiryLoanInformation: [{ data: information }],
    inquiryLoanCalculation: [figures],
    ...answers,
  })
  const done = vi.fn()
  const holder = new VoskLoanInformationHolder(host.journey, { done })
  await holder.start()
  const choose = async (place: number) => {
    holder.years.value = holder.durations[place]
    await new Promise((later) => setTimeout(later))
  }
  const agree = (answer: 'Y' | 'N' = 'Y') => {
    const { agreement } = holder.loan.value ?? {}
    if (!agreement) return
    agreement.terms.value = true
    for (const question of agreement.questions) question.answer.value = answer
  }
  return { ...host, holder, done, choose, agree }
}

test('what is submitted was calculated and agreed to', async () => {
  const { holder, choose, agree, documents, page } = await open()
  expect(holder.durations.map(({ code }) => code)).toEqual(['20', '21', '22'])
  await choose(1)
  expect(documents().at(-1)).toContain('duration: 21, loanAmount: 2500000, isReferral: "0"')
  expect(holder.ready.value).toBeFalsy()
  agree('N')
  expect(holder.ready.value).toBe(true)

  holder.amount.value = 2_600_000
  expect([holder.ready.value, holder.years.value]).toEqual([undefined, undefined])
  await holder.submit()
  expect(documents().join()).not.toContain('postLoanInformation')
  await choose(2)
  await Promise.race([holder.submit(), new Promise((later) => setTimeout(later, 20))])
  const sent = documents().at(-1)
  expect(sent).toContain('loanAmount: "2600000.0", duration: "22"')
  expect(sent).toContain('acceptedEDocFlag: true, tcAccept: "1"')
  expect(sent).toContain('[{ key: "model", value: "N" }, { key: "revenue_20", value: "N" }]')
  expect(page().name).toBe('VoskNcbConsentPage')
})

test('a bank that offers nothing says so, and ends the page', async () => {
  const { journey } = testVosk({
    inquiryLoanInformation: [{ data: { ...information, offers: null } }],
  })
  const done = vi.fn()
  const started = new VoskLoanInformationHolder(journey, { done }).start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  journey.overlay.popup.value?.answer('primary')
  await started
  expect(done).toHaveBeenCalledTimes(1)
})

test('a co-borrower who is added from the page changes nothing of what is asked on it', async () => {
  const { holder, choose, agree, documents, journey, page } = await open()
  journey.turnIntoReferral()
  await choose(0)
  agree()
  void holder.submit()
  await expect.poll(() => page().name).toBe('VoskNcbConsentPage')
  const told = documents().map((document) => /isReferral: "(.)"/.exec(document)?.[1])
  expect(told).toEqual(['0', '0', '0'])
})

test('the bank may write a figure as a number, and a list as a list', async () => {
  const details = [{ value: 30 }, { value: '30' }, { value: ['a', 'b'] }, { value: null }, {}]
  const { holder, choose } = await open({ inquiryLoanCalculation: [{ data: { details } }] })
  await choose(0)
  const values = holder.calculation.value?.details?.map(({ value }) => value)
  expect(values).toEqual(['30', '30', '["a","b"]', undefined, undefined])
})

test('a calculation that fails leaves no figures, and the same duration can be chosen again', async () => {
  const { holder, choose, journey, press } = await open({
    inquiryLoanCalculation: [figures, { code: 5, head: 'No' }, figures],
  })
  await choose(0)
  expect(holder.calculation.value).toBeTruthy()
  await choose(1)
  expect(holder.calculation.value).toBeUndefined()
  expect(journey.overlay.popup.value?.title).toBe('No')
  await press()
  await choose(1)
  expect(holder.calculation.value).toBeTruthy()
})

test('who borrows with somebody else waits for them', async () => {
  const { holder, choose, agree, page } = await open({
    inquiryLoanInformation: [{ data: { ...information, needMoreLineType: 'C' } }],
    postLoanInformation: [{ data: { coborrowerType: 'ETB' } }],
  })
  await choose(0)
  agree()
  void holder.submit()
  await expect.poll(() => page().name).toBe('VoskWaitCoborrowerPage')
})

test.each([
  ['C', 'VoskWaitCoborrowerPage', 1],
  // It may be chosen again.
  ['N', undefined, 0],
])('after a lost answer to a loan of kind %s comes %s', async (needMoreLineType, next, asked) => {
  const item = [{ applicationId: 'A1', loanStatus: 'COBORROWER', nextStepFlag: '0' }]
  const { holder, choose, agree, page, press, operations } = await open({
    inquiryLoanInformation: [{ data: { ...information, needMoreLineType } }],
    postLoanInformation: ['timeout'],
    inquiryLoanStatusTracking: [{ data: { item } }],
  })
  await choose(0)
  agree()
  void holder.submit()
  if (!next) await press()
  await expect.poll(() => page().name).toBe(next)
  expect(operations().filter((name) => name === 'inquiryLoanStatusTracking')).toHaveLength(asked)
})

test('each question counts by itself, and none without words is asked', () => {
  const agreement = new Agreement({
    csent: {
      consentInfo: [consent(undefined), consent(undefined), consent('blank', ''), consent('x')],
    },
  } as never)
  agreement.terms.value = true
  expect(agreement.questions.map(({ key }) => key)).toEqual(['', '', 'x'])
  for (const { answer } of agreement.questions) {
    expect(agreement.complete).toBe(false)
    answer.value = 'Y'
  }
  expect(agreement.complete).toBe(true)
  expect(agreement.request.consent.at(-1)).toEqual({ key: 'revenue_20', value: 'N' })
})

test('a co-borrower agrees to a loan that they don’t choose', async () => {
  const host = testVosk({
    inquiryLoanInformation: [{ data: information }],
    inquiryLoanInformationCoborrower: [{ data: { details: [{ key: 'DURATION', value: '30' }] } }],
  })
  const holder = new VoskLoanInfoCoborrowerHolder(host.journey, { done: vi.fn() })
  await holder.start()
  const { agreement } = holder.loan.value ?? {}
  if (!agreement) throw new Error('no loan')
  agreement.terms.value = true
  for (const { answer } of agreement.questions) answer.value = 'Y'
  void holder.submit()
  await expect.poll(() => host.page().name).toBe('VoskNcbConsentPage')
  expect(host.documents().at(-1)).toContain(
    'loanAmount: null, duration: null, isReferral: "1", needMoreLine: null',
  )
})
