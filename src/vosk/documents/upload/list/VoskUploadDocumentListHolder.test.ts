import { expect, test, vi } from 'vitest'
import { testVosk } from '../../../testVosk'
import { VoskUploadDocumentListHolder } from './VoskUploadDocumentListHolder'

const [home, person, income] = ['DOCUMENT_APPRAISAL', 'DOCUMENT_PERSONAL', 'DOCUMENT_INCOME']

function open(documentInfo: object, codes = [home, person, income]) {
  const uploadDocumentList = codes.map((groupCode) => ({ groupCode }))
  const host = testVosk({
    inquiryUploadDocumentList: [{ data: { documentInfo, uploadDocumentList } }],
  })
  const holder = new VoskUploadDocumentListHolder(host.journey, { done: vi.fn() })
  return { ...host, holder }
}

test.each([
  [{ borrowerType: 'M', isReferral: '1' }, undefined, [home, person, income], home, undefined],
  [{ borrowerType: 'M', isScheduleFlag: '1' }, undefined, [person], person, undefined],
  [{ borrowerType: 'C' }, undefined, [person, income], person, undefined],
  [
    { borrowerType: 'M', isScheduleFlag: '1', followupFlag: '1' },
    [home, income],
    [home],
    home,
    [home, income],
  ],
])(
  'for %o the customer sees their groups, and begins with the first',
  async (info, codes, shown, groupCode, followUp) => {
    const { holder, page, journey } = open({ ...info, leadsAppId: 'L9', mfFlag: '0' }, codes)
    await holder.start()
    expect(holder.groups).toEqual(shown)
    void holder.next()
    expect(page()).toMatchObject({ name: 'VoskUploadDocumentPage', groupCode })
    expect(page()).toHaveProperty('followUp', followUp)
    expect(page()).toHaveProperty('appraisal.mfFlag', '0')
    expect(journey.application).toMatchObject({ leadsAppId: 'L9', borrowerType: info.borrowerType })
  },
)

test.each([
  ['M', {}, [person, income]],
  ['M', { isReferral: '0' }, [home, person]],
  ['C', { isReferral: '0' }, [person, income]],
])(
  'when the list doesn’t say that they are "%s", with %o they see %j',
  async (borrowerType, info, shown) => {
    const { holder, journey } = open(info)
    journey.add({ borrowerType })
    await holder.start()
    expect(holder.groups).toEqual(shown)
  },
)

test.each([
  ['0', '1'],
  ['1', undefined],
])('a referral that was "%s" is kept as the bank tells it now: %s', async (before, isReferral) => {
  const { holder, journey } = open({ isReferral })
  journey.add({ flowType: 'NON_REFERRAL_MORTGAGE', isReferral: before, borrowerType: 'C' })
  const known = journey.application
  await holder.start()
  void holder.next()
  // Nothing else changes with it.
  expect(journey.application).toEqual({ ...known, isReferral: isReferral ?? '' })
})

test.each([
  [
    'documents that were submitted are confirmed',
    { userSubmitDoc: 'Y' },
    'VoskDocumentsSubmittedPage',
  ],
  ['without any to add the review comes', { followupFlag: '1' }, 'VoskReviewAttachedDocumentPage'],
])('%s', async (_case, info, name) => {
  const { holder, page } = open(info, [])
  await holder.start()
  if (holder.needed.value) void holder.next()
  expect(page().name).toBe(name)
})

test('whoever comes back on a broken line still has the list', async () => {
  const { journey, page, press } = testVosk({
    inquiryUploadDocumentList: [{ data: {} }, 'offline'],
  })
  void journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskUploadDocumentListHolder(journey, { done })
  await holder.start()
  const next = holder.next()
  await expect.poll(() => page().name).toBe('VoskUploadDocumentPage')
  page().done()
  await press()
  await next
  expect(done).not.toHaveBeenCalled()
})
