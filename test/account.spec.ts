import { expect, test } from './host'

const toCreditLine = 'landing.loan_summary_card.see_more_button'

/** Each way to a bill, and what lies behind it. */
const ways = [
  {
    from: 'the landing',
    story: 'credit-line',
    keys: ['landing_bill_summary_card_see_more_button'],
    behind: 'landing_bill_summary_card_button',
  },
  {
    from: 'the credit line',
    story: 'credit-line',
    keys: [toCreditLine, 'loan_summary.tab.statement', 'loan_summary.listView.bill_history_item'],
    behind: 'loan_summary.listView.bill_history',
  },
  { from: 'a link', story: 'bill', keys: [], behind: 'landing_bill_summary_card_button' },
]

for (const { from, story, keys, behind } of ways) {
  test(`a bill opened from ${from} tells what is due, gets paid, and leads back`, async ({
    host,
    page,
  }) => {
    await host.open({ story })
    for (const key of keys) await host.key(key).first().click()

    const newest = host.key('bill_details.card.bill_summary_expandable_card-0')
    await expect(newest).toContainText('2,183.33')
    await expect(host.key('bill_details.card.outstandingTotal')).toHaveText('2,808.33')
    await expect(newest).toContainText('ครั้งที่ 1/12')
    await expect(host.key('bill_details.card.bill_summary_due_date')).toContainText('5 ม.ค.')
    await expect(host.module.getByText('จ่ายไปงวดก่อน')).toHaveText('จ่ายไปงวดก่อน 2,150.00')
    await expect(host.module.getByText('ยอดผ่อนของงวดนี้').locator('..')).toContainText('2,758.33')
    await newest.click()
    await expect(newest.getByText('เงินต้น')).toHaveCount(3)
    await expect(newest).toContainText('ยอดที่คิดดอกเบี้ย1,083.33เงินต้น1,000.00')
    await expect(newest.getByText('ยอดที่ไม่คิดดอกเบี้ย')).toBeVisible()
    await host.expectAccessible()

    await host.key('bill_details.pay_now_button').click()
    await expect
      .poll(() => host.sent('corvaneBillPayment'))
      .toMatchObject([{ prodPackageId: '0014_QZ_DT_01' }])
    await page.getByRole('button', { name: 'Return to the module' }).click()
    await page.getByRole('button', { name: 'Back', exact: true }).click()
    await expect(host.key(behind)).toBeVisible()
  })
}

test('what is overdue unfolds', async ({ host }) => {
  await host.open({ story: 'bill' })
  await host.key('overdueCard.inkWell').click()
  await expect(host.key('bill_details.card.oughtPenaltyInst')).toHaveText('50.00')
  await expect(host.key('bill_details.overdue_card')).toContainText('ดอกเบี้ยผิดนัด50.00')
  await host.key('overdueCard.inkWell').click()
  await expect(host.key('bill_details.card.oughtPenaltyInst')).toBeHidden()
  expect(await host.events()).toEqual(['cvn_bill_detail_more'])
})

test('the credit line tells its history, and from which account it’s paid', async ({
  host,
  page,
}) => {
  await host.open({ story: 'credit-line' })
  await host.key(toCreditLine).click()
  const drawdowns = host.key('draw_down_details.withdrawalHistoryListItem')
  await expect(drawdowns).toHaveCount(5)
  await expect(drawdowns.first()).toContainText(/12,000\.00.*เหรียญ300\.00.*11,700\.00/)
  await expect(host.key('loan_summary.button.withdrawal_history_viewAll')).toBeVisible()
  await expect(host.key('loan_summary.text.used_amount')).toHaveText('37,500.00')
  await expect(host.key('loan_summary.text.unused_amount')).toHaveText('12,500.00')
  await expect(host.key('loan_summary.text.out_standing_bill')).toHaveText('2,808.33')
  await host.expectAccessible()

  await host.key('loan_summary.button.auto_debit').click()
  await expect(host.module.getByRole('dialog')).toContainText('xxx-xxx789-0')
  await host.expectAccessible()
  await host.module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 9, y: 9 } })

  await host.module.getByRole('button', { name: 'ข้อมูลวงเงิน' }).click()
  await expect(host.key('loan_summary.button.pay_now')).not.toBeInViewport()
  await host.key('loan_summary.tab.withdrawal_history').press('ArrowRight')
  await expect(host.key('loan_summary.tab.statement')).toBeFocused()
  await expect(host.key('loan_summary.listView.bill_history_item')).toHaveCount(3)
  await host.expectAccessible()

  await host.key('loan_summary.listView.bill_history').hover()
  await page.mouse.wheel(-375, 0)
  await expect(host.module.getByRole('tab', { selected: true })).toHaveText('ประวัติการใช้ QZ')
})

test('who owes more than they should by now reads how much, and since when', async ({ host }) => {
  await host.open({ story: 'credit-line-frozen' })
  await host.key(toCreditLine).click()
  await expect(host.key('loan_summary.text.out_standing_bill')).toHaveText('234,567.89')
  await expect(host.key('loan_summary.text.over_due_amount')).toHaveText(
    'เป็นยอดเกินกำหนด 123,456.78',
  )
  await expect(host.key('loan_summary.text.over_due_days')).toHaveText('เกินกำหนด 31 วัน')
  await host.expectAccessible()
})

test('bills that fail are told, and lead back to the landing', async ({ host }) => {
  await host.open({ story: 'bills-fail' })
  await host.key(toCreditLine).click()
  await host.key('loan_summary.tab.statement').click()
  await host.key('loan_summary.button.error_dialog_button_title').click()
  await expect(host.key('landing_bill_summary_card_button')).toBeVisible()
})

test.describe('an offer of more credit', () => {
  const later = 'loan_limit.button.later_button_loan_limit'
  const popup = 'loan_limit.confirm_popup_frozen.error_button'

  for (const [story, key] of [
    ['offers', later],
    ['offer-used', popup],
    ['offer-frozen', popup],
    ['offer-expired', 'loan_limit.text.button_summary_accepted'],
  ] as const) {
    test(`leads on to the landing (${story})`, async ({ host, page }) => {
      await host.open({ story })
      await expect(host.key(key)).toBeVisible()
      await host.expectAccessible()
      await host.key(key).click()
      if (story === 'offer-frozen') {
        await expect.poll(() => host.sent('corvaneBillPayment')).toHaveLength(1)
        await page.getByRole('button', { name: 'Return to the module' }).click()
      }
      await expect(host.key('landing_coach_mark_button')).toBeVisible()
    })
  }

  test('is accepted for one product of two', async ({ host }) => {
    await host.open({ story: 'offers' })
    const confirm = host.key('loan_limit.button.confirm_button_loan_limit')
    await expect(host.key('loan_limit.offer_card_0014_QZ_DT_01')).toContainText(
      '+30,000 บาทวงเงินปัจจุบัน50,000 บาทปรับวงเงินเป็น80,000 บาทดอกเบี้ยร้อยละ 1.25 ต่อเดือน',
    )
    await host.key('loan_limit.check_box_offer_card_0014_TJ_RV_01').uncheck()
    await expect(confirm).toBeDisabled()
    await host.key('loan_limit.button.read_and_agree_bond_button_loan_limit').click()
    await expect(host.key('loan_limit.bottom_sheet')).toContainText('ธนาคารจะปรับวงเงิน')
    await host.module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 9, y: 9 } })
    await host.key('loan_limit.button.selected_checkbox_loan_limit').check()
    await confirm.click()
    await expect(host.key('loan_limit.rich_text.new_credit_limit')).toContainText('80,000')
    await host.expectAccessible()
    await host.key('loan_limit.confirm_popup.error_button').click()
    await expect(host.key('landing_coach_mark_button')).toBeVisible()
  })

  test('is accepted for both products', async ({ host }) => {
    await host.open({ story: 'offers' })
    await host.key('loan_limit.button.selected_checkbox_loan_limit').check()
    await host.key('loan_limit.button.confirm_button_loan_limit').click()
    await expect(host.key('loan_limit.new_credit_limit0')).toHaveText('80,000 บาท')
    await expect(host.key('loan_limit.new_credit_limit1')).toHaveText('1,250,000 บาท')
  })

  test('that was accepted on a bad line is found to be', async ({ host, page }) => {
    await host.open({ story: 'offers' })
    const answers = page.getByLabel('The bank answers')
    await expect(host.key(later)).toBeVisible()
    await answers.selectOption('broken')
    await host.key('loan_limit.button.selected_checkbox_loan_limit').check()
    await host.key('loan_limit.button.confirm_button_loan_limit').click()
    const doubt = host.module.getByRole('dialog', { name: 'ยังไม่ทราบผลการรับวงเงินเพิ่ม' })
    await expect(doubt).toBeVisible()
    await answers.selectOption('')
    await doubt.getByRole('button').click()
    for (const _picture of ['first', 'second']) await host.key('landing_coach_mark_button').click()

    await host.key('landing.credit_limit_card.ink_well').click()
    await expect(host.module.getByRole('dialog', { name: 'คุณยืนยันรับวงเงินนี้ไปแล้ว' })).toBeVisible()
  })
})
