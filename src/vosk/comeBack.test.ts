import { expect, test, vi } from 'vitest'
import type { PageHolder } from '../journey/PageHolder'
import { VoskPreAutoAdviceOptionHolder } from './advice/options/VoskPreAutoAdviceOptionHolder'
import { VoskUploadDocumentHolder } from './documents/upload/group/VoskUploadDocumentHolder'
import { VoskUploadDocumentListHolder } from './documents/upload/list/VoskUploadDocumentListHolder'
import { VoskReviewAttachedDocumentHolder } from './documents/upload/review/VoskReviewAttachedDocumentHolder'
import { testVosk } from './testVosk'
import type { VoskJourney } from './VoskJourney'

const input = { done: () => {} }
const groupCode = 'DOCUMENT_PERSONAL'
const group = { groupCode, documentsList: [{ documentCode: '1', type: 'M' }] }

/** Makes a page's holder, and tells how the customer goes on from it. */
type Open = (journey: VoskJourney) => [PageHolder<VoskJourney>, () => unknown]

test.each<[string, Open]>([
  [
    'the advice',
    (journey) => {
      const holder = new VoskPreAutoAdviceOptionHolder(journey, input)
      return [holder, () => holder.advice('O').map((advice) => holder.follow(advice))]
    },
  ],
  [
    'the list of documents',
    (journey) => {
      const holder = new VoskUploadDocumentListHolder(journey, input)
      return [holder, () => holder.next()]
    },
  ],
  [
    'one group of them',
    (journey) => {
      const holder = new VoskUploadDocumentHolder(journey, { ...input, groupCode })
      return [holder, () => holder.next()]
    },
  ],
  [
    'their review',
    (journey) => {
      const holder = new VoskReviewAttachedDocumentHolder(journey, input)
      return [holder, () => holder.edit(groupCode)]
    },
  ],
])('who comes back to %s can leave it while it loads again', async (_page, open) => {
  const { journey } = testVosk({
    inquiryPreautoAdviceOptions: [{ data: { adviceInfo: [{ adviceCode: '3', adviceFlag: 'O' }] } }],
    inquiryUploadDocumentList: [{ data: {} }],
    inquiryUploadDocument: [{ data: { documents: [group] } }],
  })
  const { navigator, overlay } = journey
  const [holder, goOn] = open(journey)
  await holder.start()
  await expect.poll(() => overlay.busy).toBe(false)
  void navigator.push(() => null, {})
  void goOn()
  expect(navigator.screens.value).toHaveLength(2)
  const cover = vi.spyOn(overlay, 'cover')
  navigator.close()
  const leavable = true
  await expect.poll(() => cover.mock.calls).toEqual([[leavable]])
})
