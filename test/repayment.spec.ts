import { expect, test } from './host'
import { loseAnswer, test as onPhone } from './onPhone'

const confirm = 'repayment_detail.btnConfirm'

test('a new borrower is welcomed, and has the sixth account debited', async ({ host }) => {
  await host.open({ story: 'loan-approved' })
  const next = host.key('landing_welcome_page.next_btn')
  await expect(host.key('landing_welcome_page.title_text')).toContainText('มาลี')
  await host.expectAccessible()
  await next.click()
  await expect(host.module.getByText('เข้าถึงบัญชี QZ')).toBeVisible()
  await host.expectAccessible()
  await next.click()
  await next.click()

  await host.module.getByText('ทุกวันที่ 15 ของเดือน').click()
  await expect(host.key('carousel_indicator.indicator')).toBeVisible()
  await host.expectAccessible()
  await host.module.getByRole('button', { name: 'บัญชีอื่นๆ' }).press('Enter')
  await host.key('all_accounts.button.close').waitFor()
  await host.expectAccessible()
  await host.module.getByText('ออมทรัพย์เพื่อการเดินทาง').click()
  await expect(host.module.getByRole('radio', { name: 'xxx-xxx333-6' })).toBeChecked()
  await host.key(confirm).click()
  await host.module.getByRole('button', { name: 'ถัดไป' }).click()
  await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
  await host.typePassword()

  const coachMark = host.key('landing_coach_mark_button')
  await coachMark.click()
  await coachMark.click()
  await expect(host.module.getByText('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว')).toBeVisible()
  const requests = (await host.sent('http')).map(({ body }) => String(body))
  expect(requests.find((body) => body.includes('patchProfile'))).toContain('0014_QZ_DT_01')
  const setUp = requests.find((body) => body.includes('getOtpValidation'))
  expect(setUp).toContain('repaymentDate: 15')
  expect(setUp).toContain(String.raw`repaymentAccount: \"1112223336\"`)
})

onPhone(
  'who came from a bill goes on with it, though the bank’s answer is lost',
  async ({ pickUp, context }) => {
    await loseAnswer(context, 'getOtpValidation')
    const phone = await pickUp({ story: 'repayment-for-a-bill' })
    await expect(phone.module.getByText('จ่ายเองผ่านแอป')).toBeVisible()
    await phone.press(confirm)
    await phone.press(phone.module.getByRole('button', { name: 'ถัดไป' }))
    await expect(phone.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
    await phone.typePassword()
    await expect
      .poll(() => phone.sent('navigateToBillPayment'))
      .toEqual([
        {
          originRepaymentSelected: 'true',
          paymentServiceType: 'BNPL',
          serviceNumberType: 'MOBILE',
          serviceNumber: '0812345678',
          amount: '350.5',
          ref1: 'R1',
          ref2: null,
          ref3: null,
          loanAccNo: '1102003004',
          scanToken: 'T1',
          acceptLanguage: 'th',
        },
      ])
    // Behind the bill stands the loan, and not the form once more.
    await phone.press('landing_coach_mark_button')
    await phone.press('landing_coach_mark_button')
    await expect(phone.module.getByText('ตั้งค่าการผ่อนจ่ายสำเร็จแล้ว')).toBeVisible()
  },
)

test('who has no account to debit is led to one', async ({ host }) => {
  await host.open({ story: 'repayment-without-account' })
  await host.key('loan_registration__repayment_detail_.addExistingAccount').click()
  await expect(host.key(confirm)).toBeDisabled()
  await host.expectAccessible()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'dizavavuzi://accountsummary' }])
})
