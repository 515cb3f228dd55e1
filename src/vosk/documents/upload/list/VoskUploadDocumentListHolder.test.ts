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

test('whether the customer was referred is known as the bank tells it, and changes nothing else', async () => {
  const { holder, journey } = open({ isReferral: '1' })
  journey.add({ flowType: 'NON_REFERRAL_MORTGAGE', isReferral: '0' })
  await holder.start()
  void holder.next()
  const { flowType, isReferral } = journey.application
  expect([flowType, isReferral]).toEqual(['NON_REFERRAL_MORTGAGE', '1'])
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
  const { journey, page } = testVosk({ inquiryUploadDocumentList: [{ data: {} }, 'offline'] })
  void journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskUploadDocumentListHolder(journey, { done })
  await holder.start()
  const next = holder.next()
  await expect.poll(() => page().name).toBe('VoskUploadDocumentPage')
  const { done: goBack } = page() as unknown as { done(): void }
  goBack()
  await expect.poll(() => journey.overlay.popup.value).toBeDefined()
  journey.overlay.popup.value?.answer('primary')
  await next
  expect(done).not.toHaveBeenCalled()
})
