import type { BrowserContext } from '@playwright/test'
import { expect, test } from './onPhone'

/** The line breaks whenever the bank is asked this. */
const lose = (context: BrowserContext, operation: string) =>
  context.route('**/phone/http', (route) =>
    route.request().postData()?.includes(operation) ? route.abort() : route.continue(),
  )

test('who has accepted an offer reads so, though the bank’s words about it are lost', async ({
  pickUp,
  context,
}) => {
  await lose(context, 'inquiryLoanAcceptanceSubmitted')
  const phone = await pickUp({ story: 'home-loan-offer' })
  await phone.key('VOSKLoanAcceptanceKey.submitBtn').tap()
  await phone.module.getByRole('dialog').getByText('ยืนยัน', { exact: true }).tap()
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
