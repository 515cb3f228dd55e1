import { expect, test } from './host'

const amount = 'loan_drawdown.text_field.input_amount'
const coachMark = 'loan_drawdown.coachMarkButtonKey'
const next = 'loan_drawdown.btnNext'
const review = 'review_draw_down_details'

test('a borrower uses coins, another due day and another account', async ({ host, page }) => {
  await host.open({ story: 'draw-with-coins', width: '360' })
  await expect(host.module.getByText('ใส่จำนวนเงิน')).toBeVisible()
  await host.expectAccessible()
  for (const _picture of [1, 2, 3]) await host.key(coachMark).click()
  await host.expectAccessible()

  await expect(host.key(next)).toBeDisabled()
  const wrong = host.key('loan_drawdown.text_field.error_input_amount')
  await host.key(amount).pressSequentially('0')
  await expect(wrong).toContainText('200')
  await host.key(amount).pressSequentially('50000')
  await expect(wrong).toContainText('37,499')
  await host.key(amount).press('Enter')
  await expect(host.key(amount)).toHaveValue('37,499')
  await host.key(amount).fill('5000')
  await expect(host.key(next)).toBeDisabled()
  await host.key(amount).press('Enter')

  await host.module.getByRole('switch').press('Space')
  const coins = host.key('loan_drawdown.minimum.coin.value').getByRole('textbox')
  await expect(coins).toHaveValue('1,234')
  for (const target of [
    host.module.getByText('คุณต้องการใช้เหรียญ'),
    host.module.getByRole('slider'),
  ]) {
    expect((await target.boundingBox())?.height).toBeGreaterThanOrEqual(44)
  }
  await host.module.getByRole('slider').press('ArrowLeft')
  await expect(coins).toHaveValue('1,233')
  await coins.fill('50')
  await coins.press('Enter')
  await expect(coins).toHaveValue('100')
  const moves = async () =>
    (await host.events()).filter((name) => name === 'cvn_dd_coin_input').length
  await expect.poll(moves).toBe(2)
  await coins.fill('1000')
  await expect(host.key('loan_drawdown.inputPageRemainingAmount')).toHaveText('4,000.00')
  await expect(host.module.getByText('5 เดือน', { exact: true })).toBeVisible()
  await host.expectAccessible()

  await host.key('loan_drawdown.dueDate').click()
  await host.expectAccessible()
  await host.module.getByText('ทุกวันที่ 15').click()
  // Who taps beside the days leaves the day as it is.
  await page.locator('iframe').click({ position: { x: 5, y: 400 } })
  await expect(host.key('loan_drawdown.dueDate')).toHaveText('ทุกวันที่ 5 ของเดือน')
  await host.key('loan_drawdown.dueDate').click()
  await host.module.getByText('ทุกวันที่ 15').click()
  await host.key('loan_drawdown.modalButton').click()
  await expect(host.key('loan_drawdown.dueDate')).toHaveText('ทุกวันที่ 15 ของเดือน')

  await host.module.getByRole('button', { name: 'บัญชีอื่นๆ' }).press('Enter')
  await expect(host.module.getByText('ค่าบ้าน')).toBeVisible()
  await expect(host.module.locator('[aria-current="true"]')).toHaveText('บัญชีเงินเดือนxxx-xxx789-0')
  await host.expectAccessible()
  await host.module.getByText('เงินฝากประจำ').click()
  await expect(host.module.getByRole('radio', { name: /เงินฝากประจำ.*xxxxxx/ })).toBeChecked()

  await host.key(next).click()
  await expect(host.key(`${review}.text.principalBorrowed`)).toHaveText('5,000.00')
  await expect(host.key(`${review}.text.interestNano`)).toHaveText('254.30')
  await expect(host.module.getByText('ดอกเบี้ยทั้งหมด')).toContainText('2.09')
  await expect(host.key(`${review}.text.interestFreeLoan`)).toHaveText('1,000.00')
  await expect(host.key(`${review}.interestCharged`).last()).toContainText('2.09')
  await expect(host.key(`${review}.text.drawDownDetailsSpendCoins`).first()).toHaveText(
    'ใช้ 1,000 เหรียญ',
  )
  await expect(host.key(`${review}.text.accountNumber`)).toHaveText('12345-xxxxxx-2345')
  await expect(host.module.getByText('ทุกวันที่ 15 ของเดือน').last()).toBeVisible()
  await host.expectAccessible()

  await host.key(`${review}.button.confirm`).click()
  await expect(host.key('draw_down_confirmation.coins.available')).toHaveText('ผ่อนจ่ายเดือนละ 200.00')
})

for (const { story, most, drawn, told } of [
  {
    story: 'draw-within-a-day',
    most: '20,000',
    drawn: '20,000.00',
    told: /37,499\.25 บาท.*2\.09 ต่อเดือน.*25\.00 ต่อปี \(MRR \+ ร้อยละ 17\.875.*ร้อยละ 7\.125/s,
  },
  {
    story: 'draw-for-months',
    most: '37,499',
    drawn: '37,499.00',
    told: /2\.09 ต่อเดือน.*25\.00 ต่อปี/s,
  },
]) {
  test(`${story}: a borrower chooses in how many months they pay`, async ({ host }) => {
    await host.open({ story })
    await host.key(coachMark).click()
    await host.key(amount).pressSequentially('99999')
    const tenor = host.module.getByRole('button', { name: '12 เดือน' })
    await expect(tenor).toBeDisabled()
    await expect(host.module.getByRole('main').last()).toContainText(told)
    await host.key(amount).press('Enter')
    await expect(host.key(amount)).toHaveValue(most)
    await tenor.click()
    await expect(tenor).toHaveAttribute('aria-pressed', 'true')
    await host.expectAccessible()
    await host.key(next).click()
    await expect(host.key(`${review}.text.principalBorrowed`)).toHaveText(drawn)
    await expect(host.module.getByText('ก.พ. 70 - ม.ค. 71')).toBeVisible()
    await host.expectAccessible()

    // The page below is as it was left.
    await host.key(`${review}.button.back`).click()
    await expect(tenor).toHaveAttribute('aria-pressed', 'true')
    await host.key(amount).fill('1000')
    await expect(tenor).toHaveAttribute('aria-pressed', 'false')
  })
}
