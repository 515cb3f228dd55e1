import { expect, test } from 'vitest'
import { CorvaneSlipHolder } from './drawdown/slip/CorvaneSlipHolder'
import { CorvaneNcbSlipHolder } from './registration/application/slip/CorvaneNcbSlipHolder'
import { CorvaneRepaymentDetailHolder } from './registration/repayment/CorvaneRepaymentDetailHolder'
import { testCorvane } from './testCorvane'

const done = () => undefined
const application = { productGroup: 'G', custInfoDraftId: 'C1', applicationDraftId: 'A1' }

test.each([
  { Holder: CorvaneRepaymentDetailHolder, input: { prodPackageId: 'P1', done } },
  {
    Holder: CorvaneNcbSlipHolder,
    input: { application, productId: 'P1', accepted: true, result: {}, done },
  },
  {
    Holder: CorvaneSlipHolder,
    input: { prodPackageId: 'P1', drawdownId: 'D1', takePicture: done },
  },
])(
  'the page of $Holder.name has no way back, and holds nobody while it loads',
  ({ Holder, input }) => {
    const { journey } = testCorvane()
    void new Holder(journey, input as never).start()
    expect(journey.overlay.stop()).toBe(true)
  },
)
