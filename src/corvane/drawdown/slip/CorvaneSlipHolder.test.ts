/*
 * Checks that a slip is shown, saved and shared, and that no trouble with it makes a finished
 * draw-down look failed. `open` builds a holder on a test host without starting it, so that a test
 * can act while the start is still waiting.
 */
import { expect, test } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import type { DrawdownDetails } from '../details/getDrawdownData'
import { CorvaneSlipHolder } from './CorvaneSlipHolder'

/**
 * Exactly the six fields that the holder insists on; with one of them missing there's no slip.
 */
const whole = {
  trxnDate: '2026-12-30 09:41:00',
  transactionId: 'X1',
  drawdownAmt: 5000,
  totalInterest: 284.15,
  installment: 1057.03,
  totalPeriods: 5,
}

/**
 * The two bytes stand for a picture, whose content no test looks at. An empty `drawdownId` keeps
 * the holder from asking the bank at all.
 */
function open(answers: Answers[string], drawdownId = 'D1', autoSaveSlip = false) {
  const host = testCorvane({ getDrawdownData: answers }, { autoSaveSlip })
  host.phone.permission = 'granted'
  const takePicture = async () => new Uint8Array([0x89, 0x50])
  const input = { prodPackageId: 'P1', drawdownId, takePicture }
  const holder = new CorvaneSlipHolder(host.journey, input)
  return { ...host, holder }
}

test('odd fields that nobody needs don’t cost the customer their slip', async () => {
  const { holder, operations } = open([
    { data: { ...whole, settInd: 'N', interestRateWithCoin: 1.5 } },
  ])
  await holder.start()
  expect(holder.drawdown.value).toMatchObject(whole)
  // However often the page is drawn, the money is never drawn again.
  await new CorvaneSlipHolder(holder.journey, holder.input).start()
  expect(operations()).toEqual(['getDrawdownData', 'getDrawdownData'])
})

test.each<[string, Answers[string], string?]>([
  ['that the bank refuses', [{ code: 1899, head: 'กรุณาลองอีกครั้ง' }]],
  ['that comes too late', ['timeout']],
  ['without data', [{}]],
  ['without an amount', [{ data: { ...whole, drawdownAmt: null } }]],
  ['without a number to ask for', [{ data: whole }], ''],
])('a slip %s is told as a success, and leads to the history', async (_name, answers, id) => {
  const { holder, journey, page, press } = open(answers, id)
  // Not awaited yet: the start waits at the popup, and leads to the history only after the press.
  const started = holder.start()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('เบิกใช้วงเงินสำเร็จ')
  await press()
  await started
  expect(holder.drawdown.value).toBeUndefined()
  expect(page().name).toBe('CorvaneLoanSummaryPage')
})

// Saving by itself puts one slip in the gallery during the start, and the press adds another: 1 +
// 1 = 2.
test.each([
  [false, 1],
  [true, 2],
])('with saving by itself %s, the gallery has %d slips after a press', async (auto, slips) => {
  const { holder, journey, sent, tap } = open([{ data: whole }], 'D1', auto)
  await holder.start()
  expect(journey.overlay.toast.value !== undefined).toBe(auto)
  await holder.save(whole as DrawdownDetails)
  expect(sent('saveFile')).toHaveLength(slips)
  const shared = holder.share(whole as DrawdownDetails)
  await new Promise((resolve) => setTimeout(resolve, 300))
  // This second share comes while the first is still awaited, and yet one file goes out.
  tap(() => holder.share(whole as DrawdownDetails))
  await shared
  expect(sent('shareFile')).toMatchObject([{ type: 'image/png' }])

  // The picture is still taken after the end, but `share` looks at `journey.ended` before it hands
  // the file over, so the count stays at 1.
  journey.end()
  await holder.share(whole as DrawdownDetails)
  expect(sent('shareFile')).toHaveLength(1)
})

test('who leaves the slip on a bad line isn’t told to try again', async () => {
  const { holder, page } = open([{ data: whole }])
  await holder.start()
  holder.leave()
  const failure = { title: 'ระบบขัดข้อง', description: expect.stringContaining('ตรวจสอบประวัติ') }
  expect(page()).toMatchObject({ name: 'CorvaneLandingPage', failure })
})
