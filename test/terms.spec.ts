import { expect, test } from './host'

const start = 'qmt.btLandingPrivateidp'
const accept = 'qmt.termsAndCondition.accept'
const viewer = 'qmt.termsAndCondition.documentViewer'
const nextPage = 'qmt.tessavo.select.product.header'

test('a page from outside the bank is read to its end before it is accepted', async ({ host }) => {
  await host.open({ story: 'terms-external' })
  await host.key(start).click()
  const text = host.key(viewer).contentFrame()
  await expect(text.getByRole('table')).toContainText('10 ถึง 50 บาท')
  await expect
    .poll(() => text.getByRole('img').evaluate((picture: HTMLImageElement) => picture.naturalWidth))
    .toBe(200)
  const fonts = () => Array.from(document.fonts, ({ status }) => status)
  expect(await text.locator('body').evaluate(fonts)).toContain('loaded')
  await host.expectAccessible()

  // A named place in the text leads nowhere.
  await text.getByText('1. คำนิยาม').click({ force: true })
  await text.getByRole('link').click({ force: true })
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'https://bank.example/privacy' }])
  await host.page.getByText('Return to the module').click()

  await expect(host.key(accept)).toBeDisabled()
  await host.key(viewer).focus()
  await host.page.keyboard.press('End')
  await host.key(accept).click()
  await expect(host.key(nextPage).first()).toBeVisible()
})

test.describe('by finger', () => {
  test.use({ hasTouch: true })

  test('a long text can be read to its end as soon as it is there', async ({ host, page }) => {
    await host.open({ story: 'terms-external' })
    await host.press(start)
    await host.key(accept).waitFor()
    const phone = await page.locator('iframe').boundingBox()
    const x = (phone?.x ?? 0) + 180
    const finger = await page.context().newCDPSession(page)
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x, y }] : [] })
    // Nothing asks the text where it is: that alone would wake it.
    for (let stroke = 0; stroke < 8; stroke++) {
      await touch('touchStart', 600)
      for (let y = 580; y > 150; y -= 20) await touch('touchMove', y)
      await touch('touchEnd')
    }
    await expect(host.key(accept)).toBeEnabled()
  })
})

test('a page that fits the screen needs no scrolling', async ({ host }) => {
  await host.open({ story: 'terms-external' })
  await host.page.addStyleTag({ content: '.phone { height: 3000px !important }' })
  await host.key(start).click()
  await expect(host.key(accept)).toBeEnabled()
})

test('a text that scrolls by itself on a fixed page is there to be read', async ({
  host,
  page,
}) => {
  const body = `<body style="position: fixed; inset: 0; display: flex; flex-direction: column">
    <main style="flex: 1 1 0; overflow: auto"><p>ข้อ 1`
  await page.route('**/phone/http', async (route) => {
    if (!route.request().headers()['x-request']?.includes('terms.html')) return route.fallback()
    return route.fulfill({ response: await route.fetch(), body })
  })
  await host.open({ story: 'terms-external' })
  await host.key(start).click()
  await expect(host.key(viewer).contentFrame().getByText('ข้อ 1')).toBeInViewport()
})

test('a PDF is drawn where the customer reads, and can be enlarged', async ({ host }) => {
  await host.open({ story: 'terms-pdf' })
  await host.key(start).click()
  const pages = host.module.getByRole('article')
  await expect(pages).toHaveCount(3)
  await expect(pages.first()).toContainText('ผู้ใช้บริการเลือกธนาคารเจ้าของข้อมูลได้ด้วยตนเอง')
  await expect(pages.first().locator('canvas')).toBeVisible()
  await expect(pages.last().locator('canvas')).toBeHidden()
  await host.expectAccessible()

  await host.module.getByRole('button', { name: 'ขยาย' }).click()
  await expect.poll(async () => (await pages.first().boundingBox())?.width).toBe(750)
  await host.key(viewer).focus()
  await host.page.keyboard.press('End')
  await expect(pages.last().locator('canvas')).toBeVisible()
  await host.key(accept).click()
  await expect(host.key(nextPage).first()).toBeVisible()
})

for (const source of ['static', 'text', 'cache']) {
  test(`terms from ${source} can be accepted at once`, async ({ host }) => {
    await host.open({ story: `terms-${source}` })
    await host.key(start).click()
    const text = host.key(viewer).contentFrame()
    await expect(text.getByRole('heading', { level: 1 })).toContainText('ข้อกำหนดและเงื่อนไข')
    await host.expectAccessible()
    await host.key(accept).click()
    await expect(host.key(nextPage).first()).toBeVisible()
  })
}

test('nothing in a document runs, asks, calls another server or gives the host orders', async ({
  host,
  page,
}) => {
  const called: string[] = []
  await page.route('https://tracker.example/**', (route) => {
    called.push(route.request().url())
    return route.abort()
  })
  await host.open({ story: 'terms-hostile' })
  await host.key(start).click()
  const text = host.key(viewer).contentFrame()
  await expect(text.getByText('ท้ายเอกสาร')).toBeVisible()
  await expect(text.locator('script, form, input, button, [onerror]')).toHaveCount(0)
  // What slips through that sieve doesn't run either.
  const deaf = () => matchMedia('(scripting: none)').matches
  expect(await text.locator('body').evaluate(deaf)).toBe(true)
  expect(await host.module.locator('body').evaluate(() => document.title)).toBe('WKR PELLIQA')
  for (const name of ['โอนเงิน', 'ธนาคาร', 'เว็บไซต์']) {
    await text.getByRole('link', { name }).click({ force: true })
  }
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'https://bank.example/' }])
  expect(called).toEqual([])
})

for (const story of ['terms-missing', 'terms-scripted']) {
  test(`${story}: nothing to read is told, and leads back`, async ({ host }) => {
    await host.open({ story })
    await host.key(start).click()
    await host.module.getByText('ระบบไม่สามารถทำรายการได้ในขณะนี้').waitFor()
    await host.module.getByRole('button', { name: 'ตกลง' }).last().click()
    await expect(host.key(start)).toBeVisible()
    await expect(host.key(viewer)).toBeHidden()
  })
}
