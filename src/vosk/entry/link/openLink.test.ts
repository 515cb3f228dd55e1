/*
 * Follows links through openLink against a bank with set answers, and looks at the page, the popup
 * and the requests that come of it. Most tests go through follow, which returns as soon as there
 * is a page or a popup; what comes after a popup needs a press. No page is drawn here, so tests
 * about the landing build its holder themselves and call start.
 */
import { expect, test } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { VoskSession } from '../../VoskJourney'
import { VoskLandingHolder } from '../landing/VoskLandingHolder'
import { openLink } from './openLink'

/**
 * The product differs from that of the NEW_HOME link, which lets a test tell which of the two
 * wins.
 */
const tiles = { productType: 'VLEQ', flowType: 'NON_REFERRAL_MORTGAGE', applicationId: 'A9' }
const settled = { data: { displayFlag: 'NO' } }

async function follow(link: string, answers: Answers = {}, session: Partial<VoskSession> = {}) {
  // Answers given by a test replace these by operation, not one by one: a list for
  // inquiryDeeplinkValidate drops the default list whole.
  const bank = { inquiryDeeplinkValidate: [{ data: { tiles } }], inquiryVOSKContentPage: [settled] }
  const host = testVosk({ ...bank, ...answers }, {}, session)
  // Not awaited, because openLink waits for a press when it has something to explain, and the test
  // could then never give one.
  void openLink(host.journey, link)
  await expect.poll(() => host.page().name ?? host.journey.overlay.popup.value).toBeTruthy()
  return host
}

const introduction = 'VoskProductIntroductionPage'

// The third column is what the first request must contain; undefined means that the link isn't
// asked about. An unreadable link skips the question, but an empty one is asked about as "". The
// row with constructor names something that plain objects inherit, which must not be taken for a
// target.
test.each([
  ['wkrvosk://vosktc?entryPoint=WKR1Tile', 'VoskLandingPage', undefined],
  ['no link at all', 'VoskLandingPage', undefined],
  ['wkrvosk://lending/product/NEW_HOME?inApp=1', introduction, 'productType: "NEW_HOME"'],
  ['wkrvosk://lending/product/VLEQ', introduction, 'productType: "VLEQ"'],
  [
    'wkrvosk://lending/product/new_home',
    'VoskLandingPage',
    'deeplinkURL: "wkrvosk://lending/product/new_home"',
  ],
  ['wkrvosk://loantracking/landing', 'VoskLoanStatusTrackingPage', 'leadsAppId: null'],
  ['wkrvosk://loantracking/landing?leadsappId=', 'VoskLoanStatusTrackingPage', 'leadsAppId: null'],
  [
    'wkrvosk://loantracking/preautodetail?leadsappId=L7',
    'VoskLoanStatusTrackingDetailPage',
    'leadsAppId: "L7"',
  ],
  [
    'wkrvosk://loantracking/qrappraisal?leadsappId=L7',
    'VoskLoanStatusTrackingQrPage',
    'leadsAppId: "L7"',
  ],
  [
    'wkrvosk://loantracking/followup?leadsAppId=L7',
    'VoskUploadDocumentListPage',
    'leadsAppId: null',
  ],
  [
    'wkrvosk://loanacceptance/approvalresult?leadsappId=L7',
    'VoskLoanAcceptancePage',
    'leadsAppId: "L7"',
  ],
  [
    'wkrvosk://coborrower/rejected?leadsappId=L7',
    'VoskChangeCoborrowerDeclinePage',
    'leadsAppId: "L7"',
  ],
  ['wkrvosk://coborrower/acceptance?leadsappId=L7', 'VoskCoborrowerAcceptancePage', undefined],
  ['', 'VoskLandingPage', 'deeplinkURL: ""'],
  ['wkrvosk://constructor', 'VoskLandingPage', 'deeplinkURL: "wkrvosk://constructor"'],
])('%s leads to %s behind the terms', async (link, target, question) => {
  const host = await follow(link)
  const [asked] = host.documents()
  if (question) expect(asked).toContain(question)
  // The order counts as well. The landing is asked for right after the terms, and only when the
  // link has no target of its own.
  expect(host.operations()).toEqual([
    ...(question ? ['inquiryDeeplinkValidate'] : []),
    'inquiryVOSKContentPage',
    ...(target === 'VoskLandingPage' ? ['inquiryFeatureList'] : []),
  ])
  expect(host.page().name).toBe(target)
})

test('the application is that of the reply and of the link, and of nothing earlier', async () => {
  const { journey } = await follow('wkrvosk://lending/product/NEW_HOME')
  // NEW_HOME comes from the link although the tiles say VLEQ, and A9 from the tiles. Neither has a
  // leadsAppId or a borrowerType, so those are empty.
  expect(journey.application).toMatchObject({
    applicationId: 'A9',
    productType: 'NEW_HOME',
    leadsAppId: '',
    borrowerType: '',
  })
})

test('a customer who has applied reads so, and sees how far it is', async () => {
  const data = { tiles: { productType: 'NEW_HOME' } }
  // The refusal brings tiles of its own, and the application begins with their NEW_HOME, not with
  // the VLEQ of the link.
  const refusal = { code: 1042, head: 'Wait', desc: 'You have applied', data }
  const host = await follow('wkrvosk://lending/product/VLEQ', {
    inquiryDeeplinkValidate: [refusal],
  })
  expect(host.journey.overlay.popup.value).toMatchObject({
    title: 'Wait',
    description: 'You have applied',
  })
  // The tracking page opens only after this press, as openLink waits until the words are read.
  await host.press()
  await expect
    .poll(host.page)
    .toMatchObject({ name: 'VoskLoanStatusTrackingPage', from: 'DEEPLINK' })
  expect(host.journey.application.productType).toBe('NEW_HOME')
})

test('terms that are due come before the page that the link names', async () => {
  const due = { displayFlag: 'YES', content: '<p>Terms</p>' }
  const { page } = await follow('wkrvosk://loantracking/landing', {
    inquiryVOSKContentPage: [{ data: due }],
  })
  const { name, ...input } = page()
  expect([name, input]).toMatchObject(['VoskTermsPage', { due }])
  // Object gives back the same input, but typed so that next can be called. It stands for the
  // customer accepting the terms.
  Object(input).next()
  expect(page().name).toBe('VoskLoanStatusTrackingPage')
})

// The bank has two landings ready. openLink takes the first along with the terms. With NO that
// answer is handed to the page and shows "before"; with YES it is dropped, so the holder asks
// again and gets "now".
test.each([
  ['NO', 'is asked for together with the terms', 'before'],
  ['YES', 'is asked for anew behind the terms', 'now'],
])('with terms that are due: %s, the landing %s', async (displayFlag, _what, firstname) => {
  const { journey, page } = await follow('wkrvosk://vosktc', {
    inquiryVOSKContentPage: [{ data: { displayFlag } }],
    inquiryFeatureList: [{ data: { firstname: 'before' } }, { data: { firstname: 'now' } }],
  })
  // Only the terms page has a next; with NO the landing is already open and nothing is called.
  Object(page()).next?.()
  const landing = new VoskLandingHolder(journey, page())
  await landing.start()
  expect([page().name, landing.landing.value?.firstname]).toEqual(['VoskLandingPage', firstname])
})

test('a landing about which the bank has nothing to say still leads to an application', async () => {
  const { journey, page } = await follow('wkrvosk://vosktc', { inquiryFeatureList: [{}] })
  const landing = new VoskLandingHolder(journey, page())
  await landing.start()
  // A reply without data becomes an empty landing instead of undefined, which would leave the page
  // blank.
  expect([landing.landing.value, landing.features]).toEqual([{}, []])
})

test.each(['wkrvosk://loantracking/landing', 'wkrvosk://vosktc'])(
  '%s opens nothing when the host hands over anew before the bank answers',
  async (link) => {
    const { journey, operations, page } = testVosk()
    void openLink(journey, link)
    const asked = operations()
    // Ends the journey while the first answers are still on their way. The wait below gives them
    // time to arrive, and openLink must then stop without a request, a page or a popup.
    journey.end()
    await new Promise((resolve) => setTimeout(resolve, 50))
    expect(operations()).toEqual(asked)
    expect([page().name, journey.overlay.popup.value]).toEqual([undefined, undefined])
  },
)

// The bank's own words win where it sends some. A bare code and a reply without data get the
// general words, and offline adds the advice to try again.
test.each([
  [{ code: 5, head: 'No', desc: 'Closed' }, 'No', 'Closed'],
  [{ code: 5 }, 'ไม่สามารถดำเนินการต่อได้', 'ไม่สามารถทำรายการได้ในขณะนี้'],
  [{}, 'ไม่สามารถดำเนินการต่อได้', 'ไม่สามารถทำรายการได้ในขณะนี้'],
  ['offline', 'ไม่สามารถดำเนินการต่อได้', 'ไม่สามารถทำรายการได้ในขณะนี้ กรุณาลองใหม่อีกครั้ง'],
] as const)('%o ends in words, and gives the screen back', async (answer, title, description) => {
  const { journey, press, sent } = await follow('wkrvosk://loantracking/landing', {
    inquiryDeeplinkValidate: [answer],
  })
  expect(journey.overlay.popup.value).toMatchObject({ title, description })
  await press()
  await expect.poll(() => sent('close')).toHaveLength(1)
})

// Equal versions pass, so 69 is enough for 69. An empty version isn't held back, while one that is
// no number counts as too old.
test.each([
  ['68', 69, true],
  ['69', 69, false],
  ['', 68, false],
  ['new', 69, true],
])('a host of version "%s" must be updated for %i: %s', async (tilesVersion, needed, old) => {
  const { journey, page } = await follow(
    'wkrvosk://loantracking/landing',
    { inquiryDeeplinkValidate: [{ data: { voskCurrentMinVersion: needed } }] },
    { tilesVersion },
  )
  // Without a popup there is no label, so undefined here means that nobody was asked to update.
  expect(journey.overlay.popup.value?.primary.label).toBe(old ? 'อัปเดตแอป' : undefined)
  expect(page().name).toBe(old ? undefined : 'VoskLoanStatusTrackingPage')
})
