/*
 * Drives the choice of banks through its state holder on a simulated host, checking what is sent,
 * which page follows and which events are told. Each test begins with open, which starts the
 * holder and waits until there is either a list of banks or a popup. The tests then tick banks by
 * company code, answer the terms and submit. The later ones cover the failures, where the customer
 * must read a popup before anything else happens.
 */
import { expect, test, vi } from 'vitest'
import { testRequest as request, testQmt } from '../testQmt'
import { QmtSelectAsStateHolder } from './QmtSelectAsStateHolder'

/**
 * Just bank A has a logo, so a submission with A and another bank shows both a path and the null
 * sent in place of a missing one.
 */
const banks = ['A', 'B', 'C'].map((code) => ({
  nodeId: `node ${code}`,
  availableServiceId: `service ${code}`,
  companyCode: code,
  asAbbrevName: code,
  asAbbrevNameTh: `Thai ${code}`,
  asAbbrevNameEn: `English ${code}`,
  asName: code,
  asNameTh: `Thai bank ${code}`,
  asNameEn: `English bank ${code}`,
  asLogoPath: code === 'A' ? '/a.svg' : undefined,
}))

/**
 * The given answers are spread after the usual list, so a test can replace that list or add an
 * answer for the submission. At most 2 of the 3 banks can be chosen.
 */
async function open(answers: Parameters<typeof testQmt>[0] = {}) {
  const host = testQmt({
    getTessavoASList: [{ data: { maxNoOfAS: 2, availableAs: banks } }],
    ...answers,
  })
  const done = vi.fn()
  const holder = new QmtSelectAsStateHolder(host.journey, { ...request, done })
  const { overlay } = host.journey
  void holder.start()
  // The start above is not awaited, so a test whose list fails gets control while the popup is
  // still open.
  await expect.poll(() => holder.banks.value ?? overlay.popup.value).toBeDefined()
  const toggle = (code: string) => {
    const bank = holder.banks.value?.available.find(({ companyCode }) => companyCode === code)
    if (bank) holder.choice.toggle(bank)
  }
  const events = () => host.sent('firebaseEvent').map(({ eventName }) => eventName)
  return { ...host, holder, toggle, events, overlay, done }
}

test('the chosen banks go to the bank in the order of ticking', async () => {
  const { holder, toggle, documents, sent, page } = await open()
  // A and C fill both places, so B is refused. The next A unticks it and the last A ticks it again
  // behind C, which leaves C, A.
  for (const code of ['A', 'C', 'B', 'A', 'A']) toggle(code)
  holder.accept(true)
  await holder.submit()
  // The first document is the query for the list, so the submission is the second.
  expect(documents()[1]).toContain(
    '(tessavoRequest: { requestId: "R2", noOfRequestedAs: 2, requestDetail: [' +
      '{ nodeId: "node C", serviceId: "service C", companyCode: "C",' +
      ' asAbbrevNameTh: "Thai C", asAbbrevNameEn: "English C",' +
      ' asNameTh: "Thai bank C", asNameEn: "English bank C", asLogoPath: null, status: "REQUESTED" }, ' +
      '{ nodeId: "node A", serviceId: "service A", companyCode: "A",' +
      ' asAbbrevNameTh: "Thai A", asAbbrevNameEn: "English A",' +
      ' asNameTh: "Thai bank A", asNameEn: "English bank A", asLogoPath: "/a.svg", status: "REQUESTED" }' +
      '], qmtTncAcceptFlag: true })',
  )
  expect(sent('firebaseEvent').at(-1)).toMatchObject({
    eventName: 'common_tessavo_bank_selection_next',
    params: { bank_name: 'English C, English A' },
  })
  const { requestId, entryPoint, channelId, chProdId } = request
  expect(page()).toMatchObject({
    name: 'QmtIdentityRequestPage',
    requestId,
    entryPoint,
    channelId,
    chProdId,
  })
})

test('who looks at the products once more finds their banks ticked, for the same request', async () => {
  const { holder, toggle, journey, done } = await open()
  for (const code of ['C', 'A']) toggle(code)
  holder.end()
  const codes = async (requestId: string) => {
    // The journey outlives the holder, so a new holder on the same journey finds the ticks again.
    // They belong to a request id, which is why another id starts with none.
    const again = new QmtSelectAsStateHolder(journey, { ...request, requestId, done })
    await again.start()
    return again.choice.items.value.map(({ companyCode }) => companyCode)
  }
  expect(await codes(request.requestId)).toEqual(['C', 'A'])
  expect(await codes('another')).toEqual([])
})

test('only banks and accepted terms together lead on', async () => {
  const { holder, toggle } = await open()
  holder.accept(true)
  expect(holder.complete.value).toBe(false)
  toggle('A')
  expect(holder.complete.value).toBe(true)
  holder.accept(false)
  expect(holder.complete.value).toBe(false)
})

test.each([
  [true, true, ['common_tessavo_bank_selection_page', 'common_tessavo_tandc_check']],
  [false, false, ['common_tessavo_bank_selection_page']],
  [undefined, true, ['common_tessavo_bank_selection_page']],
])('terms left with %s: accepted is %s', async (answer, accepted, told) => {
  const { holder, journey, events, page } = await open()
  // Starts from the opposite of what a clear answer should give: false before true, true before
  // false. With undefined it starts at true and must stay there, since leaving without an answer
  // changes nothing.
  holder.accepted.value = answer !== true
  // Only a page that lies above another one hands something back.
  void journey.navigator.push(() => null, {})
  // Not awaited here, because it stays pending until the terms page calls done.
  const read = holder.readTerms()
  expect(page()).toMatchObject({ name: 'QmtTermsAndConditionsPage', documentCode: 'QMT_TC' })
  // Counted while the terms are open, so the slice below holds just what is told on the way back.
  const before = events().length
  page().done(answer)
  await read
  expect(holder.accepted.value).toBe(accepted)
  expect(events().slice(before)).toEqual(told)
})

test('a failed submission is told, and keeps what was chosen', async () => {
  const { holder, toggle, overlay, page, done, press } = await open({
    submitASSelectedList: ['timeout'],
  })
  toggle('A')
  holder.accept(true)
  const submitted = holder.submit()
  // The submission waits for the popup to be answered, so the test has to press before it can
  // await it.
  await expect.poll(() => overlay.popup.value?.primary.key).toBe('qmt.tessavo.popup.primary')
  await press()
  await submitted
  expect(holder.complete.value).toBe(true)
  expect(page().name).toBeUndefined()
  expect(done).not.toHaveBeenCalled()
})

// The second answer carries neither data nor words of its own, so the general title is expected in
// its place.
test.each([
  ['in the words of the bank', { code: 1, head: 'No', desc: 'Sorry' }, 'No'],
  ['when the bank sends no list', {}, 'ไม่สามารถดำเนินการต่อได้'],
])('a failed list is told %s, then the page closes', async (_case, answer, title) => {
  const { overlay, done, press } = await open({ getTessavoASList: [answer] })
  expect(overlay.popup.value?.title).toBe(title)
  expect(done).not.toHaveBeenCalled()
  await press()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
})
