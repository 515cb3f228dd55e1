import { expect, test, vi } from 'vitest'
import { testVosk } from '../../../testVosk'
import { VoskDocumentsSubmittedHolder } from './VoskDocumentsSubmittedHolder'

test.each([
  ['confirmed to whoever has just sent them', true, undefined],
  ['told to everybody else', undefined, 'ไม่สามารถดำเนินการต่อได้'],
])(
  'when the bank can’t be asked about documents that it has, that is %s',
  async (_case, justNow, title) => {
    const { journey } = testVosk({ inquiryDocumentsSubmitted: ['offline'] })
    const holder = new VoskDocumentsSubmittedHolder(journey, { justNow, done: vi.fn() })
    void holder.start()
    await expect.poll(() => holder.ready.value || journey.overlay.popup.value).toBeTruthy()
    expect([holder.ready.value, journey.overlay.popup.value?.title]).toEqual([!!justNow, title])
  },
)
