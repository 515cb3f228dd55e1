import { expect, test } from './host'
import { test as onPhone } from './onPhone'

const loan = (name: string) => `LoanInfoPageKey.${name}`

test('a home buyer chooses the loan, agrees, and submits by password once', async ({
  host,
  page,
}) => {
  await host.open({ story: 'home-loan-choose', photos: 'granted' })
  await host.key('VOSKLoanStatusTracking.continueButton').click()
  await host.key(loan('slideBarIncreaseButton')).click()
  await host.expectAccessible()
  // Nobody takes the shortest term unseen.
  await host.key(loan('durationInputTextField')).click()
  await host.module.getByRole('button', { name: 'เสร็จ' }).click()
  await expect(host.key(loan('durationInputTextField'))).toHaveText('')
  await host.turn(loan('durationInputTextField'), '10 ปี')
  await expect(host.key(loan('loanInfo_HOUSE_LOAN'))).toContainText('2,600,000.00')
  await expect(host.key(loan('loanInfo_DURATION'))).toContainText('10 ปี')
  await host.expectAccessible()

  await host.module.getByRole('button', { name: 'อ่านเอกสาร' }).click()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await page.evaluate(() => window.phone.back())
  const terms = host.key(loan('termAndConCheckbox'))
  await host.module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }).click()
  await expect(host.key('html_render')).toContainText('ตลอดอายุสัญญา')
  await host.key('decline_btn').click()
  await host.module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }).click()
  await host.key('app_bar_back').click()
  await host.module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }).click()
  await expect(terms).not.toBeChecked()
  await host.key('accept_btn').click()
  await expect(terms).toBeChecked()
  await expect(
    host.module.getByRole('radiogroup', { name: 'แบบจำลองเครดิต', exact: true }),
  ).toBeVisible()
  const answers = host.module.getByRole('radio', { name: 'ไม่ยินยอม', exact: true })
  await answers.nth(0).check()
  await expect(host.key(loan('submitButton'))).toBeDisabled()
  await answers.nth(1).check()
  await host.key(loan('submitButton')).click()

  await host.expectAccessible()
  await host.key('ncbConsent.declineButton').click()
  await expect(host.key('ncbConsent.errorDialogTitleText')).toHaveText(/^ไม่ยินยอม/)
  await host.key('ncbConsent.errorDialogPrimaryBtn').click()
  await host.key('ncbConsent.acceptButton').click()
  await expect(host.key('ncbConsent.errorDialogTitleText')).toHaveText(/^ยินยอม/)
  await host.key('ncbConsent.errorDialogSecondaryBtn').click()
  const password = host.module.getByLabel('รหัส OTP')
  await password.fill('111111')
  await expect(host.key('otp.contentPlainJane')).toContainText('รหัส OTP ไม่ถูกต้อง')
  await expect(password).toHaveAccessibleDescription(/รหัส OTP ไม่ถูกต้อง/)
  await host.expectAccessible()
  const [right = ''] = /\d{6}/.exec(await host.message.innerText()) ?? []
  // Without a line nothing was sent, and the same digits count once there is one.
  await page.evaluate(() => {
    window.phone.offline.value = true
  })
  await page.keyboard.type(right)
  await host.key('otp.errorDialogAction').click()
  await page.evaluate(() => {
    window.phone.offline.value = false
  })
  await expect(async () => {
    await page.keyboard.press('Backspace')
    await page.keyboard.type(right.slice(0, 1))
    await expect(password).toHaveValue(right.slice(0, 1), { timeout: 500 })
  }).toPass()
  await page.keyboard.type(right.slice(1))
  await expect(host.key('VOSKSubmitResultPageKey.textArea')).toContainText('NCB-77')
  await host.expectAccessible()

  await host.key('VOSKSubmitResultPageKey.hyperlink').click()
  await host.key('ncbSlip.closeButton').click()
  await expect(host.key('ncbSlip.flushbarMessage')).toBeVisible()
  await page.evaluate(() => window.phone.back())
  await host.key('VOSKSubmitResultPageKey.homeButton').click()
  await expect(host.key('VOSKLanding.title')).toBeVisible()
})

onPhone(
  'who doesn’t know whether the application is in is asked until they can see it',
  async ({ pickUp }) => {
    const host = await pickUp({ story: 'home-loan-chosen' })
    const answers = host.page.getByLabel('The bank answers')
    await host.press('ncbConsent.acceptButton')
    await host.press('ncbConsent.errorDialogSecondaryBtn')
    await expect(host.module.getByLabel('รหัส OTP')).toBeFocused()
    const [password = ''] = /\d{6}/.exec(await host.message.innerText()) ?? []
    await answers.selectOption('broken')
    await host.module.keyboard.type(password, { delay: 40 })
    const question = host.module.getByRole('dialog', { name: 'ยังไม่ทราบผลการทำรายการ' })
    await host.press(question.getByText('ตรวจสอบสถานะการสมัคร'))
    await expect(host.key('loadingOverlay')).toBeVisible()
    await expect(question).toBeVisible()
    await answers.selectOption('')
    await host.press(question.getByText('ตรวจสอบสถานะการสมัคร'))
    await expect(host.key('VOSKLoanStatusTracking.continueButton')).toBeVisible()
    expect(await host.sent('close')).toEqual([])
  },
)

onPhone(
  'who turns back from the loan finds it as they chose it, and that is what goes out',
  async ({ pickUp }) => {
    const phone = await pickUp({ story: 'home-loan-choose', way: '1000' })
    const { module } = phone
    await phone.press('VOSKLoanStatusTracking.continueButton')
    await phone.press(loan('slideBarDecreaseButton'))
    await phone.turn(loan('durationInputTextField'), '15 ปี')
    await phone.press(loan('eDocumentCheckbox'))
    await phone.press(loan('increaseCreditLineSection'))
    await phone.press(module.getByText('แจ้งรายได้เพิ่ม', { exact: true }).first())
    await phone.back()

    const expectChosen = async () => {
      await expect(phone.key(loan('increaseCreditLineValue'))).toBeVisible()
      await expect(phone.key(loan('loanInfo_HOUSE_LOAN'))).toContainText('2,400,000.00')
      await expect(phone.key(loan('loanInfo_DURATION'))).toContainText('15 ปี')
      await expect(phone.key(loan('eDocumentCheckbox'))).not.toBeChecked()
    }
    await expectChosen()
    await phone.back()
    await phone.press('VOSKLoanStatusTracking.continueButton')
    await expectChosen()

    await phone.press(loan('termAndConCheckbox'))
    for (const answer of await module.getByRole('radio', { name: 'ยินยอม', exact: true }).all()) {
      await phone.press(answer)
    }
    await phone.press(loan('submitButton'))
    await expect(phone.key('ncbConsent.acceptButton')).toBeVisible()
    const sent = (await phone.sent('http')).map(({ body }) => JSON.parse(String(body)).query)
    expect(sent.find((document) => document.includes('postLoanInformation'))).toMatch(
      /loanAmount: "2400000.0", duration: "15",.* needMoreLine: "I", acceptedEDocFlag: false(.* value: "Y"){2}/,
    )
  },
)
