import { expect, test } from './host'

const offers = 'offer_selection_page_key'
const contract = 'review_submission'
const purpose = 'purpose_of_loan'

test('an approved customer takes one of two offers, tells what it’s for, and signs', async ({
  host,
}) => {
  await host.open({ story: 'two-offers' })
  await expect(host.key(`${offers}.next_page_button1`)).toBeVisible()
  await host.expectAccessible()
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
  await host.expectAccessible()
  await expect(host.key(`${contract}.btn_submit`)).toBeDisabled()
  await host.module.getByRole('link', { name: 'สัญญาสินเชื่อ' }).click()
  await host.key('privacy_consent.accept_button').click()
  await host.key(`${contract}.btn_submit`).click()
  await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
  await host.typePassword()
  await expect(host.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
})

test('a single offer leads straight to its contract', async ({ host }) => {
  await host.open({ story: 'one-offer' })
  await host.key(`${contract}.section_loan_contract-checkbox`).check()
  await host.key(`${contract}.btn_submit`).click()
  await expect(host.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
})

for (const accepted of [true, false]) {
  test(`a borrower whose contract is renewed can draw money; they consent: ${accepted}`, async ({
    host,
  }) => {
    await host.open({ story: 'loan-contract' })
    await host.key('landing_coach_mark_button').click()
    await host.key('landing_coach_mark_button').click()
    await host.key('landing_loan_summary_card.button').click()

    await host.key('conctract.consent.checkbox').check()
    await host.expectAccessible()
    await host.key('contract.submitButton').click()
    if (accepted) await host.key('privacy_consent.accept_button').click()
    else {
      await host.key('privacy_consent.decline_button').click()
      await host.key('privacy_consent.popupMigratePrimaryButton').click()
    }
    await expect(host.key('select_mobile.button.confirm')).toBeVisible()
    await host.expectAccessible()
    await host.key('select_mobile.button.confirm').click()
    await expect(host.key('registration_otp.mobileNo.text')).toHaveText('xxx-xxx-5678')
    await host.typePassword()
    if (accepted) await host.key('ncb_slip.button.confirm').click()
    await expect(host.key('loan_drawdown.btnNext')).toBeVisible()
  })
}
