/*
 * Checks how a draw-down's raw answer becomes the rates and the due day that customers read. The
 * first table runs `readFigures` together with the texts of each view, so a change in either can
 * break it; the second needs `readTerms` alone.
 */
import { expect, test } from 'vitest'
import { views } from '../parts/views'
import { readFigures, readTerms } from './readDrawdown'

/**
 * Both labels fit the same section and code, so 'old' or 'new' in a text tells whether the first
 * or the last one was taken.
 */
const drawdown = {
  drawdownAmt: 5000,
  monthlyInterestRateWithoutCoin: 2.1,
  yearlyInterestRateWithoutCoin: 25,
  rateDesc: 'MRR',
  spreadRate: '17.875',
  originalBaseRate: '7.125',
  content: ['old', 'new'].map((label) => ({
    sectionCode: 'INTEREST_REST',
    labelCode: 'MRR',
    label,
  })),
}

test.each([
  ['slip', '0014_QZ_DT_01', ['*เทียบเท่าร้อยละ 25 ต่อปี']],
  ['slip', '0014_NN_NN_01', ['*เทียบเท่าร้อยละ 25 ต่อปี']],
  [
    'slip',
    '0014_TJ_RV_01',
    ['*เทียบเท่าร้อยละ 25.00 ต่อปี (MRR + ร้อยละ 17.875 ต่อปี)\nMRR ขณะนี้เท่ากับร้อยละ 7.125 ต่อปี\nold'],
  ],
  ['details', '0014_QZ_DT_01', []],
  ['details', '0014_NN_NN_01', ['(ดอกเบี้ยร้อยละ 2.10 ต่อเดือน)']],
  [
    'details',
    '0014_TJ_RV_01',
    [
      'ดอกเบี้ยร้อยละ 2.10 ต่อเดือน',
      'เทียบเท่าร้อยละ 25.00 ต่อปี (MRR + ร้อยละ 17.875 ต่อปี)',
      'MRR ณ วันที่เบิกใช้วงเงินเท่ากับร้อยละ 7.125 ต่อปี*',
      'new',
    ],
  ],
] as const)('the %s of %s tells its rates', (view, prodPackageId, texts) => {
  const label = view === 'slip' ? 'first' : 'last'
  // `free` is true in every case, which leaves the product alone to decide whether the amount is
  // divided.
  const figures = readFigures(drawdown, { prodPackageId, name: '', free: true, label })
  expect(views[view].rates(figures).map(({ text }) => text)).toEqual(texts)
  // Only coins divide an amount.
  const divided = prodPackageId === '0014_QZ_DT_01'
  // Only presence counts: the sample has no coin amounts, so both objects hold zeros.
  expect([figures.free, figures.charged].map(Boolean)).toEqual([divided, divided])
})

test.each([
  ['15', 'ทุกวันที่ 15 ของเดือน'],
  ['', ''],
  [undefined, undefined],
])('a due day of %j is told as %j', (rpymDay, dueDay) => {
  expect(readTerms({ rpymDay }).dueDay).toBe(dueDay)
})
