import type { Locator } from '@playwright/test'
import { expect, type OnPhone, test } from './onPhone'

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
})

const amount = 'loan_drawdown.text_field.input_amount'

/** Says how much a borrower draws, and that they use coins. */
async function drawWithCoins(phone: OnPhone, typed: string) {
  for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
  await phone.type(amount, typed)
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
