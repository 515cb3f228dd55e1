import { expect, test, vi } from 'vitest'
import type { Answers } from '../../journey/testJourney'
import { testVosk } from '../testVosk'
import { VoskPreautoAdviceDecreaseAmountHolder } from './amount/VoskPreautoAdviceDecreaseAmountHolder'
import { VoskPreautoAdviceOptionsIncreaseIncomeHolder } from './income/VoskPreautoAdviceOptionsIncreaseIncomeHolder'
import { VoskPreAutoAdviceOptionHolder } from './options/VoskPreAutoAdviceOptionHolder'
import { VoskPreautoAdviceAddCoborrowerHolder } from './people/VoskPreautoAdviceAddCoborrowerHolder'
import { VoskLoanStatusTrackingDetailHolder } from './result/VoskLoanStatusTrackingDetailHolder'

const advice = (adviceCode: string, adviceFlag: string) => ({ adviceCode, adviceFlag })

async function open(options: object, answers: Answers = {}) {
  const host = testVosk({ inquiryPreautoAdviceOptions: [{ data: options }], ...answers })
  const done = vi.fn()
  const holder = new VoskPreAutoAdviceOptionHolder(host.journey, { done })
  await holder.start()
  return { ...host, holder, done }
}

test.each([
  [[advice('1', 'M'), advice('3', 'M')], { decreaseLoanAmountFlag: 'Y' }, false],
  [
    [advice('3', 'M'), advice('1', 'M')],
    { decreaseLoanAmountFlag: 'Y', coBorrowerFlag: 'Y' },
    true,
  ],
  [[advice('2', 'O')], {}, false],
  [[advice('2', 'O')], { addMoreIncomeFlag: 'Y' }, true],
  [[advice('9', 'M')], { addMoreIncomeFlag: 'Y' }, true],
])('of %o with %o the customer may go on: %s', async (adviceInfo, saved, ready) => {
  const { holder } = await open({ adviceInfo, ...saved })
  expect(holder.ready).toBe(ready)
})

test.each([
  ['N', '', 'VoskSubmitResultPage', { coborrowerFlag: 'N', submitAdviceFlag: 'Y' }],
  ['Y', 'NTB', 'VoskSubmitResultPage', { coborrowerFlag: 'Y', submitAdviceFlag: 'Y' }],
  ['Y', 'ETB', 'VoskWaitCoborrowerPage', {}],
])('with co-borrower %s of type "%s" comes %s', async (coBorrowerFlag, type, name, input) => {
  const { holder, page, operations } = await open(
    { coBorrowerFlag },
    { inquiryCoborrowerNotification: [{ data: { type } }] },
  )
  await holder.apply()
  expect(page()).toMatchObject({ name, ...input })
  const submitted = operations().includes('postPreautoAdviceLoanApplicationSubmission')
  expect(submitted).toBe(type !== 'ETB')
})

test('nobody applies with advice that they have followed and can’t see', async () => {
  const options = { adviceInfo: [advice('1', 'O')], addMoreIncomeFlag: 'Y' }
  const { holder, journey, press, operations } = await open(options, {
    inquiryPreautoAdviceOptions: [
      { data: options },
      'offline',
      { data: { ...options, coBorrowerFlag: 'Y' } },
    ],
  })
  void journey.navigator.push(() => null, {})
  const followed = holder.advice('O').map((one) => holder.follow(one))
  journey.navigator.close()
  await press()
  await Promise.all(followed)
  await holder.apply()
  expect(new Set(operations())).toEqual(new Set(['inquiryPreautoAdviceOptions']))
  void holder.apply()
  await expect.poll(operations).toContain('inquiryCoborrowerNotification')
})

test('who tries again without a line invites nobody twice', async () => {
  const { holder, press, page, operations } = await open(
    { coBorrowerFlag: 'Y' },
    {
      inquiryCoborrowerNotification: [{ data: { type: 'NTB' } }, { code: 1899 }],
      postPreautoAdviceLoanApplicationSubmission: ['offline', {}],
    },
  )
  const applied = holder.apply()
  await press()
  await applied
  await holder.apply()
  expect(page().name).toBe('VoskSubmitResultPage')
  expect(operations().filter((name) => name === 'inquiryCoborrowerNotification')).toHaveLength(1)
})

const waiting = { applicationId: 'A1', loanStatus: 'COBORROWER', nextStepFlag: '0' }

test.each([
  ['waits for them', { data: { item: [waiting] } }, 'VoskWaitCoborrowerPage'],
  ['hasn’t asked them', { data: { item: [{ ...waiting, loanStatus: 'PRE AUTO' }] } }, undefined],
  ['has no application', { code: 9300 }, undefined],
] as const)(
  'after a lost answer about who borrows too the bank %s',
  async (_case, status, next) => {
    const { holder, press, page, operations } = await open(
      { coBorrowerFlag: 'Y' },
      { inquiryCoborrowerNotification: ['timeout'], inquiryLoanStatusTracking: [status] },
    )
    const applied = holder.apply()
    if (!next) await press()
    await applied
    expect(page().name).toBe(next)
    expect(operations().slice(-2)).toEqual([
      'inquiryCoborrowerNotification',
      'inquiryLoanStatusTracking',
    ])
  },
)

test.each([
  ['NTB', 'VoskSubmitResultPage'],
  // They have to answer, and may not have been asked.
  ['ETB', undefined],
])(
  'who borrows with “%s”, and whose second invitation is refused, comes to %s',
  async (type, next) => {
    const { holder, press, page } = await open(
      { coBorrowerFlag: 'Y' },
      {
        inquiryCoborrowerNotification: ['timeout', { code: 1899 }],
        inquiryCreditLineIncrease: [{ data: { coborrower: [{ type }] } }],
      },
    )
    const applied = holder.apply()
    await press()
    await applied
    const again = holder.apply()
    if (!next) await press()
    await again
    expect(page().name).toBe(next)
  },
)

test.each([
  [{ code: 5, head: 'No' }, 1, undefined],
  ['offline', 0, undefined],
  // The bank may have it.
  ['timeout', 0, 'VoskLoanStatusTrackingPage'],
] as const)('after %o the options close %i times, and %s comes', async (answer, times, next) => {
  const { holder, press, page, done } = await open(
    {},
    { postPreautoAdviceLoanApplicationSubmission: [answer] },
  )
  const applied = holder.apply()
  await press()
  await applied
  expect(done).toHaveBeenCalledTimes(times)
  expect(page()?.name).toBe(next)
})

test('only who says so cancels, and looks before they do it again when the reply is lost', async () => {
  const { holder, press, operations, page } = await open(
    {},
    { postPreautoAdviceLoanAcceptanceCancel: ['timeout'] },
  )
  // The upper button closes the question.
  const closed = holder.cancel()
  await press()
  await closed
  expect(operations()).toEqual(['inquiryPreautoAdviceOptions'])

  void holder.cancel()
  await press('secondary')
  await expect.poll(() => operations().at(-1)).toBe('postPreautoAdviceLoanAcceptanceCancel')
  await press()
  await expect.poll(() => page().name).toBe('VoskLoanStatusTrackingPage')
})

test('a customer without a line leaves the co-borrowers all the same', async () => {
  const { journey, press } = testVosk({
    inquiryPreautoAdviceAddCoborrower: [{ data: { coborrower: [{ coborrowerId: '1' }] } }],
    postPreautoAdviceAddCoborrower: ['offline', 'offline'],
  })
  const done = vi.fn()
  const holder = new VoskPreautoAdviceAddCoborrowerHolder(journey, { done })
  await holder.start()
  for (const [save, button, times] of [
    [() => holder.submit(), 'primary', 0],
    [() => holder.leave(), 'secondary', 1],
  ] as const) {
    const saved = save()
    await press(button)
    await saved
    expect(done).toHaveBeenCalledTimes(times)
  }
})

test('who adds a co-borrower and leaves before the list tells applies with them', async () => {
  const { journey, page, documents } = testVosk({
    inquiryPreautoAdviceAddCoborrower: [{ data: { coborrower: [] } }, 'timeout'],
  })
  void journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskPreautoAdviceAddCoborrowerHolder(journey, { done })
  await holder.start()
  void holder.add()
  page().done(true)
  await Promise.resolve()
  await holder.leave()
  expect(documents().join()).toContain('coborrowFlag: "Y"')
  expect(done).toHaveBeenCalledTimes(1)
})

test('incomes are saved once all who borrow have told theirs', async () => {
  const adviceInfo = [
    { borrowerType: 'M', selectedOccupationGroup: 'SA', selectedIncome: '30,000' },
    { borrowerType: 'C', selectedOccupationGroup: 'SE', selectedIncome: '20,000' },
  ]
  const { journey, operations } = testVosk({
    inquiryPreautoAdviceIncreaseIncome: [{ data: { adviceInfo } }],
  })
  const holder = new VoskPreautoAdviceOptionsIncreaseIncomeHolder(journey, { done: vi.fn() })
  await holder.start()
  await holder.save()
  expect([holder.ready, operations()]).toEqual([false, ['inquiryPreautoAdviceIncreaseIncome']])
  const [other] = holder.data.value?.others ?? []
  if (other) other.income.form.fields.share.value = '100.00'
  expect(holder.ready).toBe(true)
  await holder.save()
  expect(operations().at(-1)).toBe('postPreautoAdviceIncreaseIncome')
})

test('a co-borrower’s figure that nobody is asked for stays as the bank has it', async () => {
  const figures = {
    selectedIncome: '20,000',
    selectedExtraIncome: '1,500',
    selectedPercentageOfShareholder: '25',
  }
  const adviceInfo = [
    { borrowerType: 'M', selectedOccupationGroup: 'SA', ...figures },
    { borrowerType: 'C', selectedOccupationGroup: 'SA', ...figures },
    {
      borrowerType: 'C',
      selectedOccupationGroup: 'SE',
      ...figures,
      mobileNumber: '081',
      citizenId: '110',
    },
  ]
  const { journey, documents } = testVosk({
    inquiryPreautoAdviceIncreaseIncome: [{ data: { adviceInfo } }],
  })
  const holder = new VoskPreautoAdviceOptionsIncreaseIncomeHolder(journey, { done: vi.fn() })
  await holder.start()
  await holder.save()
  const told = /monthlyIncome: "(.*?)", extraMonthlyIncome: "(.*?)", shareholder: (\w+)/g
  expect(Array.from(documents().at(-1)?.matchAll(told) ?? [], ([, ...sent]) => sent)).toEqual([
    ['20000.00', '1500.00', 'null'],
    ['20000.00', '1500.00', '25'],
    ['20000.00', '1500', '25'],
  ])
  expect(documents().at(-1)).toContain('mobileNumber: "081", citizenId: "110"')
})

test('incomes that were typed and not saved are there again', async () => {
  const adviceInfo = [
    { borrowerType: 'M', selectedOccupationGroup: 'SA', selectedIncome: '30,000' },
    { borrowerType: 'C', selectedOccupationGroup: 'SA', selectedIncome: '20,000', sortSequence: 1 },
    { borrowerType: 'C', selectedOccupationGroup: 'SA', selectedIncome: '10,000', sortSequence: 2 },
  ]
  const { journey } = testVosk({ inquiryPreautoAdviceIncreaseIncome: [{ data: { adviceInfo } }] })
  const open = async () => {
    const holder = new VoskPreautoAdviceOptionsIncreaseIncomeHolder(journey, { done: vi.fn() })
    await holder.start()
    const { own, others = [] } = holder.data.value ?? {}
    const fields = [own, ...others.map(({ income }) => income)].map((one) => one?.form.fields)
    return { holder, fields, shown: fields.map((one) => one?.monthly.value) }
  }
  const { fields } = await open()
  if (fields[0] && fields[2]) {
    fields[0].monthly.value = '45000.00'
    fields[2].monthly.value = '15000.00'
  }
  const { holder, shown } = await open()
  expect(shown).toEqual(['45000.00', '20000.00', '15000.00'])
  await holder.save()
  // From then on the bank knows.
  expect((await open()).shown).toEqual(['30000.00', '20000.00', '10000.00'])
})

test.each([
  [{ offers: { defaultCreditLimit: '0' }, duration: '30' }, undefined],
  [{ offers: { defaultCreditLimit: '1800000' } }, undefined],
  // Without a proposal it begins with the most.
  [{ offers: { maximumCreditLimit: '2000000' }, duration: '30' }, 2_000_000],
  [{ offers: { maximumCreditLimit: '2,000,000.00' }, duration: '30' }, 2_000_000],
])('of %o the customer is offered %s', async (data, amount) => {
  const { journey, press } = testVosk({ inquiryPreautoDecreaseAmount: [{ data }] })
  const done = vi.fn()
  const holder = new VoskPreautoAdviceDecreaseAmountHolder(journey, { done })
  const started = holder.start()
  if (!amount) await press()
  await started
  expect(holder.data.value?.form.values.amount).toBe(amount)
  expect(done).toHaveBeenCalledTimes(amount ? 0 : 1)
})

test('a smaller amount that was chosen is there again, as far as the bank still lends it', async () => {
  const limit = (maximumCreditLimit: string) => {
    const offers = {
      minimumCreditLimit: '500000',
      maximumCreditLimit,
      defaultCreditLimit: '1800000',
    }
    return { data: { offers, duration: '30' } }
  }
  const { journey, page } = testVosk({
    inquiryPreautoDecreaseAmount: [limit('2000000'), limit('2000000'), limit('1500000')],
  })
  void journey.navigator.push(() => null, {})
  const open = async () => {
    const holder = new VoskPreautoAdviceDecreaseAmountHolder(journey, { done: vi.fn() })
    await holder.start()
    const { amount } = holder.data.value?.form.fields ?? {}
    return { holder, amount }
  }
  const first = await open()
  if (first.amount) first.amount.value = 1_600_000
  const { holder, amount } = await open()
  expect(amount?.value).toBe(1_600_000)
  const saved = holder.next()
  expect(page()).toMatchObject({ amount: 1_600_000 })
  page().done(true)
  await saved
  expect((await open()).amount?.value).toBe(1_500_000)
})

const result = 'VOSK_9_pre_auto_result_page'
const sent = { userSubmitDoc: 'Y' }

test.each([
  [
    'PRE AUTO',
    {},
    true,
    'VoskUploadDocumentListPage',
    [result, 'VOSK_9_1_pre_auto_result_page_next'],
  ],
  ['PRE AUTO', sent, true, 'VoskDocumentsSubmittedPage', [result]],
  // The bank may leave it out.
  [undefined, sent, true, 'VoskDocumentsSubmittedPage', [result]],
  [
    'PRE AUTO',
    { ...sent, preAutoApproveDateTime: '2020-01-01' },
    false,
    'VoskDocumentsSubmittedPage',
    [result],
  ],
  ['APPROVAL RESULT', {}, false, 'VoskLoanStatusTrackingPage', []],
  ['FOLLOW UP', { loanSubStatus: 'REJECT' }, false, 'VoskLoanStatusTrackingPage', []],
])(
  'in the status %s with %o the customer reads of a pre-approval: %s, and gets to the %s',
  async (loanStatus, others, reads, next, events) => {
    const data = { loanStatus, loanSubStatus: 'APPROVE', leadsAppId: 'L9', ...others }
    const { journey, page, sent } = testVosk(
      { inquiryLoanStatusTrackingDetail: [{ data }] },
      { applicationId: 'A1' },
    )
    void journey.navigator.push(() => null, {})
    const holder = new VoskLoanStatusTrackingDetailHolder(journey, { done: vi.fn() })
    void holder.start()
    await expect.poll(() => holder.decision.value ?? page().name).toBeTruthy()
    expect(holder.decision.value !== undefined).toBe(reads)
    if (reads) holder.goOn()
    expect(page().name).toBe(next)
    // Who came without this number goes on with it.
    const known = next === 'VoskLoanStatusTrackingPage' ? '' : 'L9'
    expect(journey.application.leadsAppId).toBe(known)
    expect(journey.navigator.screens.value).toHaveLength(reads ? 2 : 1)
    expect(sent('firebaseEvent').map(({ eventName }) => eventName)).toEqual(events)
  },
)

const approved = {
  loanStatus: 'PRE AUTO',
  loanSubStatus: 'APPROVE',
  preAutoApproveDateTime: '2027-01-02 10:00:00',
}
const handedIn = { data: { ...approved, userSubmitDoc: 'Y' } }

test.each<[string, Answers[string], string]>([
  ['and comes back', [handedIn], '09:30'],
  ['and comes back without a line, until time is over', ['offline', handedIn], '10:01'],
])('who hands in their documents %s finds them handed in', async (_case, answers, time) => {
  const at = (time: string) => new Date(`2027-01-02T${time}:00+07:00`)
  vi.useFakeTimers({ toFake: ['Date'], now: at('09:00') })
  const { journey, page, sent } = testVosk(
    { inquiryLoanStatusTrackingDetail: [{ data: approved }, ...answers] },
    { applicationId: 'A1' },
  )
  void journey.navigator.push(() => null, {})
  const holder = new VoskLoanStatusTrackingDetailHolder(journey, { done: vi.fn() })
  await holder.start()
  const visited = holder.goOn()
  expect(page().name).toBe('VoskUploadDocumentListPage')
  page().done()
  await visited
  vi.setSystemTime(at(time))
  void holder.goOn()
  await expect.poll(() => page().name).toBe('VoskDocumentsSubmittedPage')
  expect(sent('firebaseEvent').filter(({ eventName }) => eventName === result)).toHaveLength(1)
  vi.useRealTimers()
})
