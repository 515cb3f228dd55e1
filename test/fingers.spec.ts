import { expect, test } from './onPhone'

test('a text that came under a cover is read to its end', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan', way: '1000' })
  await phone.readTerms()
})

test('a sheet that is pulled down is gone, also when its height is no whole number', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'statements-arrive', letters: '107%' })
  await phone.press(phone.key('qmt.stepStatementBottomSheetTxt').first())
  const sheet = phone.module.getByRole('dialog')
  await phone.draw(sheet, { y: 400 })
  await expect(sheet).toHaveCount(0)
})

test.describe('the second of two quick taps', () => {
  test('answers no page that has come since', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'statements-arrive', way: '0' })
    for (const pause of [300, 450, 600]) {
      await phone.tapTwice(phone.key('qmt.btLandingPrivateidp'), pause)
      await phone.module.waitForTimeout(1000)
      await expect(phone.key('qmt.btSelectAs')).toHaveCount(0)
      await phone.back()
    }
  })

  test('presses nothing that a popup uncovers', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'draw-with-coins' })
    for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
    const change = phone.key('loan_drawdown.dueDate')
    const ok = phone.key('loan_drawdown.modalButton')
    // What opens the popup lies below its button.
    await phone.press(change)
    const { y = 0 } = (await ok.boundingBox()) ?? {}
    await change.evaluate((link, y) => {
      const page = link.closest('main')
      page?.scrollBy(0, link.getBoundingClientRect().top - y - 10)
    }, y)
    await phone.tapTwice(ok, 400, 100)
    await phone.module.waitForTimeout(1000)
    await expect(ok).toBeHidden()
  })
})
