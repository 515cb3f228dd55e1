import type { Locator } from '@playwright/test'
import { expect, middleOf, type OnPhone, test } from './onPhone'

/** Scrolls the page by a finger that comes down on a slider, far from its thumb. */
async function scrollFrom(phone: OnPhone, slider: Locator) {
  await slider.hover({ trial: true })
  const { x = 0, y = 0, width = 0, height = 0 } = (await slider.boundingBox()) ?? {}
  const top = () => slider.evaluate((element) => element.getBoundingClientRect().top)
  const before = await top()
  await phone.draw({ x: x + width / 4, y: y + height / 2 }, { y: -200 })
  expect(await top()).toBeLessThan(before)
}

test('a loan’s amount is what a finger drags it to, and stays when the page is scrolled', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'home-loan-choose' })
  await phone.press('VOSKLoanStatusTracking.continueButton')
  const slider = phone.key('LoanInfoPageKey.slideBarSlider')
  await phone.turn('LoanInfoPageKey.durationInputTextField', '20 ปี')
  await expect(phone.key('LoanInfoPageKey.loanInfo_HOUSE_LOAN')).toContainText('2,500,000.00')

  await scrollFrom(phone, slider)
  await expect(slider).toHaveValue('2500000')
  // Nor is the duration asked anew, as it is for another amount.
  await expect(phone.key('LoanInfoPageKey.loanInfo_HOUSE_LOAN')).toContainText('2,500,000.00')

  await phone.draw(slider, { x: 300 })
  await expect(slider).toHaveValue('3000000')
  await expect(phone.key('LoanInfoPageKey.loanInfo_HOUSE_LOAN')).toHaveCount(0)

  // A thumb that was put back where it stood leaves the amount to the buttons.
  await phone.press(slider)
  await expect(slider).toHaveValue('1800000')
  await phone.draw(slider, { x: -60 }, true)
  await phone.press(phone.module.getByRole('button', { name: 'ลด' }))
  await expect(slider).toHaveValue('1700000')
})

const amount = 'loan_drawdown.text_field.input_amount'

/** Says how much a borrower draws, and that they use coins. */
async function drawWithCoins(phone: OnPhone, typed: string) {
  for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
  await phone.type(amount, typed)
  await phone.lookElsewhere()
  await expect(phone.key(amount)).toHaveValue(typed)
  await phone.module.keyboard.press('Enter')
  await phone.press(phone.module.getByRole('switch'))
}

test('coins are what a finger drags them to, and stay when the page is scrolled', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'draw-with-coins' })
  await drawWithCoins(phone, '5,000')
  const slider = phone.module.getByRole('slider')
  const moves = async () =>
    (await phone.events()).filter((name) => name === 'cvn_dd_coin_input').length

  await scrollFrom(phone, slider)
  await expect(slider).toHaveValue('1234')
  await expect(phone.key('loan_drawdown.inputPageRemainingAmount')).toHaveText('3,766.00')
  expect(await moves()).toBe(0)

  await phone.draw(slider, { x: -300 })
  await expect(phone.key('loan_drawdown.inputPageRemainingAmount')).toHaveText('4,900.00')
  expect(await moves()).toBe(1)

  // The field says so too, in which they have just typed another number.
  const coins = phone.key('loan_drawdown.minimum.coin.value').getByRole('textbox')
  await coins.fill('300')
  await phone.draw(slider, { x: -300 })
  await expect(coins).toHaveValue('100')
})

test('an amount with satang is drawn in whole baht, and nobody uses more coins than they can', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'draw-with-coins' })
  await drawWithCoins(phone, '300.00')
  await expect(phone.key(amount)).toHaveValue('300')
  await expect(phone.key('loan_drawdown.inputPageTotalAmount')).toHaveText('300.00')
  const coins = phone.key('loan_drawdown.minimum.coin.value').getByRole('textbox')
  await coins.fill('')
  await coins.pressSequentially('1505')
  await expect(coins).toHaveValue('150')
})

test('who puts the keyboard away by the phone’s gesture has finished their amount', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'draw-with-coins' })
  for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
  await phone.press(amount)
  await phone.module.setViewportSize({ width: 360, height: 440 })
  await phone.module.keyboard.type('5000')
  await expect(phone.key('loan_drawdown.btnNext')).toBeDisabled()
  await phone.module.setViewportSize({ width: 360, height: 740 })
  await expect(phone.key('loan_drawdown.btnNext')).toBeEnabled()
})

/** Moves cards on by one, and waits until they rest. */
async function swipe(phone: OnPhone, cards: Locator) {
  const place = () => cards.evaluate(({ scrollLeft }) => scrollLeft)
  const rest = () =>
    expect(async () => {
      const now = await place()
      await phone.module.waitForTimeout(150)
      expect(await place()).toBe(now)
    }).toPass()
  await rest()
  await phone.draw(cards, { x: -170 })
  await rest()
}

test('the account that a finger moves into sight gets the money', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'draw-with-coins' })
  await drawWithCoins(phone, '5,000')
  const accounts = phone.key('loan_drawdown.casaAccounts')
  const chosen = accounts.getByRole('radio', { checked: true })
  await swipe(phone, accounts)
  await expect(chosen).toHaveAccessibleName(/มาลี ใจดี/)
  await phone.press('loan_drawdown.btnNext')
  const payee = phone.key('review_draw_down_details.text.accountNumber')
  await expect(payee).toHaveText('xxx-xxx890-1')
  await phone.press('review_draw_down_details.button.back')

  // At the card after the accounts, the last of them stays chosen.
  const choices = async () => (await phone.events()).filter((name) => name === 'cvn_dd_acc').length
  const before = await choices()
  await phone.press(accounts.getByText('เงินออมเพื่อ'))
  await swipe(phone, accounts)
  await swipe(phone, accounts)
  await expect(chosen).toHaveAccessibleName(/เที่ยวรอบโลก/)
  expect(await choices()).toBe(before + 2)
})

for (const [when, way, flicksFirst] of [
  ['while the cards still glide', '700', true],
  ['while they glide longer than the bank takes', '100', true],
  ['and flicks on', '700', false],
] as const) {
  test(`who confirms ${when} has the account debited that the page shows`, async ({ pickUp }) => {
    const phone = await pickUp({ story: 'repayment', way })
    const accounts = phone.key('loan_registration__repayment_detail_.carouselDebitCard')
    const confirm = await middleOf(phone.key('repayment_detail.btnConfirm'))
    const { y } = await middleOf(accounts)
    // The customer looks at the page first.
    await phone.module.waitForTimeout(1000)
    const flick = () => phone.draw({ x: 300, y }, { x: -230 }, false, 5)
    if (flicksFirst) await flick()
    await phone.tap(confirm, Date.now())
    if (!flicksFirst) await flick()
    await phone.press(phone.module.getByRole('button', { name: 'ถัดไป' }))
    const shown = (await accounts.locator('label:has(:checked)').textContent()) ?? ''
    await expect(phone.key('registration_otp.mobileNo.text')).toBeVisible()
    await phone.typePassword()
    const debited = async () => {
      const bodies = (await phone.sent('http')).map(({ body }) => String(body))
      return /repaymentAccount: \\"(\d+)/.exec(bodies.join())?.[1]
    }
    await expect.poll(debited).toContain(shown.replace(/\D/g, ''))
  })
}

test('a finger that moves on from the accounts opens the list of all', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'repayment' })
  const accounts = phone.key('loan_registration__repayment_detail_.carouselDebitCard')
  const confirm = phone.key('repayment_detail.btnConfirm')
  for (const _card of [2, 3, 4]) await swipe(phone, accounts)
  await expect(accounts.getByRole('radio').last()).toBeChecked()
  await phone.draw(accounts, { x: -120 })
  await phone.press('all_accounts.button.close')
  // Whoever chooses none there has none.
  await expect(confirm).toBeDisabled()
  await phone.press(accounts.getByRole('button', { name: 'บัญชีอื่นๆ' }))
  await expect(phone.key('1112223336')).toContainText('xxx-xxx333-6')
  await phone.press(phone.module.getByText('ออมทรัพย์เพื่อการเดินทาง'))
  await expect(accounts.getByRole('radio', { name: 'xxx-xxx333-6' })).toBeInViewport({ ratio: 1 })
  await expect(confirm).toBeEnabled()
})

/** Flicks while the phone is busy: the page learns of the finger when what lies below moves already. */
async function flickUnheard(phone: OnPhone, from: Locator, by: { x?: number; y?: number }) {
  const { x, y } = await middleOf(from)
  const line = await phone.module.context().newCDPSession(phone.module)
  const busy = phone.module.evaluate(() => {
    const end = performance.now() + 300
    while (performance.now() < end);
  })
  for (const way of [0, 0.5, 1]) {
    const touchPoints = [{ x: x + (by.x ?? 0) * way, y: y + (by.y ?? 0) * way }]
    const type = way ? 'touchMove' : 'touchStart'
    void line.send('Input.dispatchTouchEvent', { type, touchPoints })
    await phone.module.waitForTimeout(16)
  }
  void line.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await busy
}

test('only a finger and a press choose an account, and the chosen one comes back into sight', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'repayment' })
  const accounts = phone.key('loan_registration__repayment_detail_.carouselDebitCard')
  const account = accounts.getByRole('radio')
  // A finger scrolls the page from here.
  await phone.draw(accounts, { y: -60 })
  await phone.module.waitForTimeout(300)
  // A screen reader brings into sight what it reads.
  await account.last().scrollIntoViewIfNeeded()
  await expect(account.first()).toBeInViewport({ ratio: 1 })
  await expect(account.first()).toBeChecked()

  await flickUnheard(phone, account.first(), { x: -100 })
  await expect(account.first()).not.toBeChecked()
  await phone.module.waitForTimeout(1000)
  // A keyboard stays where it has led.
  await accounts.getByRole('radio', { checked: true }).focus()
  await phone.module.keyboard.press('Tab')
  await phone.module.waitForTimeout(1000)
  await expect(accounts.getByRole('button')).toBeInViewport({ ratio: 1 })
})

test('a wheel turns by hand alone, and keeps what is chosen while a screen reader reads on', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'home-loan-choose' })
  await phone.press('VOSKLoanStatusTracking.continueButton')
  await phone.press('LoanInfoPageKey.durationInputTextField')
  const years = (name: string) => phone.module.getByRole('radio', { name })
  await phone.press(years('20 ปี'))
  await years('10 ปี').scrollIntoViewIfNeeded()
  await phone.module.waitForTimeout(300)
  await expect(years('20 ปี')).toBeChecked()
  await flickUnheard(phone, phone.module.getByRole('radiogroup'), { y: 60 })
  await expect(years('20 ปี')).not.toBeChecked()
})

test('a wheel is turned by a finger that was there before it', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-choose' })
  await phone.press('VOSKLoanStatusTracking.continueButton')
  await phone.press('LoanInfoPageKey.durationInputTextField')
  const line = await phone.module.context().newCDPSession(phone.module)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    line.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 180, y }] : [] })
  await touch('touchStart', 660)
  // The sheet has risen by then.
  await phone.module.waitForTimeout(500)
  for (const y of [640, 610, 580, 550]) await touch('touchMove', y)
  await touch('touchEnd')
  await expect(phone.module.getByRole('radio').first()).not.toBeChecked()
})

test('a home buyer swipes to an account, and past the homes that the bank knows', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'home-equity-home' })
  const homes = phone.key('CollateralInfo.carouselCardList')
  await swipe(phone, homes)
  await expect(homes.getByRole('radio', { checked: true })).toHaveCount(0)
  await phone.back()
  await swipe(phone, phone.key('repayment_acc_list'))
  await phone.press('next_btn_operative_acc')
  await expect
    .poll(async () => (await phone.sent('http')).map(({ body }) => String(body)))
    .toContainEqual(expect.stringContaining(String.raw`repaymentAccountNo: \"1112223334\"`))
})

test('whoever taps the words of a consent to read them hasn’t agreed', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-choose' })
  await phone.press('VOSKLoanStatusTracking.continueButton')
  await phone.turn('LoanInfoPageKey.durationInputTextField', '20 ปี')
  const box = phone.module.getByRole('checkbox', { name: 'ฉันยอมรับข้อกำหนดและเงื่อนไข' })
  // In their middle stands a link.
  const words = phone.module.getByText('ฉันยอมรับข้อกำหนดและเงื่อนไข')
  await words.tap({ position: { x: 10, y: 10 } })
  await expect(box).not.toBeChecked()
  // A finger that comes down beside the box finds it.
  const { x = 0, y = 0 } = (await box.boundingBox()) ?? {}
  await phone.module.touchscreen.tap(x + 24, y - 10)
  await expect(box).toBeChecked()
})

test('a long choice can be read whole on its wheel, whose button answers at its edge too', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'home-loan-work-together' })
  await phone.turn('OccupationInfo.groupCodeDropdown', 'เจ้าของธุรกิจ')
  await phone.press('OccupationInfo.businessTypeDropdown')
  const long = phone.module.getByText('การซ่อมยานยนต์และจักรยานยนต์')
  const wheel = phone.module.getByRole('radiogroup')
  await wheel.hover({ trial: true })
  expect(await long.evaluate((text) => text.scrollWidth <= text.clientWidth)).toBe(true)
  // As far as two of the many rows.
  await phone.draw(wheel, { y: -118 })
  await expect(phone.module.getByRole('radio', { name: 'การผลิต' })).toBeChecked()
  const done = phone.module.getByRole('button', { name: 'เสร็จ' })
  const { x = 0, y = 0 } = (await done.boundingBox()) ?? {}
  await phone.module.touchscreen.tap(x + 20, y + 3)
  await expect(phone.key('OccupationInfo.businessTypeDropdown')).toHaveText('การผลิต')
})
