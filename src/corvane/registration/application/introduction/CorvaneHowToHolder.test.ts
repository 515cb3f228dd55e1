import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../../testCorvane'
import { CorvaneHowToHolder } from './CorvaneHowToHolder'

test.each([undefined, { productGroup: 'G' }, { productGroup: 'G', introductionHowToInfo: [] }])(
  'a guide without steps (%o) is told as a failure, and closes the page',
  async (data) => {
    const { journey, press } = testCorvane({ getIntroductionHowTo: [{ data }] })
    const done = vi.fn()
    const holder = new CorvaneHowToHolder(journey, { productGroup: 'G', done })
    void holder.start()
    await press()
    await expect.poll(() => done.mock.calls).toHaveLength(1)
    expect(holder.guide.value).toBeUndefined()
  },
)
