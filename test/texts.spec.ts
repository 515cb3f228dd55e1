import type { Page } from '@playwright/test'
import { expect, test } from './host'

/** Changes the bank's words on their way. */
async function reword(page: Page, words: string, others: string) {
  await page.route('**/phone/http', async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replaceAll(words, JSON.stringify(others).slice(1, -1))
    await route.fulfill({ response, body })
  })
}

// An answer may still be on its way when a test ends.
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }))

test('a text keeps its paragraphs, its numbers, its table, and what is struck out or a footnote', async ({
  host,
  page,
}) => {
  const cells = '<tr><td colspan="2">ปีแรก<tr><td rowspan="2">2.50%<td>13,500'
  await reword(
    page,
    'ธนาคารดูแลข้อมูล',
    `<div>หนึ่ง</div><pre>สอง\nสาม</pre><section>สี่&amp;nbsp;ห้า</section><ol start="6" type="a"><li>หก</ol><table>${cells}</table><s>3.50%</s> <del>3%</del> 2.50%<sup>1</sup> CO<sub>2</sub>`,
  )
  await host.open({ story: 'home-loan-terms-accepted' })
  const text = host.key('VOSKLanding.privacyPolicy')
  await expect(text).toBeVisible()
  expect((await text.innerText()).split(/\n+/).slice(0, 5)).toEqual([
    'หนึ่ง',
    'สอง',
    'สาม',
    'สี่\u00a0ห้า',
    'หก',
  ])
  for (const place of [
    'ol[start="6"][type="a"]',
    'td[colspan="2"]',
    'td[rowspan="2"]',
    's',
    'del',
    'sup',
    'sub',
  ]) {
    await expect(text.locator(place)).toBeVisible()
  }
})

test('no word or day breaks into two lines, and the text reads as it was written', async ({
  host,
  page,
}) => {
  const words = 'ตรวจสอบรายละเอียด 5 ม.ค. 2570 '
  await reword(page, 'ธนาคารดูแลข้อมูล', words.repeat(9))
  await host.open({ story: 'home-loan-terms-accepted' })
  const text = host.key('VOSKLanding.privacyPolicy')
  await expect(text).toContainText(words.repeat(9))
  const lines = await text.evaluate((text) => {
    const letters = document.createTreeWalker(text, NodeFilter.SHOW_TEXT)
    const range = document.createRange()
    const lines = new Map<number, string>()
    while (letters.nextNode()) {
      const { data } = letters.currentNode as Text
      for (const [place, letter] of [...data].entries()) {
        range.setStart(letters.currentNode, place)
        range.setEnd(letters.currentNode, place + 1)
        const { bottom } = range.getBoundingClientRect()
        lines.set(bottom, (lines.get(bottom) ?? '') + letter)
      }
    }
    return [...lines.values()].map((line) => line.trim()).filter(Boolean)
  })
  expect(lines.length).toBeGreaterThan(3)
  // The last two end with other words.
  for (const line of lines.slice(0, -2)) expect(line).toMatch(/(ตรวจสอบ|รายละเอียด|2570)$/)
})

for (const [story, name] of [
  ['home-loan-terms-accepted', 'VOSKLanding.profileTitle'],
  ['home-loan-offer', 'VOSKLoanAcceptanceKey.INSURANCE.LIFE_INSURANCE_INFO.value.0'],
]) {
  test(`${story}: a name of 60 letters stays on the screen`, async ({ host, page }) => {
    await reword(page, 'มาลี', 'M'.repeat(60))
    await host.open({ story })
    await expect(host.key(name ?? '')).toContainText('MMM')
    await host.expectAccessible()
  })
}

test('a long word in the loan’s terms stays on the screen', async ({ host, page }) => {
  const loan = (name: string) => `LoanInfoPageKey.${name}`
  await reword(page, 'ฉันยอมรับ', 'M'.repeat(60))
  await host.open({ story: 'home-loan-choose' })
  await host.key('VOSKLoanStatusTracking.continueButton').click()
  await host.key(loan('slideBarIncreaseButton')).click()
  await host.turn(loan('durationInputTextField'), '10 ปี')
  await expect(host.key(loan('termAndConDescription'))).toContainText('MMM')
  await host.expectAccessible()
})

test('a document’s letters grow once, whether the page or the phone enlarges them', async ({
  host,
  page,
}) => {
  const size = async () => {
    const text = host.module.frameLocator('iframe').getByText('1. ').first()
    await expect(host.key('loadingCircle')).toBeHidden()
    return text.evaluate(
      (element) => element.currentCSSZoom * Number.parseFloat(getComputedStyle(element).fontSize),
    )
  }
  await host.open({ story: 'home-loan' })
  const usual = await size()
  await host.open({ story: 'home-loan', letters: '200%' })
  expect(await size()).toBe(2 * usual)

  const phone = await page.context().newCDPSession(page)
  await phone.send('Page.setFontSizes', { fontSizes: { standard: 32 } })
  await host.open({ story: 'home-loan' })
  expect(await size()).toBe(2 * usual)
})

test.describe('a phone that enlarges letters, and no length with them', () => {
  // Only a phone's browser lets a page enlarge its letters so.
  test.use({ isMobile: true, hasTouch: true, viewport: { width: 1200, height: 600 } })

  test('shows the whole digits of the keys for a password', async ({ host, page }) => {
    await page.addInitScript(() => {
      const sheet = new CSSStyleSheet()
      sheet.replaceSync('html { text-size-adjust: 200% }')
      document.adoptedStyleSheets = [sheet]
    })
    await host.open({ story: 'repayment-for-a-bill' })
    await host.press('repayment_detail.btnConfirm')
    await host.press(host.module.getByRole('button', { name: 'ถัดไป' }))
    const digit = host.key('registration_otp.button.num_pad_keyboard_0')
    expect(await digit.evaluate((key) => key.scrollHeight - key.clientHeight)).toBe(0)
  })
})
