/*
 * Runs the loan page's holder against a bank with scripted answers, and checks what is sent, what
 * is shown and what is kept between visits. A host from testVosk supplies the journey and records
 * the documents and operations, while come() builds a holder on that journey and wraps a
 * customer's steps. Coming again on the same journey plays a return to the page, so what survives
 * must have been kept outside the holder. Steps that open another page or a popup are started
 * first and awaited only after that has been answered.
 */
import { expect, test, vi } from 'vitest'
import { mutation } from '../../../api/operation'
import type { Answers } from '../../../journey/testJourney'
import { limitsOf } from '../../parts/loan/details'
import { testVosk } from '../../testVosk'
import { VoskCoborrowerDetailHolder } from '../../together/detail/VoskCoborrowerDetailHolder'
import type { VoskJourney } from '../../VoskJourney'
import { Agreement } from './Agreement'
import { VoskLoanInfoCoborrowerHolder } from './VoskLoanInfoCoborrowerHolder'
import { VoskLoanInformationHolder } from './VoskLoanInformationHolder'

/**
 * An undefined key leaves the scopes empty, which is how a question without a key reaches the
 * Agreement. An empty title is kept as it is, since defaults replace only undefined.
 */
const consent = (key: string | undefined, title = 'A', body = 'B') => ({
  content: { title, body },
  scopes: key === undefined ? [] : [{ key }],
})
/**
 * Offers the durations 20, 21 and 22. Both loan terms need a text, or the schema of the operation
 * refuses the whole answer. There is no needMoreLineFlag, so the form follows the bank's
 * needMoreLineType whatever was chosen before.
 */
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
  consent: ['short_loan_tc', 'full_loan_tc', 'revenue_20'].map((contentName) => ({
    contentName,
    contentDetail: 'Text',
  })),
  csent: { consentInfo: [consent('model')] },
}
/**
 * Section and key of one figure, shared so that other answers can vary its value alone.
 */
const sum = { section: 'LOAN_INFO', key: 'APPROVE_AMOUNT' }
const figures = { data: { details: [{ ...sum, value: '2600000' }] } }

/** Comes to the page, and does there what a customer does. */
async function come(journey: VoskJourney) {
  // Each call makes a new holder with its own signals. Only the journey is shared with an earlier
  // visit.
  const holder = new VoskLoanInformationHolder(journey, { done: vi.fn() })
  await holder.start()
  // Reads the signal at each call, because the holder may replace its loan, and fails loudly when
  // there is none.
  const loan = () => {
    if (!holder.loan.value) throw new Error('no loan')
    return holder.loan.value
  }
  return {
    holder,
    loan,
    // Sets the duration before calculating, as the wheel does on the page. The code is text
    // because loanForm compares it with the codes from durationsOf.
    choose: (duration: number) => {
      loan().years.value = { code: String(duration), label: `${duration} ปี` }
      return holder.calculate()
    },
    // The terms are accepted in either case. The answer goes only to the questions, which may be
    // declined without blocking the loan.
    agree: (answer: 'Y' | 'N' = 'Y') => {
      const { terms, questions } = loan().agreement
      terms.value = true
      for (const question of questions) question.answer.value = answer
    },
    submit: () => holder.submit(loan()),
  }
}

/**
 * Answers given by a test replace the defaults of the same operation, and the others stay.
 */
async function open(answers: Answers = {}) {
  const host = testVosk({
    inquiryLoanInformation: [{ data: information }],
    inquiryLoanCalculation: [figures],
    ...answers,
  })
  return { ...host, ...(await come(host.journey)) }
}

test('what is submitted was calculated and agreed to', async () => {
  const { holder, loan, choose, agree, submit, documents, page } = await open()
  await choose(21)
  // Nobody touched the amount, so the bank's default of 2500000 is calculated, being within
  // 1000000 and 3000000.
  expect(documents().at(-1)).toContain('duration: 21, loanAmount: 2500000, isReferral: "0"')
  // Figures alone aren't enough, as the terms are still open.
  expect(holder.ready.value).toBeFalsy()
  agree('N')
  expect(holder.ready.value).toBe(true)

  // The setter stores a plan without years, so the duration goes with the old amount, and the
  // figures that belonged to both go too.
  loan().amount.value = 2_600_000
  expect([holder.ready.value, loan().years.value]).toEqual([undefined, undefined])
  // Can be awaited because nothing opens: a loan that isn't ready is not sent.
  await submit()
  expect(documents().join()).not.toContain('postLoanInformation')
  await choose(22)
  // Not awaited, since the promise lasts as long as the page that it opens. The poll waits for
  // that page instead.
  void submit()
  await expect.poll(() => page().name).toBe('VoskNcbConsentPage')
  const sent = documents().at(-1)
  // The calculation takes numbers, but the submission takes text, with the amount written with a
  // decimal.
  expect(sent).toContain('loanAmount: "2600000.0", duration: "22"')
  expect(sent).toContain('acceptedEDocFlag: true, tcAccept: "1"')
  // The two loan terms are covered by tcAccept, so only the questions appear here, each with its
  // refusal.
  expect(sent).toContain('[{ key: "model", value: "N" }, { key: "revenue_20", value: "N" }]')
})

// Amounts and durations count alike: without a minimumDuration durationsOf gives an empty list,
// however good the limits are.
test.each([
  [null],
  [{ ...information.offers, minimumCreditLimit: null, maximumCreditLimit: null }],
  [{ ...information.offers, minimumCreditLimit: null, defaultCreditLimit: null }],
  [{ ...information.offers, minimumDuration: null }],
])('a bank that offers %o offers nothing, and ends the page', async (offers) => {
  const { journey } = testVosk({ inquiryLoanInformation: [{ data: { ...information, offers } }] })
  const done = vi.fn()
  // start() waits for the popup to be answered, so awaiting it here would hang the test.
  const started = new VoskLoanInformationHolder(journey, { done }).start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  journey.overlay.popup.value?.answer('primary')
  await started
  expect(done).toHaveBeenCalledTimes(1)
})

test('the bank may write its amounts with commas', async () => {
  const offers = {
    ...information.offers,
    minimumCreditLimit: '1,000,000',
    maximumCreditLimit: '3,000,000.00',
    defaultCreditLimit: '2,500,000.00',
  }
  const { loan } = await open({
    inquiryLoanInformation: [{ data: { ...information, offers } }],
  })
  expect(loan().amount.value).toBe(2_500_000)
  const limits = { min: 1_000_000, max: 3_000_000, step: 50_000 }
  // The step may come as text with a comma as well, and limitsOf turns all three into numbers.
  expect(limitsOf({ ...offers, sliderInterval: '50,000' })).toEqual(limits)
})

test('whoever may borrow for a billion years can still choose thirty', async () => {
  // The count is cut to 99, so the choices run from 20 to 118 and 30 is among them. Without the
  // cut Array.from would be asked for a length that it can't make.
  const offers = { ...information.offers, maximumDuration: 999_999_999_999 }
  const { choose, holder } = await open({
    inquiryLoanInformation: [{ data: { ...information, offers } }],
  })
  await choose(30)
  expect(holder.calculation.value).toBeTruthy()
})

test('a co-borrower who is added from the page changes nothing of what is asked on it', async () => {
  const { holder, loan, choose, agree, submit, documents, journey, page } = await open()
  void journey.navigator.push(() => null, {})
  const raised = holder.raise(loan())
  // Turns the journey while the other page is open, to show that the loan page goes on asking as
  // the borrower.
  journey.turnIntoReferral()
  await journey.api.call(mutation('postCoborrower', {}), {})
  page().done('C')
  await raised
  await choose(20)
  agree()
  void submit()
  await expect.poll(() => page().name).toBe('VoskNcbConsentPage')
  // Takes the flag from each document that has one and skips the rest. Every one must say "0",
  // those sent after the turn included.
  const told = documents().flatMap((document) => /isReferral: "(.)"/.exec(document)?.[1] ?? [])
  expect(told).toEqual(['0', '0', '0', '0'])
})

test('the bank may write a figure as a number, and a list as a list', async () => {
  // Numbers and lists become text, the list as JSON, while null and undefined both end as
  // undefined. The five details keep their places.
  const values = [30, '30', ['a', 'b'], null, undefined]
  const details = values.map((value) => ({ ...sum, value }))
  const { holder, choose } = await open({ inquiryLoanCalculation: [{ data: { details } }] })
  await choose(20)
  const read = holder.calculation.value?.details?.map(({ value }) => value)
  expect(read).toEqual(['30', '30', '["a","b"]', undefined, undefined])
})

// A refusal and an answer without details must end alike.
test.each([[{ code: 5, head: 'No' }], [{ data: {} }]])(
  'after %o there are no figures, and the same duration can be chosen again',
  async (answer) => {
    // The calculation answers are used in order: 20 succeeds, the first 21 fails and the second 21
    // succeeds.
    const { holder, loan, choose, journey, press } = await open({
      inquiryLoanCalculation: [figures, answer, figures],
    })
    await choose(20)
    expect(holder.calculation.value).toBeTruthy()
    const chosen = choose(21)
    await expect.poll(() => journey.overlay.popup.value).toBeDefined()
    // The duration is cleared along with the figures. If it stayed, the page would show a choice
    // without a calculation for it.
    expect([holder.calculation.value, loan().years.value]).toEqual([undefined, undefined])
    await press()
    await chosen
    // The same duration must be asked for anew, so the failed answer can't have been kept for it.
    await choose(21)
    expect(holder.calculation.value).toBeTruthy()
  },
)

test('who borrows with somebody else waits for them', async () => {
  const { choose, agree, submit, page } = await open({
    inquiryLoanInformation: [{ data: { ...information, needMoreLineType: 'C' } }],
    postLoanInformation: [{ data: { coborrowerType: 'ETB' } }],
  })
  await choose(20)
  agree()
  void submit()
  await expect.poll(() => page().name).toBe('VoskWaitCoborrowerPage')
})

test.each([
  ['C', 'VoskWaitCoborrowerPage', 1],
  // It may be chosen again.
  ['N', undefined, 0],
])('after a lost answer to a loan of kind %s comes %s', async (needMoreLineType, next, asked) => {
  // Tells that the application has already moved on to the co-borrower, so the lost answer can be
  // made good from the tracking.
  const item = [{ applicationId: 'A1', loanStatus: 'COBORROWER', nextStepFlag: '0' }]
  const { choose, agree, submit, page, press, operations } = await open({
    inquiryLoanInformation: [{ data: { ...information, needMoreLineType } }],
    postLoanInformation: ['timeout'],
    inquiryLoanStatusTracking: [{ data: { item } }],
  })
  await choose(20)
  agree()
  void submit()
  // Only the loan without a co-borrower shows a popup here. With one, the status leads on by
  // itself.
  if (!next) await press()
  await expect.poll(() => page().name).toBe(next)
  // The status is looked up once for "C" and not at all for "N".
  expect(operations().filter((name) => name === 'inquiryLoanStatusTracking')).toHaveLength(asked)
})

/**
 * With the flag at "1" the form keeps the way that the customer chose instead of the bank's.
 */
const raisable = { ...information, needMoreLineFlag: '1' }
/**
 * Gives a whole loan information with some of its offers changed, not the offers alone.
 */
const offers = (changes: object) => ({ ...raisable, offers: { ...raisable.offers, ...changes } })

/** Chooses otherwise than the bank proposes, also by the page for a higher limit. */
async function chooseAll(host: Awaited<ReturnType<typeof open>>, way = 'C') {
  const { journey, holder, loan, choose, page } = host
  void journey.navigator.push(() => null, {})
  // The amount comes before the duration, because setting another amount drops the years.
  loan().amount.value = 2_000_000
  await choose(21)
  loan().agreement.eDocument.value = false
  // raise() lasts until the page it opens is done, so the page is answered between the call and
  // the await.
  const raised = holder.raise(loan())
  page().done(way)
  await raised
}

/**
 * Amount, duration code, way to a higher limit and electronic documents, in the order that the
 * expectations below use.
 */
const shown = ({ loan }: Awaited<ReturnType<typeof come>>) => {
  const { amount, years, form, agreement } = loan()
  return [amount.value, years.value?.code, form.values.needMoreLine, agreement.eDocument.value]
}

// The chosen 2000000 is held between the bank's limits. A maximum of 1500000 cuts it to that, and
// the changed amount drops the duration. A maximumDuration of 20 leaves the amount but no longer
// offers 21. A higher default changes nothing, as the amount is the customer's own.
test.each<[string, object, unknown[], object?]>([
  ['the same', raisable, [2_000_000, '21', 'C', false]],
  ['more', offers({ defaultCreditLimit: '3000000' }), [2_000_000, '21', 'C', false]],
  // They choose the duration anew, with the other amount before their eyes.
  ['less', offers({ maximumCreditLimit: '1500000' }), [1_500_000, undefined, 'C', false]],
  ['less time', offers({ maximumDuration: 20 }), [2_000_000, undefined, 'C', false]],
  ['no higher limit', information, [2_000_000, '21', 'N', false]],
  ['it to them alone', raisable, [2_000_000, '21', 'N', false], { coborrower: [] }],
])('whoever comes back finds what they chose when the bank now offers %s', async (...road) => {
  // Rows without a fourth entry have a co-borrower listed. An empty list turns the chosen "C" into
  // "N".
  const [, later, expected, people = { coborrower: [{ coborrowerId: '1' }] }] = road
  const host = await open({
    inquiryLoanInformation: [{ data: raisable }, { data: later }],
    inquiryCreditLineIncrease: [{ data: people }],
  })
  await chooseAll(host)
  host.agree()
  const again = await come(host.journey)
  expect(shown(again)).toEqual(expected)
  // The figures come back without a new choice exactly when the duration has survived.
  expect(again.holder.calculation.value !== undefined).toBe(expected[1] !== undefined)
  // Nobody agrees to what they haven't seen.
  expect(again.holder.ready.value).toBeFalsy()
  expect(again.loan().agreement.terms.value).toBe(false)
})

// An amount that the customer never set isn't marked as own, so it follows the proposal. At
// 3000000 it differs from the kept 2500000, and the duration is dropped with it.
test.each([
  ['the same', '2500000', [2_500_000, '21']],
  ['something else', '3000000', [3_000_000, undefined]],
])(
  'who takes the amount that the bank proposes finds it again when that is %s',
  async (...road) => {
    const [, defaultCreditLimit, expected] = road
    const host = await open({
      inquiryLoanInformation: [{ data: information }, { data: offers({ defaultCreditLimit }) }],
    })
    await host.choose(21)
    expect(shown(await come(host.journey)).slice(0, 2)).toEqual(expected)
  },
)

// The bank names "C" in both rows. Only a co-borrower who was really added replaces the "I" chosen
// before.
test.each([
  ['somebody', true, 'C'],
  ['nobody', false, 'I'],
])('who turns back to the first page and adds %s there still borrows as much', async (...road) => {
  const [, added, way] = road
  const host = await open({
    inquiryLoanInformation: [{ data: raisable }, { data: { ...raisable, needMoreLineType: 'C' } }],
    inquiryCreditLineIncrease: [{ data: { coborrower: [{ coborrowerId: '1' }] } }],
  })
  const { journey, page } = host
  await chooseAll(host, 'I')
  const first = new VoskCoborrowerDetailHolder(journey, { done: vi.fn() })
  const adding = first.add()
  page().done(added)
  await adding
  expect(shown(await come(journey))).toEqual([2_000_000, '21', way, false])
})

test('what the screen says is what is sent, after a refusal, on the way back, and with two loans', async () => {
  const host = await open({
    inquiryLoanInformation: [{ data: raisable }],
    inquiryCreditLineIncrease: [{ data: { coborrower: [{ coborrowerId: '1' }] } }],
    postLoanInformation: [{ code: 5, head: 'No' }, {}],
  })
  const { journey, documents, operations, press } = host
  const proposed = [2_500_000, undefined, 'N', true]
  const chosen = [2_000_000, '21', 'C', false]
  // Reads the last submission back into the shape of shown(). The pattern stops at the decimal
  // point, so "2000000.0" is read as 2000000.
  const sent = () => {
    const document = documents().findLast((one) => one.includes('postLoanInformation')) ?? ''
    const told = (name: string) => new RegExp(`\\b${name}: "?(\\w+)`).exec(document)?.[1]
    const [amount, ...others] = ['loanAmount', 'duration', 'needMoreLine'].map(told)
    return [Number(amount), ...others, told('acceptedEDocFlag') === 'true']
  }
  await chooseAll(host)
  host.agree()
  const refused = host.submit()
  await press()
  await refused
  // A refusal changes neither the screen nor the choices, so the customer can send the same again.
  expect([shown(host), sent()]).toEqual([chosen, chosen])

  // Another application starts from the bank's proposal, and the choices of the first are found
  // again after the return to it.
  journey.begin({ applicationId: 'A2', productType: 'VLEQ' })
  expect(shown(await come(journey))).toEqual(proposed)
  journey.begin({ applicationId: 'A1', productType: 'NEW_HOME' })
  const again = await come(journey)
  expect(shown(again)).toEqual(chosen)
  again.loan().amount.value = 1_900_000
  await again.choose(20)
  // The second page is built before either one submits, so it shows what the first has left in the
  // journey, not an effect of sending.
  for (const page of [again, await come(journey)]) {
    page.agree()
    void page.submit()
    await expect.poll(() => operations().at(-1)).toBe('postLoanInformation')
    expect(sent()).toEqual(shown(page))
    expect(sent()).toEqual([1_900_000, '20', 'C', false])
  }
})

// None of the three has chosen a way, whether the bank named "N" or nothing, so a co-borrower
// added later may still count.
test.each([
  ['sent the loan alone', 'VoskNcbConsentPage', 'N'],
  ['looked at the page for a higher limit', 'VoskCreditLineIncreasePage', 'N'],
  ['looked there, and the bank named no way', 'VoskCreditLineIncreasePage', null],
])('who adds a co-borrower after they have %s applies with them', async (_what, next, way) => {
  const host = await open({
    inquiryLoanInformation: [
      { data: { ...raisable, needMoreLineType: way } },
      { data: { ...raisable, needMoreLineType: 'C' } },
    ],
    inquiryCreditLineIncrease: [
      { data: { coborrower: [] } },
      { data: { coborrower: [{ coborrowerId: '1' }] } },
    ],
  })
  const { journey, holder, loan, page } = host
  void journey.navigator.push(() => null, {})
  await host.choose(20)
  host.agree()
  // Both roads open a page and last until it is done.
  const gone = next === 'VoskNcbConsentPage' ? host.submit() : holder.raise(loan())
  await expect.poll(() => page().name).toBe(next)
  page().done('N')
  await gone
  // Comes to the page anew at each call, so the two expectations below are two visits with
  // different lists of co-borrowers.
  const chosen = async () => (await come(journey)).loan().form.values.needMoreLine
  // They have taken them away once, and the bank has kept the way.
  expect(await chosen()).toBe('N')
  expect(await chosen()).toBe('C')
})

test('who has told more income keeps it after they have added somebody and removed them', async () => {
  const { journey, holder, loan, page } = await open({
    inquiryLoanInformation: [
      { data: { ...raisable, needMoreLineType: 'I' } },
      { data: { ...raisable, needMoreLineType: 'N' } },
    ],
  })
  void journey.navigator.push(() => null, {})
  const raised = holder.raise(loan())
  // Does what another page would do while it lies on top, so the loan information has to be read
  // again afterwards.
  await journey.api.call(mutation('deleteCoborrower', {}), {})
  page().done()
  await raised
  // The bank's "N" after the removal doesn't override the customer's own "I".
  expect(loan().form.values.needMoreLine).toBe('I')
})

const added = { coborrowerId: '1' }

// Each row gives the way chosen on leaving, the co-borrowers that the bank lists, the way expected
// and, in the last, a failure of the first reading after it.
test.each<[string, object[], string, ...'offline'[]]>([
  // The bank may not have them.
  ['C', [], 'N'],
  ['C', [added], 'C'],
  ['N', [added], 'N'],
  ['I', [added], 'I'],
  // The line breaks on the way back.
  ['N', [added], 'N', 'offline'],
])('who adds a co-borrower and leaves by %s, with %o listed, has %s', async (...road) => {
  const [chosen, coborrower, way, ...lost] = road
  // The bank says "C" in every row, so an expected "N" or "I" can't have come from its answer.
  const withThem = { data: { ...raisable, needMoreLineType: 'C' } }
  const { journey, holder, loan, page } = await open({
    inquiryLoanInformation: [{ data: raisable }, ...lost, withThem],
    postCoborrower: ['timeout'],
    inquiryCreditLineIncrease: [{ data: { coborrower } }],
  })
  void journey.navigator.push(() => null, {})
  const raised = holder.raise(loan())
  await journey.api.call(mutation('postCoborrower', {}), {})
  page().done(chosen)
  await raised
  expect(loan().form.values.needMoreLine).toBe(way)
  // A further visit must give the same, so the outcome doesn't hang on the holder that saw the
  // change.
  expect((await come(journey)).loan().form.values.needMoreLine).toBe(way)
})

test('nobody applies from figures that may have changed on another page', async () => {
  const host = await open({ inquiryLoanInformation: [{ data: raisable }, 'offline'] })
  const { journey, holder, loan, page, operations, press } = host
  await host.choose(20)
  host.agree()
  void journey.navigator.push(() => null, {})
  const raised = holder.raise(loan())
  await journey.api.call(mutation('postCoborrower', {}), {})
  page().done()
  await raised
  // The page still looks ready after the failed reading, so it is submit() that has to hold the
  // loan back.
  expect(holder.ready.value).toBe(true)
  void host.submit()
  await press()
  expect(operations()).not.toContain('postLoanInformation')
})

test('each question counts by itself, and none without words is asked', () => {
  const agreement = new Agreement({
    csent: {
      consentInfo: [consent(undefined), consent(undefined), consent('blank', ''), consent('x')],
    },
  } as never)
  agreement.terms.value = true
  expect(agreement.questions.map(({ key }) => key)).toEqual(['', '', 'x'])
  // complete is checked before each answer, so two questions that share the empty key can't be
  // settled by one answer.
  for (const { answer } of agreement.questions) {
    expect(agreement.complete).toBe(false)
    answer.value = 'Y'
  }
  expect(agreement.complete).toBe(true)
  agreement.terms.value = false
  expect(agreement.complete).toBe(false)
  // This bank sent no revenue_20 to ask about, yet the request still carries it, as a refusal.
  expect(agreement.request.consent.at(-1)).toEqual({ key: 'revenue_20', value: 'N' })
})

test('a co-borrower agrees to a loan that they don’t choose', async () => {
  // The terms come from the borrower's operation and the figures from the co-borrower's, so both
  // need an answer.
  const host = testVosk({
    inquiryLoanInformation: [{ data: information }],
    inquiryLoanInformationCoborrower: [figures],
  })
  const holder = new VoskLoanInfoCoborrowerHolder(host.journey, { done: vi.fn() })
  await holder.start()
  const { agreement } = holder.loan.value ?? {}
  if (!agreement) throw new Error('no loan')
  agreement.terms.value = true
  for (const { answer } of agreement.questions) answer.value = 'Y'
  void holder.submit()
  await expect.poll(() => host.page().name).toBe('VoskNcbConsentPage')
  // Amount, duration and way are sent as null because they are the borrower's to choose.
  expect(host.documents().at(-1)).toContain(
    'loanAmount: null, duration: null, isReferral: "1", needMoreLine: null',
  )
})
