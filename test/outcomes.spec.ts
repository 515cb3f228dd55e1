import type { BrowserContext } from '@playwright/test'
import { expect, test } from './onPhone'

/** The line breaks whenever the bank is asked this. */
const lose = (context: BrowserContext, operation: string) =>
  context.route('**/phone/http', (route) =>
    route.request().postData()?.includes(operation) ? route.abort() : route.continue(),
  )

/** The answer to this takes until what comes out of it is called. */
const hold = (context: BrowserContext, operation: string) =>
  new Promise<() => void>((hear) => {
    void context.route('**/phone/http', async (route) => {
      const held = route.request().postData()?.includes(operation)
      if (held) await new Promise<void>((answer) => hear(answer))
      await route.continue()
    })
  })

test('who is asked whether they give an offer up isn’t led to, and reads that they have accepted it', async ({
  pickUp,
  context,
}) => {
  await lose(context, 'inquiryLoanAcceptanceSubmitted')
  const phone = await pickUp({ story: 'home-loan-offer' })
  const question = phone.module.getByRole('dialog')
  await phone.press('VOSKLoanAcceptanceKey.cancelBtn')
  await expect(question).toHaveAccessibleName('ยกเลิกคำขอสินเชื่อ')
  const answers = question.getByRole('button')
  await expect(answers).toHaveCount(2)
  const colours = await answers.evaluateAll((buttons) =>
    buttons.map((button) => getComputedStyle(button).backgroundColor),
  )
  expect(colours[0]).toBe(colours[1])
  await phone.press(question.getByText('กลับ', { exact: true }))

  await phone.press('VOSKLoanAcceptanceKey.submitBtn')
  await phone.press(question.getByText('ยืนยัน', { exact: true }))
  await expect(phone.key('VOSKLoanAcceptanceSubmittedKey.singleActionDialogTitle')).toHaveText(
    'ธนาคารได้รับข้อมูลของคุณแล้ว',
  )
  await phone.press('VOSKLoanAcceptanceSubmittedKey.singleActionDialogAction')
  await expect(phone.key('VOSKLanding.title')).toBeVisible()
})

for (const [story, operation, button] of [
  ['home-loan-declined', 'inquiryLoanApplySubmit', 'VOSKChangeCoborrowerDeclinePageKey.nextButton'],
  // From its page no way leads back, once the bank's words are there.
  ['home-loan-offer', 'inquiryLoanAcceptanceSubmitted', 'VOSKLoanAcceptanceKey.submitBtn'],
] as const) {
  test(`${story}: who leaves a result before they could read it is told what counts`, async ({
    pickUp,
    context,
  }) => {
    const asked = hold(context, operation)
    const phone = await pickUp({ story })
    await phone.press(button)
    const sure = phone.module.getByRole('dialog').getByText('ยืนยัน', { exact: true })
    if (story === 'home-loan-offer') await phone.press(sure)
    await asked
    await phone.page.evaluate(() => window.phone.back())
    const told = phone.module.getByRole('dialog', { name: 'ธนาคารได้รับข้อมูลของคุณแล้ว' })
    await phone.press(told.getByText('ตกลง'))
    await expect(phone.key('VOSKLanding.title')).toBeVisible()
  })
}

test('who has accepted an invitation goes on, though the bank’s words about it are lost', async ({
  pickUp,
  context,
}) => {
  await lose(context, 'inquiryCommonConfiguration')
  const phone = await pickUp({ story: 'home-loan-invited' })
  await phone.readTerms()
  await phone.press('termAndCon.acceptButton')
  await phone.press('VOSKCoborrowerAcceptancePageKey.btnAccept')
  await phone.press('VOSKCoborrowerAcceptancePageKey.custonDialogTopBtn')
  await expect(phone.key('coBorrowerAccepted.errorDialogTitleText')).toHaveText('คุณตกลงเป็นผู้กู้ร่วมแล้ว')
  await phone.press('coBorrowerAccepted.errorDialogAction')
  await expect(phone.key('PersonalInfo.nextButton')).toBeVisible()
})

test('who submits by password is led past no result, and comes back to it', async ({
  pickUp,
  context,
}) => {
  const phone = await pickUp({ story: 'home-loan-chosen' })
  const back = () => phone.page.evaluate(() => window.phone.back())
  const consent = async () => {
    await phone.press('ncbConsent.acceptButton')
    await phone.press('ncbConsent.errorDialogSecondaryBtn')
    await expect(phone.module.getByLabel('รหัส OTP')).toBeFocused()
  }
  await consent()
  // The gesture leads to the loan, the arrow to the consent.
  await back()
  await phone.press('LoanInfoPageKey.submitButton')
  await consent()
  await phone.press('otp.backButton')
  await consent()

  const asked = hold(context, 'inquiryLoanApplySubmit')
  const [password = ''] = /\d{6}/.exec(await phone.message.innerText()) ?? []
  await phone.module.keyboard.type(password, { delay: 40 })
  const answer = await asked
  const cover = phone.key('loadingOverlay')
  await expect(cover).toBeVisible()
  await expect(cover.getByRole('button')).toHaveCount(0)
  answer()
  await expect(phone.key('VOSKSubmitResultPageKey.textArea')).toContainText('NCB-77')
  // A screen reader tells the outcome.
  await expect(phone.module.getByRole('heading').first()).toBeFocused()
  await phone.press('VOSKSubmitResultPageKey.statusTrackingButton')
  await phone.press('VOSKLoanStatusTracking.navigateBackButton')
  await phone.press('VOSKSubmitResultPageKey.homeButton')
  await expect(phone.key('VOSKLanding.title')).toBeVisible()
})
