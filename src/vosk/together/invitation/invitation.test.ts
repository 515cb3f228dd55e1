import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskCoborrowerAcceptanceHolder } from './VoskCoborrowerAcceptanceHolder'
import { VoskCoborrowerDeclinedHolder } from './VoskCoborrowerDeclinedHolder'

const data = { applicationId: 'A9', productType: 'VLEQ', collateralPrice: 'unknown' }
const link = { leadsAppId: 'L9', flowType: 'NON_REFERRAL_MORTGAGE' }

async function open(answers: Answers, fromLink = true) {
  const host = testVosk(answers, fromLink ? link : undefined)
  const done = vi.fn()
  const holder = new VoskCoborrowerAcceptanceHolder(host.journey, { fromLink, done })
  return { ...host, holder, done }
}

test.each([
  [true, 'applicationId: null, leadsAppId: "L9"'],
  [false, 'applicationId: "A1", leadsAppId: null'],
])(
  'an invitation is found by one number (link: %s), and answered for its own',
  async (fromLink, asked) => {
    const answers = { inquiryCoBorrowerAcceptance: [{ data }], postCoBorrowerAcceptance: [{}] }
    const { holder, press, documents, page, journey } = await open(answers, fromLink)
    await holder.start()
    expect(documents()[0]).toContain(asked)
    expect([journey.customerType, journey.application.flowType]).toEqual(['REFERRAL', 'MORTGAGE'])
    expect(journey.isCoBorrower).toBe(false)
    void holder.answer('Y')
    await press()
    await expect.poll(() => page().name).toBe('VoskCoborrowerAcceptedPage')
    expect(documents()[1]).toContain(
      'applicationId: "A9", productType: "VLEQ", acceptanceStatus: "Y"',
    )
    expect(journey.isCoBorrower).toBe(true)
    expect(journey.navigator.screens.value).toHaveLength(1)
  },
)

test('who nearly accepts an invitation, and then declines it, doesn’t borrow too', async () => {
  const { holder, press, documents, page } = await open({ inquiryCoBorrowerAcceptance: [{ data }] })
  await holder.start()
  const regretted = holder.answer('Y')
  await press('secondary')
  await regretted
  expect(documents()).toHaveLength(1)
  void holder.answer('N')
  await press()
  await expect.poll(() => page().name).toBe('VoskCoborrowerDeclinedPage')
  expect(documents()[1]).toContain('acceptanceStatus: "N"')
})

const product = { leadsAppId: 'L9', applicationId: 'A9', productType: 'VLEQ' }
const someoneElses = { leadsAppId: 'L8', applicationId: 'A8', nextPageCode: 8 }

test.each([
  ['say nothing of it', [], 'VoskPersonalInformationPage'],
  ['have it all', [{ ...product, nextPageCode: 11 }], 'VoskLoanStatusTrackingPage'],
])(
  'who has accepted before on this phone, and whose products %s, comes to %3$s',
  async (_case, tiles, next) => {
    const { holder, journey, page } = await open({
      inquiryCoBorrowerAcceptance: [{ data }, { data: { applicationId: 'A8' } }, { code: 1041 }],
      inquiryVOSKProductList: [{ data: { tiles } }],
    })
    void journey.navigator.push(() => null, {})
    await holder.start()
    // Another invitation comes between.
    journey.begin({ leadsAppId: 'L8' })
    await holder.start()
    // The host hands over anew.
    journey.begin(link)
    void holder.start()
    await expect.poll(() => page().name).toBe(next)
    expect(journey.application).toMatchObject({ ...product, borrowerType: 'C' })
  },
)

test.each([
  ['their application at the loan', { ...product, nextPageCode: 13 }, 'VoskLoanInfoCoborrowerPage'],
  ['their application at no page', { ...product, nextPageCode: 5 }, 'VoskLandingPage'],
  ['another application', someoneElses, 'VoskLandingPage'],
])(
  'who has accepted on another phone, where the products have %s, comes to %3$s',
  async (_case, tile, next) => {
    const { holder, journey, page, press } = await open({
      inquiryCoBorrowerAcceptance: [{ code: 1041 }],
      inquiryVOSKProductList: [{ data: { tiles: [someoneElses, tile] } }],
    })
    void journey.navigator.push(() => null, {})
    void holder.start()
    if (next === 'VoskLandingPage') await press()
    await expect.poll(() => page().name).toBe(next)
    expect(journey.navigator.screens.value).toHaveLength(1)
    const known = tile === someoneElses ? '' : 'A9'
    expect(journey.application).toMatchObject({ applicationId: known, leadsAppId: 'L9' })
  },
)

test.each([
  ['the link', true, [{ ...product, nextPageCode: 13 }], 'VoskLoanInfoCoborrowerPage'],
  ['the products', false, [{ ...product, nextPageCode: 13 }], 'VoskLoanInfoCoborrowerPage'],
  ['the products', false, [], 'VoskPersonalInformationPage'],
])(
  'who came by %s, and accepts what they have accepted on another phone meanwhile, goes on',
  async (_road, fromLink, tiles, next) => {
    const { holder, journey, page, press } = await open(
      {
        inquiryCoBorrowerAcceptance: [{ data }, { code: 1041 }],
        postCoBorrowerAcceptance: [{ code: 5 }],
        inquiryVOSKProductList: [{ data: { tiles } }],
      },
      fromLink,
    )
    if (!fromLink) journey.add({ leadsAppId: 'L9' })
    void journey.navigator.push(() => null, {})
    await holder.start()
    void holder.answer('Y')
    await press()
    await expect.poll(() => page().name).toBe(next)
    expect(journey.application.applicationId).toBe('A9')
  },
)

test.each([
  [3001, 'Y', 'VoskCoborrowerDeclinedPage'],
  [5, 'N', undefined],
] as const)('an answer that is refused with %s leads to %s', async (code, answer, next) => {
  const { holder, press, page, operations } = await open({
    inquiryCoBorrowerAcceptance: [{ data }],
    postCoBorrowerAcceptance: [{ code, head: 'No' }],
  })
  await holder.start()
  const answered = holder.answer(answer)
  await press()
  await expect.poll(operations).toContain('postCoBorrowerAcceptance')
  await press()
  await answered
  expect(page().name).toBe(next)
})

test.each<[string, Answers[string][number], string, string?]>([
  ['has it', { code: 1041 }, '', 'VoskCoborrowerAcceptedPage'],
  ['has none', { data }, 'ไม่สามารถดำเนินการต่อได้'],
  ['doesn’t say', 'offline', 'ยังไม่ทราบผลการทำรายการ', 'VoskLoanStatusTrackingPage'],
])('after a lost reply to an answer the bank %s', async (_case, known, words, next) => {
  const { holder, journey, press, page, done } = await open({
    inquiryCoBorrowerAcceptance: [{ data }, known],
    postCoBorrowerAcceptance: ['timeout'],
  })
  await holder.start()
  void holder.answer('Y')
  await press()
  if (words) {
    await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
    await press()
  }
  await expect.poll(() => page().name).toBe(next)
  expect(journey.application.applicationId).toBe('A9')
  expect(done).not.toHaveBeenCalled()
})

test('there is nothing to answer without an application', async () => {
  const { holder, press, done } = await open({ inquiryCoBorrowerAcceptance: [{ data: {} }] })
  void holder.start()
  await press()
  await expect.poll(() => done.mock.calls.length).toBe(1)
  expect(holder.invitation.value).toBeUndefined()
})

test('who declined reads that the bank has it, also when it has no words', async () => {
  const { journey } = testVosk({ inquiryCommonConfiguration: ['offline'] })
  void new VoskCoborrowerDeclinedHolder(journey, {}).start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('คุณไม่ได้เป็นผู้กู้ร่วมในคำขอสินเชื่อนี้')
})

test('who declined applies by themselves, with nothing of the other one’s application', async () => {
  const { journey, page } = testVosk(
    { inquiryMortgageEligibility: [{ data: { applicationId: 'A2' } }] },
    { applicationId: 'A1', leadsAppId: 'L1', productType: 'VLEQ', borrowerType: 'C' },
  )
  void new VoskCoborrowerDeclinedHolder(journey, {}).apply()
  await expect.poll(() => page().name).toBe('VoskCoborrowerDetailPage')
  expect(journey.application).toMatchObject({
    applicationId: 'A2',
    leadsAppId: '',
    productType: 'VLEQ',
    borrowerType: '',
  })
})
