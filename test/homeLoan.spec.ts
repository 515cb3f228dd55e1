import { expect, test } from './host'

test('a home loan that is slow to open is left by the arrow', async ({ host, page }) => {
  await page.route('**/phone/http', () => undefined)
  await host.open({ story: 'home-loan' })
  await host.key('loadingOverlay').getByRole('button', { name: 'ย้อนกลับ' }).click()
  await expect.poll(() => host.sent('close')).toHaveLength(1)
})

test('a customer accepts the terms, reads about a product and applies for it', async ({
  host,
  page,
}) => {
  await host.open({ story: 'home-loan' })
  await expect(host.key('termAndCon.acceptButton')).toBeDisabled()
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await expect(host.key('VOSKLanding.title')).toContainText('สมัครง่ายในแอป')
  await host.expectAccessible()

  await host.key('VOSKLanding.privacyPolicy').getByRole('link').click()
  const notice = host.key('CustomWebView.webView')
  await expect(notice.contentFrame().getByRole('table')).toBeVisible()
  await host.expectAccessible()
  await host.key('CustomWebView.closeButton').click()

  await host.key('VOSKLanding.featureTile_2').click()
  await expect(host.key('ProductSelection.productCard_3')).toBeDisabled()
  await host.expectAccessible()
  await host.key('ProductSelection.productDetailButton').click()
  await host.key('SalesheetIndex.salesheetItem_1').click()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await page.evaluate(() => window.phone.back())
  await page.evaluate(() => window.phone.back())

  await host.key('ProductSelection.productCard_1').click()
  await host.expectAccessible()
  await host.module.getByRole('link', { name: 'ประกาศนโยบายความเป็นส่วนตัว' }).last().click()
  await expect(notice.locator('canvas').first()).toBeVisible()
  await host.key('CustomWebView.closeButton').click()
  await host.key('productIntro.applyButton').click()
  await expect(host.key('productIntro.applyButton')).toBeHidden()
  expect(await host.events()).toEqual([
    'Landing_t_and_c_accept',
    'VOSK_landing_page',
    'VOSK_landing_page_apply_loan',
    'VOSK_1_product_list',
    'VOSK_2_product_info',
  ])
})

test('a privacy notice that needs its scripts opens in another app', async ({ host, page }) => {
  await page.route('**/phone/http', async (route) => {
    if (!route.request().headers()['x-request']?.includes('terms.html')) return route.fallback()
    const response = await route.fetch()
    return route.fulfill({ response, body: '<div id="app"></div><script src="app.js"></script>' })
  })
  await host.open({ story: 'home-loan-terms-accepted' })
  await host.key('VOSKLanding.privacyPolicy').getByRole('link').click()
  await expect
    .poll(() => host.sent('openLink'))
    .toEqual([{ url: expect.stringMatching(/^https:.*terms\.html$/) }])
  await page.getByText('Return to the module').click()
  await expect(host.key('CustomWebView.webView')).toBeHidden()
  await expect(host.key('VOSKLanding.title')).toBeVisible()
})

test('whoever declines the terms is back in the bank’s app', async ({ host, page }) => {
  await host.open({ story: 'home-loan-product' })
  await expect(host.key('termAndCon.declineButton')).toBeDisabled()
  await host.readTerms()
  await host.key('termAndCon.declineButton').click()
  await expect(page.getByText('the module closed itself')).toBeVisible()
})

test('developers walk the same road without a bank', async ({ host, page }) => {
  await page.addInitScript(() => localStorage.setItem('IS_ENABLE_MOCK', 'true'))
  await host.open({ story: 'home-loan' })
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await host.key('VOSKLanding.featureTile_2').click()
  await host.key('ProductSelection.productCard_1').click()
  await host.key('productIntro.applyButton').click()
  await expect(host.key('productIntro.applyButton')).toBeHidden()
  expect(await host.sent('http')).toEqual([])
})
