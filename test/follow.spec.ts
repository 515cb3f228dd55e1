import { expect, test } from './host'

test('a customer follows their application, and keeps the code to pay the appraisal', async ({
  host,
  page,
}) => {
  await host.open({ story: 'home-loan-status', photos: 'granted' })
  await expect(host.key('VOSKLoanStatusTracking.continueButton')).toBeEnabled()
  await host.expectAccessible()
  await host.module.getByText('QR CODE').click()
  await expect(host.module.getByText('ยอดชำระ')).toHaveText('ยอดชำระ: 3,500 บาท')
  await host.expectAccessible()
  await host.module.getByText('บันทึกรูป', { exact: true }).click()
  await expect(host.module.getByText('ลงเครื่องเรียบร้อยแล้ว')).toBeVisible()
  expect(await host.sent('saveFile')).toMatchObject([{ to: 'gallery', type: 'image/png' }])
  await page.evaluate(() => window.phone.back())
  await expect(host.key('VOSKLoanStatusTracking.continueButton')).toBeVisible()
})

test('an offer is accepted though the bank’s reply gets lost', async ({ host }) => {
  await host.open({ story: 'home-loan-offer-lost' })
  await expect(host.key('VOSKLoanAcceptanceKey.approveHtml')).toContainText('L-2001')
  await host.expectAccessible()
  await host.key('VOSKLoanAcceptanceKey.submitBtn').click()
  await host.module.locator('dialog').getByText('ยืนยัน', { exact: true }).click()
  await expect(host.key('VOSKLoanAcceptanceSubmittedKey.textArea')).toContainText('30 ธ.ค. 2569')
  await host.expectAccessible()
  await host.key('VOSKLoanAcceptanceSubmittedKey.backToLandingButton').click()
  await expect(host.key('VOSKLanding.title')).toBeVisible()
})
