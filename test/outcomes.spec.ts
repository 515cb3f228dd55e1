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
  await phone.key('VOSKLoanAcceptanceKey.cancelBtn').tap()
  const answers = question.getByRole('button')
  await expect(answers).toHaveCount(2)
  const colours = await answers.evaluateAll((buttons) =>
    buttons.map((button) => getComputedStyle(button).backgroundColor),
  )
  expect(colours[0]).toBe(colours[1])
  await question.getByText('กลับ', { exact: true }).tap()

  await phone.key('VOSKLoanAcceptanceKey.submitBtn').tap()
  await question.getByText('ยืนยัน', { exact: true }).tap()
  await expect(phone.key('VOSKLoanAcceptanceSubmittedKey.singleActionDialogTitle')).toHaveText(
    'ธนาคารได้รับข้อมูลของคุณแล้ว',
  )
  await phone.key('VOSKLoanAcceptanceSubmittedKey.singleActionDialogAction').tap()
  await expect(phone.key('VOSKLanding.title')).toBeVisible()
})

test('who leaves a result before they could read it is told what counts', async ({
  pickUp,
  context,
}) => {
  const asked = hold(context, 'inquiryLoanApplySubmit')
  const phone = await pickUp({ story: 'home-loan-declined' })
  await phone.key('VOSKChangeCoborrowerDeclinePageKey.nextButton').tap()
  await asked
  await phone.page.evaluate(() => window.phone.back())
  const told = phone.module.getByRole('dialog', { name: 'ธนาคารได้รับข้อมูลของคุณแล้ว' })
  await told.getByText('ตกลง').tap()
  await expect(phone.key('VOSKLanding.title')).toBeVisible()
})

test('who has accepted an invitation goes on, though the bank’s words about it are lost', async ({
  pickUp,
  context,
}) => {
  await lose(context, 'inquiryCommonConfiguration')
  const phone = await pickUp({ story: 'home-loan-invited' })
  await phone.readTerms()
  await phone.key('termAndCon.acceptButton').tap()
  await phone.key('VOSKCoborrowerAcceptancePageKey.btnAccept').tap()
  await phone.key('VOSKCoborrowerAcceptancePageKey.custonDialogTopBtn').tap()
  await expect(phone.key('coBorrowerAccepted.errorDialogTitleText')).toHaveText(
    'ธนาคารได้รับข้อมูลของคุณแล้ว',
  )
  await phone.key('coBorrowerAccepted.errorDialogAction').tap()
  await expect(phone.key('PersonalInfo.nextButton')).toBeVisible()
})

test('who submits by password is led past no result, and comes back to it', async ({
  pickUp,
  context,
}) => {
  const phone = await pickUp({ story: 'home-loan-chosen' })
  const back = () => phone.page.evaluate(() => window.phone.back())
  const consent = async () => {
    await phone.key('ncbConsent.acceptButton').tap()
    await phone.key('ncbConsent.errorDialogSecondaryBtn').tap()
    await expect(phone.key('otp.otpTextField')).toBeVisible()
  }
  await consent()
  // The gesture leads to the loan, the arrow to the consent.
  await back()
  await phone.key('LoanInfoPageKey.submitButton').tap()
  await consent()
  await phone.key('otp.backButton').tap()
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
  await phone.key('VOSKSubmitResultPageKey.statusTrackingButton').tap()
  await phone.key('VOSKLoanStatusTracking.navigateBackButton').tap()
  await phone.key('VOSKSubmitResultPageKey.homeButton').tap()
  await expect(phone.key('VOSKLanding.title')).toBeVisible()
})
