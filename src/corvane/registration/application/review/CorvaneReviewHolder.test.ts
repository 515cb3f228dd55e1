/*
 * Drives the review holder against a host with scripted replies. A shared helper loads the review,
 * then the tests call the holder's methods, press popup buttons or answer the opened page. They
 * judge the outcome by the signals, the operations sent, the page on show and the calls to `done`.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneReviewHolder } from './CorvaneReviewHolder'

/**
 * The popup's title when a failure brings no words of its own: an offline save, or a load refused
 * with just a code.
 */
const generic = 'กรุณาลองอีกครั้ง'
/**
 * The draft's id differs at every stage so that a test can tell which one was used: A1 comes from
 * the caller, A2 from the terms' reply and A3 from a save.
 */
const application = { productGroup: 'G', custInfoDraftId: 'C1', applicationDraftId: 'A1' }
/**
 * The least a review needs here. The pre-approval mark turns up again in what the credit bureau's
 * page is given.
 */
const data = {
  custInfoDraftId: 'C1',
  isPreApproveRequired: true,
  productDetail: {},
  customerDetail: {
    titleTh: '',
    firstNameTh: '',
    lastNameTh: '',
    mobileNumber: '',
    email: '',
    incomeInfo: {},
  },
}

/** A review after the customer has agreed to `terms` and answered the model consent before. */
async function open(terms: object, answers: Answers = {}) {
  // The test's own answers are spread last, so they replace the default reply of the same
  // operation.
  const host = testCorvane({
    getApplicationReview: [{ data }],
    getTermNCond: [{ data: { applicationDraftId: 'A2', ...terms } }],
    ...answers,
  })
  const { overlay, navigator } = host.journey
  const done = vi.fn()
  void navigator.push(() => null, {})
  const holder = new CorvaneReviewHolder(host.journey, { application, done })
  void holder.start()
  // `start` isn't awaited, since after a failed load it waits for the popup to be pressed. Either
  // a review or a popup shows that loading is over.
  await expect.poll(() => holder.review.value ?? overlay.popup.value).toBeDefined()
  return { ...host, holder, done, popup: overlay.popup }
}

const accepted = { tnc: { pdfPath: '', flag: true } }
/**
 * Without an argument the consent is displayed but not yet answered.
 */
const asked = (flag?: boolean) => ({ modelConsent: { isDisplayed: true, flag } })

// Every row gives the terms' reply, whether the customer can go on, and the flags saved. In the
// third row the terms are agreed to but the displayed consent is unanswered, so the way is shut
// and its flag is saved empty. In the last row the consent isn't displayed, so its earlier "true"
// neither matters nor is saved.
test.each([
  [{}, false, 'tncFlag: "N", modelConsentFlag: ""'],
  [accepted, true, 'tncFlag: "Y", modelConsentFlag: ""'],
  [{ ...accepted, ...asked() }, false, 'tncFlag: "Y", modelConsentFlag: ""'],
  [{ ...accepted, ...asked(true) }, true, 'tncFlag: "Y", modelConsentFlag: "Y"'],
  [{ ...accepted, ...asked(false) }, true, 'tncFlag: "Y", modelConsentFlag: "N"'],
  [
    { ...accepted, modelConsent: { isDisplayed: false, flag: true } },
    true,
    'tncFlag: "Y", modelConsentFlag: ""',
  ],
])('with %o the customer can go on: %s', async (terms, complete, saved) => {
  const { holder, documents, done } = await open(terms)
  expect(holder.complete.value).toBe(complete)
  // Going back is used here to make the holder save, even when the review is incomplete.
  await holder.goBack()
  expect(documents().at(-1)).toContain('applicationDraftId: "A2"')
  expect(documents().at(-1)).toContain(saved)
  expect(done.mock.calls).toEqual([['A2']])
})

// The rounds run on one holder and build on each other. Leaving without an answer keeps the terms
// ticked and the model consent open; then false and true are taken over by both.
test('the answer to a document counts; leaving it keeps the tick', async () => {
  const { holder, page } = await open({ ...accepted, ...asked() })
  for (const [answer, terms, model] of [
    [undefined, true, undefined],
    [false, false, false],
    [true, true, true],
  ]) {
    const read = holder.readTerms()
    // The page is opened before the holder first waits, so it can be looked at right after the
    // call.
    expect(page()).toMatchObject({ documentCode: 'TERM_N_CONDITIONS', applicationDraftId: 'A2' })
    page().done(answer)
    await read
    const readModel = holder.readModelConsent()
    page().done(answer)
    await readModel
    expect([holder.acceptsTerms.value, holder.acceptsModel.value]).toEqual([terms, model])
  }
})

test.each([
  { save: 'offline' as const, title: generic },
  { save: { code: 7, head: 'No' }, title: 'No' },
])(
  'a save that fails ($title) leads nowhere, and doesn’t keep the customer',
  async ({ save, title }) => {
    const { holder, popup, page, done, press } = await open(accepted, {
      updateApplicationInfoDraft: [save],
    })
    // Not awaited, because the call stays open until the popup has been pressed.
    void holder.confirm()
    await expect.poll(() => popup.value?.title).toBe(title)
    await press()
    expect(page().name).not.toBe('CorvaneConsentDocumentPage')
    // The primary button keeps the customer on the review, so `done` isn't called; the secondary
    // one leaves without saving, so it is called once.
    for (const [button, closed] of [
      ['primary', 0],
      ['secondary', 1],
    ] as const) {
      const back = holder.goBack()
      await expect.poll(() => popup.value?.title).toBe(title)
      await press(button)
      await back
      expect(done).toHaveBeenCalledTimes(closed)
    }
  },
)

test('who goes back twice quickly saves once, and doesn’t wait for it', async () => {
  const { holder, operations, done } = await open(accepted)
  void holder.goBack()
  void holder.goBack()
  holder.end()
  // The first call is still saving, so the second finds the holder busy and closes at once,
  // without waiting for the reply.
  expect(done.mock.calls).toEqual([['A2']])
  await expect.poll(() => operations().at(-1)).toBe('updateApplicationInfoDraft')
  // Two loads and a single save: the second call sent nothing.
  expect(operations()).toHaveLength(3)
})

test('a saved review leads to the credit bureau’s consent', async () => {
  const { holder, page } = await open(accepted, {
    updateApplicationInfoDraft: [{ data: { applicationDraftId: 'A3' } }],
  })
  await holder.confirm()
  // The document gets A2, the id from the terms' reply, although the save answered with A3.
  expect(page()).toMatchObject({
    documentCode: 'NCB_CONSENT',
    applicationDraftId: 'A2',
    productGroup: 'G',
    isPreApproval: true,
  })
})

test.each(['getApplicationReview', 'getTermNCond'])(
  'without %s there is no review, and whoever leaves it keeps their consents',
  async (name) => {
    const { holder, popup, done, press, operations } = await open(accepted, {
      [name]: [{ code: 7 }],
    })
    expect(popup.value?.title).toBe(generic)
    // Leaving while the popup is still open calls `done` once; pressing the popup then lets
    // `start` finish and call it again. Neither way sends a save.
    await holder.goBack()
    expect(done).toHaveBeenCalledTimes(1)
    await press()
    await expect.poll(() => done.mock.calls).toHaveLength(2)
    expect(operations()).not.toContain('updateApplicationInfoDraft')
  },
)

test('who refuses e-mails leaves the application, and is asked again when they come back', async () => {
  const { holder, sent, press, popup } = await open(accepted)
  // The promise is kept and awaited at the end, since it settles only once e-mails are accepted.
  const toggled = holder.toggleEmail()
  await press('secondary')
  await expect.poll(() => sent('openLink')).toEqual([{ url: 'dizavavuzi://lending' }])
  // While the question is open the tick stays off, so the application can't go on.
  expect([holder.takesEmail.value, holder.complete.value]).toEqual([false, false])
  expect(popup.value?.title).toBe('กรุณาเลือกรับเอกสารผ่านอีเมล')
  await press('primary')
  await toggled
  expect([holder.takesEmail.value, holder.complete.value]).toEqual([true, true])
})
