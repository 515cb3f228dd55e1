import { expect, test } from './host'

type Host = Parameters<Parameters<typeof test>[2]>[0]['host']

const slip = 'draw_down_confirmation'
const confirm = 'review_draw_down_details.button.confirm'

/** Says on the input how much the customer wants, and goes on to the review. */
async function review(host: Host, coachMarks: number) {
  for (let shown = 0; shown < coachMarks; shown++) {
    await host.key('loan_drawdown.coachMarkButtonKey').click()
  }
  const amount = host.key('loan_drawdown.text_field.input_amount')
  await amount.fill('5000')
  await amount.press('Enter')
  const tenor = host.module.getByRole('button', { name: '12 เดือน' })
  if (await tenor.isVisible()) await tenor.click()
  await host.key('loan_drawdown.btnNext').click()
  await expect(host.key(confirm)).toBeVisible()
}

async function orders(host: Host) {
  const requests = await host.sent('http')
  return requests.filter(({ body }) => String(body).includes('drawdownConfirmation')).length
}

for (const story of ['draw-within-a-day', 'draw-for-months']) {
  test(`${story}: a borrower gets their money and a slip`, async ({ host }) => {
    await host.open({ story })
    await review(host, 1)
    await host.key(confirm).click()
    await expect(host.key(`${slip}.text.principalBorrowed`)).toHaveText('5,000.00')
    await expect(host.module.getByRole('heading').first()).toBeFocused()
    await expect(host.key(`${slip}.text.accountNumber`)).toHaveText('xxx-xxx789-0')
    await expect(host.key(`${slip}.monthly.amount`)).toHaveText('475.42')
    await expect(host.key(`${slip}.interestOnPrincipalAmt`)).toHaveText('705.04')
    await expect(
      host.key(`${slip}.text.drawDownDetailsInstallmentDate`).filter({ hasText: '12 เดือน' }),
    ).toBeVisible()
    await host.expectAccessible()
    await host.key(`${slip}.button.backToMainPage`).click()
    await expect(host.key('landing_loan_summary_card.button')).toBeVisible()
  })
}

test('two fast presses draw once; the slip is kept and shared; the same amount is asked about', async ({
  host,
  page,
}) => {
  await host.open({ story: 'draw-with-coins' })
  await review(host, 3)
  await host.key(confirm).dblclick()
  await expect(host.key(`${slip}.transactionId`)).toContainText('2026123000941')
  expect(await orders(host)).toBe(1)
  await host.expectAccessible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(host.key(`${slip}.transactionId`)).toBeVisible()

  await host.key(`${slip}.button.saveSlip`).click()
  await page.getByRole('button', { name: 'allow', exact: true }).click()
  await expect(host.module.getByText('บันทึกภาพสลิปสำเร็จ')).toBeVisible()
  await host.key(`${slip}.button.shareSlip`).click()
  await page.getByRole('button', { name: 'close', exact: true }).click()

  await host.key(`${slip}.button.backToMainPage`).click()
  await host.key('landing_loan_summary_card.button').click()
  await review(host, 0)
  await host.key(confirm).click()
  await expect(host.module.getByRole('dialog', { name: 'รายการเบิกใช้วงเงินซ้ำ' })).toBeVisible()
  await host.expectAccessible()
  expect(await orders(host)).toBe(1)
})

test('an order without an answer leads to the history, where the money shows', async ({
  host,
  page,
}) => {
  await host.open({ story: 'draw-with-coins' })
  await review(host, 3)
  await page.getByLabel('The bank answers').selectOption('broken')
  await host.key(confirm).click()
  await expect(host.module.getByRole('dialog', { name: 'ยังไม่ทราบผล' })).toBeVisible()
  await host.expectAccessible()
  await page.getByLabel('The bank answers').selectOption('')
  await host.module.getByRole('button', { name: 'ดูประวัติการใช้ QZ' }).click()

  const entries = host.key('draw_down_details.withdrawalHistoryListItem.item')
  await expect(entries.first()).toContainText('5,000.00')
  await host.key('loan_summary.button.withdrawal_history_viewAll').click()
  await host.expectAccessible()
  await host.key('drawdown_history.monthDropDown').click()
  await host.module
    .getByText(/^ก\.ย\.( 69)?$/)
    .last()
    .click()
  await host.key('titleActionDoneGestureKey').click()
  const list = host.key('drawdown_history.listView.withdrawal_history')
  await expect(list.getByRole('listitem')).toHaveCount(1)
  await list.getByRole('button').click()
  await expect(host.key('draw_down_details.text.drawDownAmtHeading')).toBeVisible()
  await expect(host.key('draw_down_details.text.monthlyPayment')).toContainText('1,057.03')
  await expect(host.key('draw_down_details.fullInstallmentPaidTag')).toHaveCount(0)
  await host.expectAccessible()

  await host.key('draw_down_details.button.back').click()
  for (const _page of ['history', 'summary']) {
    await host.key('loan_summary.button.back').last().click()
  }
  await expect(host.key('landing_loan_summary_card.button')).toBeVisible()
  expect(await orders(host)).toBe(1)
})

test('a draw-down for a bill tells whom it has paid, and by which references', async ({ host }) => {
  await host.open({ story: 'drawdown-for-a-bill' })
  const reference = (place: number) => host.key(`draw_down_details.text.ref_${place}`)
  await expect(reference(1)).toHaveText('Ref.1 : 020012345678')
  await expect(reference(2)).toHaveCount(0)
  await expect(reference(3)).toHaveText('Ref.3 : 2026-12')
})
