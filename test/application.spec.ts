import { expect, type Host, test } from './host'
import { loseAnswer, test as onPhone } from './onPhone'

const review = 'loan_registration_review'
const otp = 'registration_otp'
const home = 'dizavavuzi://lifestylelanding'

/** From the introduction to the credit bureau's consent. */
async function apply(host: Host) {
  await expect(host.key('introduction.button')).toBeVisible()
  await host.expectAccessible()
  await host.press('introduction.button')
  await host.press('loan_customer_info.confirm_button')

  // A link in the terms opens them, and doesn't tick them.
  const terms = host.key(`${review}.checkboxTermAndCondition`)
  const title = host.key('privacy_consent.appbar')
  await host.press(host.module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }))
  await expect(host.key('documentsViewer.webview')).toBeVisible()
  await expect(title).toHaveText('ข้อกำหนดและเงื่อนไข')
  await host.press('privacy_consent.back_button')
  await expect(terms).not.toBeChecked()
  await host.press(`${review}.txtBtReadConsent`)
  await expect(title).toHaveText('ยินยอมให้ใช้ข้อมูลทำแบบจำลองเครดิต')
  await host.press('privacy_consent.back_button')
  await host.press(terms)
  await expect(host.key(`${review}.confirm_review`)).toBeDisabled()
  await expect(host.key(`${review}.btnRadioDecline`)).toHaveAccessibleName('ไม่ยินยอม')
  await host.press(`${review}.btnRadioAccept`)
  await expect(host.key(`${review}.btnRadioDecline`)).not.toBeChecked()
  await host.press(`${review}.btnRadioDecline`)
  await host.expectAccessible()
  await host.press(`${review}.confirm_review`)
  await expect(host.key('privacy_consent.accept_button')).toBeVisible()
  await expect(host.key('privacy_consent.decline_button')).toHaveText('ไม่ยินยอม')
  await expect(title).toHaveText('ความยินยอมให้เปิดเผยข้อมูล')
  const requests = (await host.sent('http')).map(({ body }) => String(body)).join()
  expect(requests).toContain(String.raw`modelConsentFlag: \"N\"`)
}

onPhone(
  'an applicant consents, confirms with a password, waits, and is welcomed',
  async ({ pickUp }) => {
    const host = await pickUp({ story: 'apply', photos: 'granted' })
    await apply(host)
    await host.expectAccessible()
    await host.press('privacy_consent.accept_button')
    await expect(host.key(`${otp}.mobileNo.text`)).toHaveText('xxx-xxx-5678')
    await host.expectAccessible()
    const first = await host.message.innerText()
    await host.typePassword('111111')
    await expect(host.key(`${otp}.toastOtp.text`)).toContainText('ไม่ถูกต้อง')
    await host.press(`${otp}.button.text.resend_otp`)
    await expect(host.message).not.toHaveText(first)
    await host.typePassword()

    // The lines that are broken for the picture run on here.
    await expect(host.module.getByText('ให้ธนาคารตรวจสอบ')).toBeVisible()
    await expect(host.module.getByText('NCB-2026-123456789').first()).toBeVisible()
    await host.expectAccessible()
    await host.press('ncb_slip.button.save')
    await expect(host.key('ncb_slip.toastOtp.text')).toBeVisible()
    expect(await host.sent('saveFile')).toMatchObject([{ to: 'gallery', type: 'image/png' }])
    // What is consented to can't be taken back by a gesture.
    await host.back()
    await host.press('ncb_slip.button.confirm')

    await expect(host.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
    await host.expectAccessible()
    await expect(host.key('landing_welcome_page.title_text')).toBeVisible()
    const events = await host.events()
    expect(events.slice(events.indexOf('cvn_regis_app_ncb_consent_load'))).toEqual([
      'cvn_regis_app_ncb_consent_load',
      'cvn_regis_app_ncb_consent_result',
      'cvn_regis_app_activation_otp',
      'cvn_regis_app_activation_otp_resend',
      'cvn_regis_app_activation_otp',
      'cvn_regis_app_ncb_slip_load',
      'cvn_regis_app_ncb_slip_save',
      'cvn_regis_app_ncb_slip_next',
      'cvn_regis_app_submit_result_load',
      'cvn_landing',
      'cvn_landing_welcome',
    ])
  },
)

onPhone('an applicant on a bad line reads that the bank has it', async ({ pickUp, context }) => {
  for (const lost of ['getOtpValidation', 'getApplicationSummary', 'getApplicationStatus']) {
    await loseAnswer(context, lost)
  }
  const host = await pickUp({ story: 'apply', photos: 'granted' })
  await apply(host)
  await host.press('privacy_consent.accept_button')
  await expect(host.key(`${otp}.mobileNo.text`)).toHaveText('xxx-xxx-5678')
  await host.typePassword()
  // Asked once more, the bank tells no slip.
  const told = host.module.getByRole('dialog', { name: 'ธนาคารได้รับคำตอบแล้ว' })
  await host.press(told.getByRole('button'))
  await host.press('ncb_slip.button.confirm')
  await expect(host.module.getByText('ธนาคารได้รับคำขอ')).toBeVisible()
  await host.expectAccessible()
  await context.unrouteAll()
  await expect(host.module.getByText('รอผลอนุมัติสินเชื่อ QZ')).toBeVisible()
})

test('an applicant declines, and is not approved', async ({ host, page }) => {
  await host.open({ story: 'apply' })
  await apply(host)
  await host.key('privacy_consent.decline_button').click()
  await expect(host.key(`${otp}.mobileNo.text`)).toHaveText('xxx-xxx-5678')
  // A low phone with large letters.
  await page.setViewportSize({ width: 1200, height: 672 })
  await page.getByLabel('Letters').selectOption('150%')
  const again = await host.key(`${otp}.button.text.resend_otp`).boundingBox()
  const keys = await host.key(`${otp}.button.num_pad_keyboard`).boundingBox()
  expect(again && again.y + again.height).toBeLessThanOrEqual(keys?.y ?? 0)
  const digit = host.key(`${otp}.button.num_pad_keyboard_0`)
  expect(await digit.evaluate((key) => key.scrollHeight - key.clientHeight)).toBe(0)
  await page.getByLabel('Letters').selectOption('100%')
  await host.typePassword()
  await expect(host.key('ncb_slip_decline.btn.next')).toBeVisible()
  await host.expectAccessible()
  await host.key('ncb_slip_decline.btn.next').click()
  await expect(host.module.getByText('ไม่ได้รับอนุมัติ')).toBeVisible()
  await host.key('submission_status.btn.ok').click()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: home }])
  expect(await host.events()).toContain('cvn_regis_app_ncb_result_decline')
})
test('an uninvited customer joins the queue', async ({ host }) => {
  await host.open({ story: 'apply-uninvited' })
  await host.key('introduction.button').click()
  await expect(host.key('introduction.waiting_list_button')).toBeVisible()
  await host.expectAccessible()
  await host.key('introduction.waiting_list_button').click()
  await expect(host.key('introduction.button')).toHaveText('กำลังรอคิว')
  await expect(host.key('introduction.button')).toBeDisabled()
})

test('the introduction explains how to apply, and what the loan pays', async ({ host }) => {
  await host.open({ story: 'apply-to-pay-bills' })
  await host.key('introduction.btnHowToRegis').click()
  await expect(host.module.getByRole('dialog')).toContainText('สมัคร QZ ยังไง')
  await host.expectAccessible()
  await host.module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 9, y: 9 } })
  await host.key('introduction.btnChannelBottomSheet').click()
  await expect(host.key('how_to_screen.txtHeader')).toHaveText('จ่ายบิลด้วย QZ')
  await host.expectAccessible()

  await host.tell('pay-bills-with-loan')
  await host.key('introduction.btnBillPaymentTab_1').click()
  await host.expectAccessible()
  await host.key('introduction.btnChannelBottomSheet').click()
  await host.module.getByRole('link', { name: 'Sales sheet' }).last().click()
  await expect(host.key('documentsViewer.webview')).toBeVisible()
})

test('a notification leads to a cancelled application, and from there to a new one', async ({
  host,
}) => {
  await host.open({ story: 'status-cancelled' })
  await expect(host.module.getByText('ของคุณถูกยกเลิก')).toBeVisible()
  await host.expectAccessible()
  await host.key('submission_status.btn.ok').click()
  await expect(host.key('introduction.button')).toBeVisible()
})
