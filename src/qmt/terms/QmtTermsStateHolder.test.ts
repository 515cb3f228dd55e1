/*
 * Checks how terms are loaded from their different sources, when they can be answered, and where
 * the answer goes. The helper open serves one set of terms, replaces the reading of files, and
 * waits for either a document or a popup. Two kinds of terms behave differently: the answer to
 * QMT_TC goes back to the page below, while the answer to NDID_TC is sent to the bank and decides
 * whether the journey goes on.
 */
import { expect, test, vi } from 'vitest'
import { testQmt } from '../testQmt'
import { QmtTermsStateHolder } from './QmtTermsStateHolder'

const request = { productId: 'P', requestId: 'R2', entryPoint: 'home', channelId: '', chProdId: '' }
const html = '<p>ข้อกำหนด</p>'
/**
 * The same text as bytes, since files are read as bytes: a page is expected back as text, a PDF
 * unchanged.
 */
const body = new TextEncoder().encode(html)
const text = { contentSource: 'HTML_TEXT', content: html }

/** A customer opens terms; `status` is what the address of their document answers. */
async function open(
  documentCode: 'NDID_TC' | 'QMT_TC',
  terms: object,
  status?: number,
  submitTessavoTnC = [{}],
) {
  // The given terms come last, so a test can add to these fields or replace them.
  const data = { documentType: documentCode, version: '1.2', isConsentRequired: true, ...terms }
  const host = testQmt({ getTessavoTnC: [{ data }], submitTessavoTnC })
  const { overlay, files } = host.journey
  // Without a status, reading fails as it would without a connection.
  const read = vi.spyOn(files, 'read').mockImplementation(async () => {
    if (!status) throw new Error('offline')
    return { status, headers: {}, body }
  })
  const done = vi.fn()
  const holder = new QmtTermsStateHolder(host.journey, { ...request, documentCode, done })
  void holder.start()
  // The start is not awaited, so a test of a failure can look at the popup before pressing it.
  await expect.poll(() => holder.terms.value ?? overlay.popup.value).toBeTruthy()
  return {
    ...host,
    holder,
    read,
    done,
    popup: overlay.popup,
    events: () => host.sent('firebaseEvent').map(({ eventName, params }) => [eventName, params]),
  }
}

test.each([
  [text, { html }],
  [{ contentSource: 'HTML_CACHE', content: html }, { html }],
  [
    { contentSource: 'EXTERNAL', path: 'https://x/terms' },
    { html, address: 'https://x/terms' },
  ],
  [
    { contentSource: 'STATIC_CONTENT', path: '/a' },
    { html, address: 'https://files/a' },
  ],
  [{ contentSource: 'PDF', pdfPath: '/a.pdf' }, { pdf: body }],
])('%o have a document', async (terms, document) => {
  const { holder, read } = await open('QMT_TC', terms, 200)
  expect(holder.terms.value?.document).toEqual(document)
  // Terms that bring their content along need no file; the others are read exactly once.
  expect(read.mock.calls.length).toBe('content' in terms ? 0 : 1)
})

// These fail for different reasons: content or path missing, an address without https, a file
// answered with 404, no connection, and an unknown source, which is refused even though it brings
// content.
test.each([
  [{ contentSource: 'HTML_TEXT' }, 200],
  [{ contentSource: 'HTML_CACHE' }, 200],
  [{ contentSource: 'EXTERNAL' }, 200],
  [{ contentSource: 'EXTERNAL', path: 'http://x/terms' }, 200],
  [{ contentSource: 'PDF' }, 200],
  [{ contentSource: 'PDF', pdfPath: '/a.pdf' }, 404],
  [{ contentSource: 'STATIC_CONTENT', path: '/a' }, undefined],
  [{ contentSource: 'something new', content: html }, 200],
])('%o, answered with %s, are no terms to accept', async (terms, status) => {
  const { holder, popup, done, press } = await open('QMT_TC', terms, status)
  expect(popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  await press()
  // One call without arguments: the page below learns that there was no answer, which is not the
  // same as false.
  await expect.poll(() => done.mock.calls).toEqual([[]])
  expect(holder.terms.value).toBeUndefined()
})

test('an unknown kind of terms is reported, and nothing of what they say', async () => {
  const { sent } = await open('QMT_TC', { contentSource: 'something new', content: html })
  // The report names the field, but neither its value nor the content.
  expect(sent('reportException')).toEqual([
    { crash_message: 'unknown value', crash_detail: 'contentSource' },
  ])
})

test('terms from outside the bank are answered after their end', async () => {
  const { holder } = await open('QMT_TC', { contentSource: 'EXTERNAL', path: 'https://x/' }, 200)
  // The document is there already, but the customer has to reach its end before answering.
  expect(holder.answerable.value).toBe(false)
  holder.reachEnd()
  expect(holder.answerable.value).toBe(true)
})

test('the answer to the service terms goes to the page below, and not to the bank', async () => {
  const { holder, done, documents, events } = await open('QMT_TC', text)
  await holder.accept()
  await holder.decline()
  expect(done.mock.calls).toEqual([[true], [false]])
  // The single document is the query that loaded the terms, so neither answer was sent.
  expect(documents()).toHaveLength(1)
  expect(events()).toMatchObject([['common_tessavo_tandc_load', {}]])
})

test('accepted identity terms lead on, once the bank has taken the answer', async () => {
  // The first submission is refused and the second one taken.
  const answers = [{ code: 1, head: 'No', desc: 'Sorry' }, {}]
  const host = await open('NDID_TC', text, 200, answers)
  const { holder, popup, page, documents, sent, events } = host
  expect(sent('http')[0]).toMatchObject({ headers: { 'accept-language': 'th' } })
  // Not awaited, because it waits for the popup to be pressed.
  void holder.accept()
  await expect.poll(() => popup.value).toMatchObject({ title: 'No', description: 'Sorry' })
  await host.press()
  await holder.accept()
  expect(documents().at(-1)).toContain(
    'requestId: "R2", documentType: "NDID_TC", tcAcceptFlag: true, tcVersion: "1.2"',
  )
  expect(page()).toMatchObject({ name: 'QmtSelectProductPage', ...request })
  // Both attempts are told, so the accept event appears twice although the bank took just one.
  expect(events()).toMatchObject([
    ['common_qmt_NDID_tc_page', { screen_name: 'qmtcm_terms_conditon' }],
    ['common_qmt_ndid_tnc_accept', { key: 'accept' }],
    ['common_qmt_ndid_tnc_accept', { key: 'accept' }],
  ])
})

// Declining first opens a popup, and its button decides: the primary one accepts after all and the
// journey stays open, the secondary one declines and closes it.
test.each([
  { button: 'primary', accepted: true, event: 'common_qmt_ndid_tnc_popup_accept', closed: 0 },
  { button: 'secondary', accepted: false, event: 'common_qmt_ndid_tnc_popup_decline', closed: 1 },
] as const)(
  'after declining, the $button button counts',
  async ({ button, accepted, event, closed }) => {
    const { holder, documents, sent, events, press } = await open('NDID_TC', text)
    const declined = holder.decline()
    // Still just the query for the terms: nothing is sent before the popup is answered.
    expect(documents()).toHaveLength(1)
    await press(button)
    await declined
    expect(documents().at(-1)).toContain(`tcAcceptFlag: ${accepted}`)
    // Leaves out the first event, which was told when the page opened.
    expect(events().slice(1)).toMatchObject([
      ['common_qmt_ndid_tnc_accept', { key: 'decline' }],
      [event, {}],
    ])
    expect(sent('close')).toHaveLength(closed)
  },
)
