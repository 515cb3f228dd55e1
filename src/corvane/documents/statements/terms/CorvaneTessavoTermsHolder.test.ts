/*
 * Tests the two kinds of terms that one holder serves. The service terms only report the answer to
 * the page that opened them, while the identity check's terms need a new login and then send the
 * request. The tests script the bank's answers and the login, and check what was sent and where
 * the customer ends up.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { testCorvane } from '../../../testCorvane'
import { CorvaneTessavoTermsHolder, type TermsInput } from './CorvaneTessavoTermsHolder'

const request = { requestId: 'S2', productId: 'P', flow: 'UPLOAD_DOC' }

/**
 * By default the submission succeeds. The holder has loaded its terms when this returns, so the
 * first document sent is the one that asked for them.
 */
async function open(
  documentType: TermsInput['documentType'],
  submitted: Answers[string] = [{}],
  more: Answers = {},
) {
  const terms = {
    documentType,
    contentSource: 'HTML_TEXT',
    content: 'ข้อกำหนด',
    isConsentRequired: true,
  }
  const host = testCorvane({
    getDocumentDetail: [{ data: terms }],
    submitTessavoRequest: submitted,
    ...more,
  })
  const done = vi.fn()
  const holder = new CorvaneTessavoTermsHolder(host.journey, { ...request, documentType, done })
  await holder.start()
  return {
    ...host,
    holder,
    done,
    popup: host.journey.overlay.popup,
    // Answers only once the app has asked for a login. Tests therefore start `accept` without
    // awaiting it, as it can't finish before this answer.
    logIn: async (answer: Record<string, unknown>) => {
      await expect.poll(() => host.sent('pelliqaLoginEvent').length).toBeGreaterThan(0)
      host.call('tovex', 'loginStatusEvent', answer)
    },
    events: () => host.sent('firebaseEvent').map(({ eventName, params }) => [eventName, params]),
  }
}

test('the answer to the service terms goes to the page below, and not to the bank', async () => {
  const { holder, done, documents, events } = await open('QMT_TC')
  await holder.accept()
  await holder.decline()
  // Accepting passes true and declining false, in the order of the calls.
  expect(done.mock.calls).toEqual([[true], [false]])
  // The one document is the question for the terms themselves; no submission follows.
  expect(documents()).toHaveLength(1)
  expect(documents()[0]).toContain('productType: "P", documentType: "QMT_TC"')
  expect(events()).toMatchObject([
    ['cvn_tessavo_tandc_load', {}],
    ['cvn_tessavo_tandc_accept', { key: 'accept' }],
    ['cvn_tessavo_tandc_accept', { key: 'decline' }],
  ])
})

// The first submission is refused and the second succeeds. Each must carry the token of its own
// login, so a retry can't reuse the earlier one.
test('a request is sent with the token of a new login', async () => {
  const { holder, popup, page, logIn, sent, documents, press } = await open('NDID_TC', [
    { code: 1001, head: 'No', desc: 'Sorry' },
    {},
  ])
  // The identity check's terms are asked for without the product.
  expect(documents()[0]).toContain('productType: "", documentType: "NDID_TC"')
  void holder.accept()
  await logIn({ loginStatus: true, apiAuth: 'new token' })
  await expect.poll(() => popup.value?.title).toBe('No')
  await press()
  expect(documents().at(-1)).toContain('requestId: "S2", ndidTcAcceptFlag: true')
  expect(sent('http').at(-1)?.headers).toMatchObject({ 'Api-Auth': 'new token' })

  const again = holder.accept()
  await logIn({ loginStatus: true, apiAuth: 'newer token' })
  await again
  expect(sent('http').at(-1)?.headers).toMatchObject({ 'Api-Auth': 'newer token' })
  expect(page()).toMatchObject({ name: 'CorvaneTessavoRequestStatusPage', ...request })
})

const result = (requestStatus: string) => ({
  data: {
    requestStatus,
    reRequestAllowPeriod: '180D',
    nextAvailableDate: '2027-06-28',
    coinEarnedAmount: 0,
  },
})
/**
 * Here "PRIVATE_IDP" means that the request still has to be sent, and "WAITING_SCREEN" that the
 * bank has it.
 */
const landing = (routingFlow: string) => ({
  data: { productId: 'P', routingFlow, enrollmentFlag: 'Y' },
})
const status = 'CorvaneTessavoRequestStatusPage'

// The submission times out, so the result is asked first and the landing only if the result
// doesn't settle it. In the third row nobody can tell, and the customer still goes on to the
// status page, which keeps asking. Only a bank known not to have the request leaves them here with
// a popup.
test.each([
  ['has it', [result('REQUESTED_PRIVATE')], [], status],
  ['leads the customer on with it', [{ code: 1001 }], [landing('WAITING_SCREEN')], status],
  ['can’t tell', ['offline' as const], [], status],
  ['hasn’t got it', [result('SOMETHING_NEW')], [landing('PRIVATE_IDP')], undefined],
])('a request without an answer is asked about: the bank %s', async (_case, results, at, name) => {
  const { holder, popup, page, logIn, operations } = await open('NDID_TC', ['timeout'], {
    getTessavoRequestResult: results,
    getTessavoLanding: at,
  })
  void holder.accept()
  await logIn({ loginStatus: true, apiAuth: 'new token' })
  // Waits for whichever comes first, a new page or a popup.
  await expect.poll(() => page().name ?? popup.value?.title).toBe(name ?? 'กรุณาลองอีกครั้ง')
  // Not knowing must never lead to a second submission by itself.
  expect(operations().filter((one) => one === 'submitTessavoRequest')).toHaveLength(1)
})

// `accept` has to finish quietly after a refused login: no submission, no cover left over the
// page, and no move to another page.
test('a refused login sends nothing, and the customer can answer again', async () => {
  const { holder, journey, logIn, documents, page } = await open('NDID_TC')
  const accepted = holder.accept()
  await logIn({ loginStatus: false })
  await accepted
  expect(documents()).toHaveLength(1)
  expect(journey.overlay.covers).toBe(false)
  expect(page().name).toBeUndefined()
})

// The primary button accepts after all and so asks for a login, which stays unanswered here, hence
// no new page. The secondary one leaves for the upload page because of the flow in `request`.
test.each([
  ['primary', 1, undefined],
  ['secondary', 0, 'CorvaneDocumentUploadEntryPage'],
] as const)('after declining, the %s button asks for %i logins', async (button, logins, name) => {
  const { holder, sent, page, press } = await open('NDID_TC')
  void holder.decline()
  // Declining alone must not start a login; only the answer to the popup does.
  expect(sent('pelliqaLoginEvent')).toEqual([])
  await press(button)
  await expect.poll(() => page().name).toBe(name)
  expect(sent('pelliqaLoginEvent')).toHaveLength(logins)
})
