import { test } from './host'
import { expect, test as onPhone } from './onPhone'

const offers = 'offer_selection_page_key'
const contract = 'review_submission'
const purpose = 'purpose_of_loan'

test('an approved customer takes one of two offers, tells what it’s for, and signs', async ({
  host,
}) => {
  await host.open({ story: 'two-offers' })
  await expect(host.key(`${offers}.next_page_button1`)).toBeVisible()
  await expect(host.module.getByText('2.75')).toBeVisible()
  await host.expectAccessible()
  await host.key(`${offers}.product_detail0`).click()
  await host.key('privacy_consent.dialog_close_button').click()
  await host.key(`${offers}.next_page_button0`).click()

  await host.key(`${purpose}.boxRadio`).nth(2).check()
  await expect(host.key(`${purpose}.confirm_button`)).toBeDisabled()
  await host.expectAccessible()
  await host.key(`${purpose}.inputCardKey`).click()
  await host.module.getByRole('searchbox').fill('รับจ้าง')
  await host.module.getByRole('button', { name: 'ขับรถรับจ้าง' }).click()
  await host.key(`${purpose}.confirm_button`).click()

  await expect(host.key(`${contract}.business_desc`)).toHaveText('ขับรถรับจ้าง')
  await expect(host.key(`${contract}.offer_amount_value`)).toHaveText('100,000.00')
  await expect(host.key(`${contract}.text_interest_rate`)).toContainText('2.75')
  await host.expectAccessible()
  await expect(host.key(`${contract}.btn_submit`)).toBeDisabled()
  await host.module.getByRole('link', { name: 'สัญญาสินเชื่อ' }).click()
  await host.key('privacy_consent.accept_button').click()
  await host.key(`${contract}.btn_submit`).click()
  await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
  await host.typePassword()
  await expect(host.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
})

onPhone('a contract whose answer is lost is signed once', async ({ pickUp, page }) => {
  const phone = await pickUp({ story: 'one-offer' })
  await phone.tapTwice(phone.key(`${contract}.section_loan_contract-checkbox`))
  await phone.press(`${contract}.btn_submit`)
  await expect(phone.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
  const answers = page.getByLabel('The bank answers')
  await answers.selectOption('broken')
  await phone.typePassword()
  const check = phone.module.getByRole('button', { name: 'ตรวจสอบ' })
  await check.waitFor()
  await answers.selectOption('')
  await phone.tapTwice(check)
  await expect(phone.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
  const requests = (await phone.sent('http')).map(({ body }) => String(body))
  expect(requests.filter((body) => body.includes('getOtpValidation'))).toHaveLength(1)
})

test.describe('a borrower whose contract is renewed', () => {
  test.beforeEach(async ({ host }) => {
    await host.open({ story: 'loan-contract' })
    await host.key('landing_coach_mark_button').click()
    await host.key('landing_coach_mark_button').click()
    await host.key('landing_loan_summary_card.button').click()
    await expect(host.key('conctract.detail.productLogo')).toHaveAccessibleName('QZ')
    await expect(host.key('contract.submitButton')).toBeDisabled()
    await expect(host.module.getByText('ร้อยละ 2.09')).toBeVisible()
    await host.module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }).click()
    await host.key('privacy_consent.accept_button').click()
    await expect(host.key('conctract.consent.checkbox')).toBeChecked()
    await host.expectAccessible()
    await host.key('contract.submitButton').click()
  })

  test('consents, reads the slip, and can draw money', async ({ host }) => {
    await host.key('privacy_consent.accept_button').click()
    await host.key('select_mobile.button.confirm').click()
    await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
    await host.typePassword()
    await host.key('ncb_slip.button.confirm').click()
    await expect(host.key('loan_drawdown.btnNext')).toBeVisible()
  })

  test('declines, chooses which number gets the password, and can draw money', async ({ host }) => {
    await host.key('privacy_consent.decline_button').click()
    await host.key('privacy_consent.popupMigratePrimaryButton').click()
    await expect(host.module.getByRole('radio', { name: 'xxx-xxx-5678' })).toBeChecked()
    await host.expectAccessible()
    await host.key('loan_registration_select_mobile_radioSelectMobile1').click()
    await host.key('select_mobile.button.confirm').click()
    await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
    await host.typePassword()
    await expect(host.key('loan_drawdown.btnNext')).toBeVisible()
    const requests = (await host.sent('http')).map(({ body }) => String(body)).join()
    expect(requests).toContain('mobileNumber: \\"0898765432\\"')
    expect(requests).toMatch(
      /flow: \\"migrateProduct\\".*ncbAcceptFlag: false.*contractAcceptFlag: true/,
    )
  })
})
