import type { VNode } from 'preact'
import { expect, test } from 'vitest'
import { CorvaneLandingHolder } from '../../landing/landing/CorvaneLandingHolder'
import { CorvaneLoanSummaryHolder } from '../../landing/summary/CorvaneLoanSummaryHolder'
import { testCorvane } from '../../testCorvane'
import { openHistory } from './openHistory'

test('on a bad line the history and the landing behind it tell nobody to try again', async () => {
  const { journey, page, press } = testCorvane({
    getLoanSummaryData: ['offline'],
    getLanding: ['offline'],
  })
  const { popup } = journey.overlay
  const warning = { title: 'ระบบขัดข้อง', description: expect.stringContaining('ตรวจสอบประวัติ') }
  openHistory(journey, 'P')

  const history = Object(page())
  void new CorvaneLoanSummaryHolder(journey, history).start()
  await expect.poll(() => popup.value).toMatchObject(warning)
  await press()
  await expect.poll(() => journey.navigator.screens.value).toHaveLength(1)

  const { type, props } = Object(journey.navigator.screens.value[0]?.view)
  const landing: VNode<never> = type(props)
  void new CorvaneLandingHolder(journey, landing.props).start()
  await expect.poll(() => popup.value).toMatchObject(warning)

  // What fails on other pages has nothing to do with it.
  expect(journey.wordsFor({}).title).toBe('กรุณาลองอีกครั้ง')
})
