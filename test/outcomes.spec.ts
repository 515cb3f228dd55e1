import type { BrowserContext } from '@playwright/test'
import { expect, test } from './onPhone'

/** The line breaks whenever the bank is asked this. */
const lose = (context: BrowserContext, operation: string) =>
  context.route('**/phone/http', (route) =>
    route.request().postData()?.includes(operation) ? route.abort() : route.continue(),
  )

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
  await expect(phone.module.getByText('ธนาคารได้รับข้อมูลของคุณแล้ว')).toBeVisible()
  await phone.key('VOSKLoanAcceptanceSubmittedKey.singleActionDialogAction').tap()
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
  await expect(phone.module.getByText('ธนาคารได้รับข้อมูลของคุณแล้ว')).toBeVisible()
  await phone.key('coBorrowerAccepted.errorDialogAction').tap()
  await expect(phone.key('PersonalInfo.nextButton')).toBeVisible()
})
